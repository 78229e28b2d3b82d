#pragma once

// Add-ons offer further operators, presets and textures. They lie in the folder "Addons" of the user's data, where
// addons.ini has a group for each:
//
//   [0]
//   Active=true
//   PostProcessingXml=weather.xml    in xml/
//   Presets=lumetrapp_va_weather_    how the names of its presets in settings/ begin

#include <array>
#include <QStringList>

class Addons
{
public:
    static constexpr unsigned count = 128;

    Addons() = default;                     // none
    explicit Addons(const QString& folder); // with its separator

    // Reads those of the user and hands them to the catalogue and the textures: once, before any dock or preset.
    static void start();
    static const Addons& started(); // none before that

    bool isAddonActive(unsigned i) const { return i < count && m_Entries[i].active; }
    QString getAddonPresets(unsigned i) const { return i < count ? m_Entries[i].presets : QString(); }
    QString getAddonPostProcessingXml(unsigned i) const { return i < count ? m_Entries[i].definitions : QString(); }

    // Of the active ones, in their order
    QStringList definitionPaths() const;
    QStringList presetPaths() const;

private:
    struct Entry
    {
        bool active = false;
        QString definitions, presets;
    };
    QString m_Folder;
    std::array<Entry, count> m_Entries;
};
