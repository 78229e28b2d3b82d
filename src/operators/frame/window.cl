// The neighbourhood of a pixel, as in window.h.

// Its spread and its step
#define BELL 2
#define NARROW_BELL 1
#define FLAT 0
#define BY_RADIUS 0
#define EVERY_PIXEL 1
#define EVERY_FOURTH 4

typedef struct
{
    __global const short* halfWidths; // by the distance in rows
    int x, y, width;                  // its centre, in a picture so wide
    int radius, stride, reach;
    int lastRow;
    bool wraps;
    float weightScale;
} Window;

// `size` is the radius that the operator's record names: the half-widths are made for it.
Window windowWith(Call call, Pixel p, int size, float spread, int stride)
{
    size = clamp(size, 0, MAX_KERNEL_HEIGHT);
    Window w;
    w.halfWidths = call.params->lx + MAX_KERNEL_HEIGHT;
    w.x = p.x, w.y = p.y, w.width = call.width;
    const int growsEvery = max((int)call.params->gpu_loopstep_mulitplier, 1);
    w.stride = stride > 0 ? stride : max(call.params->loopstep, 1) + size / growsEvery;
    w.radius = max(size - size % w.stride, 1);
    w.reach = INT_MAX;
    w.wraps = isPanorama(call);
    w.weightScale = spread > 0 ? 65535 / (spread * w.radius * w.radius) : 0;
    w.lastRow = min(w.radius, call.height - 1 - p.y);
    return w;
}

Window window(Call call, Pixel p, int size) { return windowWith(call, p, size, BELL, BY_RADIUS); }

// Without the columns beyond its radius.
Window stoppedAtRadius(Window w)
{
    w.reach = w.radius;
    return w;
}

// Also in a panorama.
Window stoppedAtEdges(Window w)
{
    w.wraps = false;
    return w;
}

typedef struct
{
    int x, y, dx, dy;
    float weight; // by distance alone, 1 in the centre
    int halfWidth;
    Window window;
} Neighbour;

Neighbour inFirstRow(Window w)
{
    const int first = w.y >= w.radius ? -w.radius
                      : w.wraps       ? -w.y
                                      : (w.radius - w.y + w.stride - 1) / w.stride * w.stride - w.radius;
    const Neighbour n = {0, 0, 0, first, 0, 0, w};
    return n;
}

void beginRow(Neighbour* n)
{
    n->halfWidth = min((int)n->window.halfWidths[n->dy], n->window.reach);
    n->dx = -n->halfWidth;
    n->y = n->window.y + n->dy;
}

// False: the neighbour lies beside the picture.
bool arrive(Neighbour* n)
{
    n->x = n->window.x + n->dx;
    if (n->window.wraps)
        n->x = wrapped(n->x, n->window.width);
    n->weight = exp(-fromChannel(min((int)(n->window.weightScale * (n->dx * n->dx + n->dy * n->dy)), 65535)));
    return n->x >= 0 && n->x < n->window.width;
}

// In a picture smaller than the window a pixel may have no neighbour at all. It then keeps its colour.
#define FOR_NEIGHBOURS(n, ofWindow)                                                                                \
    for (Neighbour n = inFirstRow(ofWindow); n.dy <= n.window.lastRow; n.dy += n.window.stride)                    \
        for (beginRow(&n); n.dx <= n.halfWidth; n.dx += n.window.stride)                                           \
            if (arrive(&n))
