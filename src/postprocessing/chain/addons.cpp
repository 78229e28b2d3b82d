/*
 * Reads addons.ini into a fixed table and lists the operator definitions and presets that the
 * active add-ons bring. start() fills the one shared instance and passes it on to the operator
 * catalogue and the textures; started() hands it out from then on. An add-on keeps the number of
 * its group as its index.
 */
#include "postprocessing/chain/addons.h"

#include "core/ini_file.h"
#include "core/log.h"
#include "operators/textures/library.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QDir>

namespace {

Addons startedAddons;

// Empty for one that could lead into another folder.
QString nameIn(const QSettings& table, const QString& key)
{
    // QSettings splits a value at an unquoted comma, so a name that contains one is put together
    // again.
    const QString name = table.value(key).toStringList().join(',');
    if (!name.contains('/') && !name.contains('\\'))
        return name;
    logLine("Addon %s is not a plain name: %s", qUtf8Printable(key), qUtf8Printable(name));
    return {};
}

} // namespace

Addons::Addons(const QString& folder) : m_Folder(folder)
{
    const QSettings table = outsideSettings(folder + "addons.ini");
    table.allKeys(); // only now is all of it read
    if (table.status() != QSettings::NoError) {
        logLine("ERROR in %s", qUtf8Printable(table.fileName()));
        return;
    }
    // A number without a group reads as inactive with empty names, so gaps in the numbering do no
    // harm.
    for (unsigned i = 0; i < count; ++i) {
        const QString group = QString::number(i) + '/';
        m_Entries[i] = {table.value(group + "Active").toBool(), nameIn(table, group + "PostProcessingXml"),
                        nameIn(table, group + "Presets")};
    }
}

void Addons::start()
{
    startedAddons = Addons(userDataPath() + "Addons/");
    OperatorCatalogue::extendInstance(startedAddons);
    // All add-ons share one folder of textures, so a single active one is enough to add it.
    if (std::ranges::any_of(startedAddons.m_Entries, &Entry::active))
        addTextureFolder(startedAddons.m_Folder + "textures/");
}

const Addons& Addons::started()
{
    return startedAddons;
}

QStringList Addons::definitionPaths() const
{
    QStringList paths;
    for (unsigned i = 0; i < count; ++i)
        if (isAddonActive(i) && !getAddonPostProcessingXml(i).isEmpty())
            paths << m_Folder + "xml/" + getAddonPostProcessingXml(i);
    return paths;
}

QStringList Addons::presetPaths() const
{
    const QDir folder(m_Folder + "settings/", "*.ini", QDir::Name, QDir::Files | QDir::CaseSensitive);
    QStringList paths;
    for (unsigned i = 0; i < count; ++i)
        if (isAddonActive(i) && !getAddonPresets(i).isEmpty())
            for (const QString& name : folder.entryList())
                if (name.startsWith(getAddonPresets(i)))
                    paths << folder.filePath(name);
    paths.removeDuplicates(); // one prefix may begin with another
    return paths;
}
