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
        Outdated   // there are changes that wait for a refresh, or a step found no memory
    };
    Stack stack() const { return m_Stack; }
    void stackMade(Stack state);
    void changeWaits() { setStack(Stack::Outdated); }

    // --- The chain's result ---
    enum class Look {
        Old,        // another stack's, or another chain's
        Failed,     // the same, since there was no memory for a new one
        Incomplete, // it lacks a step that found no memory
        Current
    };
    Look look() const { return m_Look; }
    bool isChainCurrent() const { return m_Look == Look::Current; }
    bool isResultOf(const CPostProcessing* chain) const { return chain == m_pLastChain; } // current or not
    // After the last one. Other values make none: the user may be dragging a slider.
    bool isNewLook(const CPostProcessing& chain) const;
    void chainRan(const CPostProcessing& chain, bool isComplete);
    void chainFailed() { setLook(Look::Failed); }
    void chainChanged() { setLook(Look::Old); }
    void chainResultFreed();

    bool isOutdated() const; // what the user sees isn't all that the document says: a refresh may help

    // --- The copy ---
    PictureView copyOf(Stage stage) const;                                   // null pixels: there is none
    bool keepCopy(Stage stage, const PictureView& picture);                  // false: no memory
    void keepPixels(Stage stage, PixelBuffer pixels, int width, int height); // in place of a copy of them
    bool hasCopy() const { return m_Copy.pixels != nullptr; }
    void forgetCopy() { m_Copy = {}; }

signals:
    void outdatedChanged(bool isOutdated);

private:
    void setStack(Stack state);
    void setLook(Look state);

    Stack m_Stack = Stack::Current;
    Look m_Look = Look::Old;
    const CPostProcessing* m_pLastChain = nullptr; // only to compare with
    QStringList m_LastOperators;
    struct
    {
        PixelBuffer pixels;
        int width = 0, height = 0;
        Stage stage{};
    } m_Copy;
};
