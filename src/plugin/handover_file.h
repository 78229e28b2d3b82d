#pragma once

// The file in which the picture goes over to the program: a PPM with 16 bits, or a PFM; both with the top row
// first. It lies in a temporary folder of this user alone and stays there until the next export.

#include "plugin/descriptor.h"
#include "plugin/host_interface.h"

#include <span>
#include <string>

// Each step answers with a PluginResult.
class HandOverFile
{
public:
    int16_t open(const HostExport& host); // under the document's name
    int16_t writeHeader(const HostExport& host);
    int16_t writeBytes(std::span<const std::byte> bytes);
    int16_t close();

    const std::string& path() const { return m_Path; }

private:
    std::string m_Path;
    Descriptor m_File;
};
