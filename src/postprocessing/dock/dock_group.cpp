#include "postprocessing/dock/dock_group.h"

#include "ui/windows/message_box.h"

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

bool isConfirmed(QWidget* parent, const QString& title, const QString& question)
{
    HDRMessageBox box(parent, QMessageBox::Question, title, question, DockGroup::tr("Ja"), DockGroup::tr("Nein"));
    box.exec();
    return box.isYesClicked();
}
