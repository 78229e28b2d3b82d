/*
 * Carries stored positions through a change of the picture's geometry. Coordinates are fractions
 * of the width and height, so they are scaled to pixels of the former picture, moved there and
 * stored as fractions again. follow() walks the chain and lets one Follower rewrite shapes and
 * placed points in place, leaving the other parameters alone.
 */
#include "postprocessing/chain/placed_values.h"

#include "core/geometry_shape.h"
#include "model/photo/moved_point.h"
#include "postprocessing/chain/operator_catalogue.h"

#include <utility>

namespace {

using Values = std::array<float, MP_MAX_PARAMETERSETS>;

class Follower
{
public:
    Follower(const GeometryChange& change, QSize before) : m_Change(change), m_Before(before) {}

    void movePoint(float& x, float& y) const
    {
        const QPointF place =
            moved({double(x) * m_Before.width(), double(y) * m_Before.height()}, m_Change, m_Before);
        x = float(place.x());
        y = float(place.y());
    }

    void moveShapes(Values& values) const
    {
        // The end is found by comparing for inequality, so the array's size has to be a multiple
        // of ValuesOfShape. Slots of kind 0 are skipped.
        for (float* shape = values.data(); shape != values.data() + values.size(); shape += ValuesOfShape) {
            if (shape[ShapeKind] == 0)
                continue;
            movePoint(shape[ShapeX], shape[ShapeY]);
            float &halfWidth = shape[ShapeHalfWidth], &halfHeight = shape[ShapeHalfHeight];
            if (GeometryChange::swapsSides(m_Change.kind))
                std::swap(halfWidth, halfHeight);
            // Half sizes are fractions too and grow as the picture shrinks: 0.1 of a width of 4000
            // becomes 0.2 when 2000 columns remain. The centre isn't clamped and may end up
            // outside.
            if (m_Change.kind == GeometryChange::Crop) {
                halfWidth *= float(m_Before.width()) / float(m_Change.right - m_Change.left);
                halfHeight *= float(m_Before.height()) / float(m_Change.bottom - m_Change.top);
            }
        }
    }

    // An operator looks at the picture there: a point that is cut off goes to the edge.
    void movePoints(Values& values, int count) const
    {
        for (int i = 0; i < count; i += 2) {
            float &x = values[size_t(i)], &y = values[size_t(i) + 1];
            movePoint(x, y);
            x = std::clamp(x, 0.f, 1.f);
            y = std::clamp(y, 0.f, 1.f);
        }
    }

private:
    const GeometryChange& m_Change;
    const QSize m_Before;
};

} // namespace

bool follow(std::vector<SPPOperator>& chain, const GeometryChange& change, QSize before)
{
    const std::vector<SPPOperator> former = chain;
    const Follower follower(change, before);
    for (SPPOperator& entry : chain) {
        // A point equal to its default stays put. The index below requires entries with no more
        // parameters than their definition, as OperatorCatalogue::fit leaves them.
        const SPPOperator initial = OperatorCatalogue::instance().defaultEntry(entry.sKernel);
        for (size_t i = 0; i < entry.vParameters.size(); ++i) {
            SPPParameter& parameter = entry.vParameters[i];
            const auto kind = ParameterKind(parameter.eType);
            if (kind == GeometryParameter)
                follower.moveShapes(parameter.pfValues);
            else if ((kind == PositionParameter || kind == LineParameter) && parameter != initial.vParameters[i])
                follower.movePoints(parameter.pfValues, valueCount(kind));
        }
    }
    return chain != former;
}
