/*
 * Gives a section one vertical layout without margins, on whose type the cast in column() relies.
 */
#include "postprocessing/dock/dock_group.h"

#include <QVBoxLayout>

DockGroup::DockGroup(Mode shownIn) : m_ShownIn(shownIn)
{
    auto* const layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(5);
}

QVBoxLayout* DockGroup::column() const
{
    return static_cast<QVBoxLayout*>(layout());
}
