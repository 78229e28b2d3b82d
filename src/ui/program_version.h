#pragma once

// The version of the program, for windows, reports and files.
namespace ProgramVersion {
inline constexpr char family[] = "Lumetra";
inline constexpr int number = 300;
inline constexpr int major = 3;
inline constexpr int minor = 25;
inline constexpr int build = 2000;
inline constexpr char text[] = "V3.25.02000";
} // namespace ProgramVersion
