/*
 * Gives the pages their column and their access to the window's options, and builds rows for
 * paths.
 */
#include "ui/options/option_page.h"

#include "ui/options/form.h"
#include "ui/program_state.h"

#include <QLineEdit>
#include <QPushButton>

OptionPage::OptionPage(const char* name, ProgramOptions& options, OptionControls& controls)
    : m_Options(options), m_Controls(controls), m_pColumn(new QVBoxLayout(this))
{
    setObjectName(name);
    m_pColumn->setContentsMargins(1, 1, 1, 1);
}

void OptionPage::addPath(QBoxLayout* row, QString& path, const QString& tip, const QString& buttonTip,
                         const AskForPath& ask)
{
    auto* line = addControl(row, new QLineEdit, tip, {400, 24});
    m_Controls.tie(line, path);
    auto* button = addControl(row, new QPushButton("..."), buttonTip, {64, 24});
    // The button reads just "...", so a screen reader gets the row's first label and the tip
    // instead.
    if (const auto* const label = qobject_cast<QLabel*>(row->itemAt(0)->widget()))
        button->setAccessibleName(label->text() + shownColon() + buttonTip);
    connect(button, &QPushButton::clicked, this, [line, ask] {
        // Setting the text emits textChanged(), through which the tie stores the path.
        if (const QString chosen = ask(line->text()); !chosen.isEmpty())
            line->setText(chosen);
    });
}
