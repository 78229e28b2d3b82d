#pragma once

// Develops all photos of the series with what the user has set in the RAW window.

#include <QObject>

class CRawModule;
class HDRMainWindow;
struct RawDevelopment;

class RawAdjustment : public QObject
{
    Q_OBJECT

public:
    explicit RawAdjustment(HDRMainWindow& window);

private:
    bool chooseDevelopment(); // false: the user wants none
    void runRawDevelopment(const RawDevelopment& development);

    HDRMainWindow& m_Window;
    CRawModule* m_pRawWindow = nullptr; // built when it is first opened
};
