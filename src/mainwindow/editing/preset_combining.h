#pragma once

#include <QObject>

class HDRMainWindow;
class HDRPresetCombineWindow;

// Opens the window that combines two presets, when the presets dock asks for it.
class PresetCombining : public QObject
{
public:
    explicit PresetCombining(HDRMainWindow& window);

private:
    void presetCombineClicked();

    HDRMainWindow& m_Window;
    HDRPresetCombineWindow* m_pCombineWindow = nullptr;
};
