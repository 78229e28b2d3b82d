/*
 * Answers dialogs from a timer, because a modal box holds up the code that opened it while its own
 * event loop still runs timers.
 */
#include "support/answers.h"

#include "ui/windows/progress_window.h"

#include <QApplication>
#include <QMessageBox>
#include <QPushButton>

Answers::Answers(const QString& button) : button(button)
{
    callOnTimeout([this] {
        if (auto* const box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            questions << box->text() + box->informativeText();
            // A box with a single button is clicked whatever its text.
            for (QAbstractButton* const each : box->buttons())
                if (each->text() == this->button || box->buttons().size() == 1)
                    return each->click();
        }
        for (QWidget* const window : QApplication::topLevelWidgets())
            if (qobject_cast<HDRProgressWindow*>(window))
                for (QPushButton* const next : window->findChildren<QPushButton*>())
                    if (next->isVisible() && next->icon().name() == "ProgressContinue") {
                        ++errors;
                        // Returns at once, as the click may delete widgets that the loops still
                        // walk over.
                        return next->click();
                    }
    });
    start(5);
}
