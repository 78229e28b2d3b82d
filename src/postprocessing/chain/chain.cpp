/*
 * Answers questions about a chain without changing or running it: how it is called, what shapes an
 * entry's effect, and what the entry was in the last run. Names are stored untranslated and looked
 * up at each call.
 */
#include "postprocessing/chain/chain.h"

#include "core/geometry_shape.h"
#include "core/operator_registry.h"

#include <algorithm>
#include <memory>
#include <QCoreApplication>
#include <QDateTime>

static QString translated(const char* context, const QString& text)
{
    return text.isEmpty() ? text : QCoreApplication::translate(context, text.toUtf8().constData());
}

QString CPostProcessing::getDisplayName() const
{
    return m_sCategory == userCategory ? m_sDisplayName : translated("PPPreset", m_sDisplayName);
}

QString CPostProcessing::getFullDisplayName() const
{
    if (m_sCategory.isEmpty())
        return getDisplayName();
    return translated("PPPresetCategory", m_sCategory) + ' ' + getDisplayName();
}

QString CPostProcessing::getSearchTagText() const
{
    return translated("PPPresetCategory", m_sSearchTag);
}

int CPostProcessing::currentTimeStamp()
{
    return int(QDateTime::currentSecsSinceEpoch());
}

int CPostProcessing::getOperatorBlendState(int i) const
{
    int state = WithoutBlending;
    if (i < 0 || i >= int(m_vOperators.size()))
        return state;
    for (const SPPParameter& parameter : m_vOperators[size_t(i)].vParameters) {
        // Replaces the state, while a shape only adds to it, so Limited lasts only if the shapes
        // come after the blend mode. Blending with a shape gives 1 | 2 = 3; a shape without a
        // blend mode gives 4 | 2 = 6.
        if (parameter.eType == BlendParameter)
            state = int(parameter.pfValues[0]) != 0 ? Blended : Plain;
        if (parameter.eType == GeometryParameter)
            for (size_t shape = 0; shape < MP_MAX_GEOMETRYSETS; ++shape)
                if (parameter.pfValues[shape * ValuesOfShape] != 0)
                    state |= Limited;
    }
    return state;
}

// Entries may have come, gone or moved since: the n-th of an operator stays its n-th.
const SPPOperator* CPostProcessing::entryOfLastRun(int i) const
{
    // The index must be valid, as it isn't checked here. For the second entry of a kernel n is 1:
    // the first match in the last run lowers it to 0, and the next match is the one. Other kernels
    // don't count, because && skips the decrement.
    const QString& kernel = m_vOperators[size_t(i)].sKernel;
    auto n = std::count_if(m_vOperators.begin(), m_vOperators.begin() + i,
                           [&](const SPPOperator& entry) { return entry.sKernel == kernel; });
    for (const SPPOperator& entry : m_vLastRun)
        if (entry.sKernel == kernel && n-- == 0)
            return entry.bActive ? &entry : nullptr;
    return nullptr;
}

bool CPostProcessing::isOperatorEffective(const SPPOperator& entry)
{
    const auto params = std::make_unique<MP_Params>();
    setRows(*params, entry);
    return MP_isKernelEffective(entry.sKernel.toLatin1().constData(), params.get());
}
