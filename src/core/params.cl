// The record of params.h, as far as a device gets it.

// As on the processor: where positions are cut to whole pixels, a fused product could land on another one.
#pragma OPENCL FP_CONTRACT OFF

#define MAX_KERNEL_HEIGHT 500

typedef struct
{
    int loopstep;
    float lumr, lumg, lumb;
    float lummin, lummax;
    float previewscalingfactor;
    float kernel_exponent;
    float anim_count;
    float gpu_loopstep_mulitplier, cpu_loopstep_mulitplier;
    float unit_kernel_multiplier;
    float tmedgeprotectexp, tmedgeprotectmul;
    int panoramamode;
    int geometry_needed;
    int geometry_addidx[32], geometry_addam;
    int geometry_subidx[32], geometry_subam;
    int width, height;
    int y_offset; // the row of the picture with which the buffers begin
    float a[7], b[7], c[7], d[7], xp[7];
    float p[10][256];
    short lx[2 * MAX_KERNEL_HEIGHT + 1];
} Params;
