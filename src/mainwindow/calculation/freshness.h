#pragma once

#include "model/photo/exposure.h"

#include <QObject>

class CPostProcessing;
enum class Stage;

// Which of the calculated pictures still belong to the document: the stack, the chain's result, and a copy of the
// finished picture in full size. It is told what happens, and calculates nothing.
class Freshness : public QObject
{
    Q_OBJECT

public:
    void reset(); // for another document

    // --- The stack ---
    enum class Stack {
        Current,   // also in preview size, which the finishing stage needs
        ShownOnly, // in full size alone, or with the depth over it
        Outdated   // there are changes that wait for a refresh
    };
    Stack stack() const { return m_Stack; }
    void stackMade(Stack state);
    void changeWaits() { setStack(Stack::Outdated); }

    // --- The chain's result ---
    bool isChainCurrent() const { return m_bChainCurrent; }
    bool isResultOf(const CPostProcessing* chain) const { return chain == m_pLastChain; } // current or not
    // After the last one. Other values make none: the user may be dragging a slider.
    bool isNewLook(const CPostProcessing& chain) const;
    void chainRan(const CPostProcessing& chain);
    void chainChanged() { m_bChainCurrent = false; }
    void chainResultFreed();

    // --- The copy ---
    PictureView copyOf(Stage stage) const;                  // null pixels: there is none
    bool keepCopy(Stage stage, const PictureView& picture); // false: no memory
    void forgetCopy() { m_Copy = {}; }

signals:
    void outdatedChanged(bool isOutdated);

private:
    void setStack(Stack state);

    Stack m_Stack = Stack::Current;
    bool m_bChainCurrent = false;
    const CPostProcessing* m_pLastChain = nullptr; // only to compare with
    QStringList m_LastOperators;
    struct
    {
        PixelBuffer pixels;
        int width = 0, height = 0;
        Stage stage{};
    } m_Copy;
};
