#pragma once

#include <optional>
#include <string>
#include <vector>

// Reads the beginning of a small INI file, as the program writes it.
class IniReader
{
public:
    bool load(const std::string& path); // false: missing, too long, or without an entry

    // The value of the first such key behind the section's header
    std::optional<std::string> find(const std::string& section, const std::string& key) const;

private:
    struct SIniEntry
    {
        std::string name;
        std::optional<std::string> value; // none for a section's header
    };
    std::vector<SIniEntry> m_Entries;
};
