/*
 * Turns the start of an INI file into a flat list, in which section headers and keys stand in the
 * order of the file. find relies on that order: it looks for the header first and for the key only
 * behind it. load empties the list before it reads, so after a failure find returns nothing.
 */
#include "plugin/ini_reader.h"

#include "plugin/descriptor.h"

#include <algorithm>
#include <fcntl.h>
#include <string_view>

// The buffer has one byte more than the longest file. A read of 1023 bytes thus shows that the
// file is too long. Headers count among the entries too.
constexpr size_t longestFile = 1022, mostEntries = 16;

static std::string_view trimmed(std::string_view text)
{
    // For text of blanks alone, npos is cut down to the size, and npos + 1 below wraps to 0, so
    // the result is empty.
    text.remove_prefix(std::min(text.find_first_not_of(" \t\r"), text.size()));
    return text.substr(0, text.find_last_not_of(" \t\r") + 1);
}

// A value with "," ";" or "=" stands in quotes, and a backslash goes before each quote and backslash of its own.
static std::string unquoted(std::string_view text)
{
    std::string value;
    for (size_t i = 0; i < text.size(); ++i)
        if (text[i] == '\\' && i + 1 < text.size())
            value += text[++i];
        else if (text[i] != '"')
            value += text[i];
    return value;
}

bool IniReader::load(const std::string& path)
{
    m_Entries.clear();
    char bytes[longestFile + 1];
    const Descriptor file(open(path.c_str(), O_RDONLY | O_CLOEXEC));
    const ssize_t length = file ? read(file.number(), bytes, sizeof bytes) : 0;
    if (length < 1 || size_t(length) > longestFile)
        return false;

    // A last line without its end may be cut off, and doesn't count.
    std::string_view text(bytes, size_t(length));
    for (size_t end; m_Entries.size() < mostEntries && (end = text.find('\n')) != text.npos;
         text.remove_prefix(end + 1)) {
        const std::string_view line = trimmed(text.substr(0, end));
        // In "[General]" the bracket is found at 8, so 7 characters are taken from position 1.
        if (line.starts_with('['))
            m_Entries.push_back({std::string(trimmed(line.substr(1, line.find(']') - 1))), {}});
        else if (const size_t sign = line.find('='); sign != line.npos)
            m_Entries.push_back(
                {std::string(trimmed(line.substr(0, sign))), unquoted(trimmed(line.substr(sign + 1)))});
    }
    return !m_Entries.empty();
}

std::optional<std::string> IniReader::find(const std::string& section, const std::string& key) const
{
    const auto header = std::ranges::find(m_Entries, section, &SIniEntry::name);
    if (header == m_Entries.end())
        return {};
    const auto entry = std::ranges::find(header + 1, m_Entries.end(), key, &SIniEntry::name);
    return entry == m_Entries.end() ? std::nullopt : entry->value;
}
