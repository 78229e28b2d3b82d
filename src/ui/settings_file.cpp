/*
 * Reads stored values as numbers or switches, with an empty result for unusable ones, and warns
 * once when settings can't be kept.
 */
#include "ui/settings_file.h"

#include "ui/program_version.h"
#include "ui/system_reason.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <cmath>
#include <QCoreApplication>

// "nan" and "inf" convert without an error, so isfinite() has to turn them away.
std::optional<double> numberIn(const QVariant& stored)
{
    bool isNumber;
    const double value = stored.toDouble(&isNumber);
    return isNumber && std::isfinite(value) ? std::optional(value) : std::nullopt;
}

// 1e39 is a number for numberIn() but too large for a float, so it gives nothing here.
std::optional<float> floatIn(const QVariant& stored)
{
    bool isNumber;
    const float value = stored.toFloat(&isNumber);
    return isNumber && std::isfinite(value) ? std::optional(value) : std::nullopt;
}

std::optional<bool> switchIn(const QVariant& stored)
{
    const QString text = stored.toString();
    if (text == "true" || text == "false")
        return text == "true";
    if (const auto value = numberIn(stored))
        return *value != 0;
    return {};
}

void tellSettingsAreLost(QWidget* parent)
{
    static bool told = false;
    // Set before the warning opens, so a further call in the meantime returns at once.
    if (std::exchange(told, true))
        return;
    const QString text =
        QCoreApplication::translate("Program", "Einstellungen gelten nur bis zum Ende des Programms. "
                                               "Sie können nicht gespeichert werden:");
    showWarning(parent, ProgramVersion::family,
                text + '\n' + userDataPath() + "\n\n" + whyUnwritable(userDataPath()));
}
