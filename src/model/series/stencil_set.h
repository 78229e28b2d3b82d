#pragma once

// The stencils of a document in the order in which they are painted, the one that is selected, and all that the
// user can do with them.

#include "core/pictures/stencil_search.h"

#include <QPointF>
#include <QSize>

struct GeometryChange;

constexpr float smallestStencilRadius = 0.009f, largestStencilRadius = 0.05f;

// Between a radius and the position of a slider, 0..1
float radiusFromRelative(float position);
float relativeFromRadius(float radius);

// One end of a stencil, by which it is taken.
struct SStencilHandle
{
    enum End { Target, Source };
    int index = -1; // of the stencil; -1: none
    End end = Target;

    bool operator==(const SStencilHandle&) const = default;
};

class StencilSet
{
public:
    static constexpr int capacity = 200;

    // --- The records ---
    const SStencilList& list() const { return m_Stencils; }
    int getStencilCount() const { return int(m_Stencils.size()); }
    bool isFull() const { return getStencilCount() == capacity; }
    SStencil getStencil(int i) const;                     // the default one where there is none
    void setStencil(unsigned i, const SStencil& stencil); // behind the last one: one more. Mends damaged values
    void clearStencils();

    // Keeps each stencil on its pixels when the photos, of the size given, are turned, mirrored or cropped. Returns
    // how many were cut off and are gone.
    int follow(const GeometryChange& change, QSize before);

    // --- The selection ---
    SStencilHandle selection() const { return m_Selection; }
    int selectedIndex() const { return m_Selection.index; }
    void select(SStencilHandle handle);
    void deselectAll() { m_Selection = {}; }
    void selectOther(bool forward); // round and round

    // --- Edits ---
    // The picture in which sources are sought and pixels counted. While there is none, neither happens.
    void setPicture(const StencilSearch* picture) { m_pPicture = picture; }

    QPointF position(SStencilHandle handle) const;
    void setPosition(SStencilHandle handle, QPointF position); // a source stays there from now on
    int addStencil(QPointF target, float radius);              // returns its index; -1: the set is full
    void rematch(int i);  // it has a new place or size: a source for it, and for those whose source it covers now
    void rematchAll();    // the picture is another one
    void clampStencils(); // targets into the picture, and sources with all of their circle

    // These act on the selected stencil, if there is one.
    void deleteSelected();
    void moveTarget(QPoint pixels);
    void resizeSelected(float radius, bool finished);
    void setBestMatch(bool on);

private:
    bool has(int i) const { return i >= 0 && i < getStencilCount(); }
    SStencil* selected() { return has(m_Selection.index) ? &m_Stencils[size_t(m_Selection.index)] : nullptr; }
    void findBestMatch(int i, bool keepsGood = false);
    void rematchCovered(int i);
    int sortByRadius(int watched); // returns where that one is afterwards

    SStencilList m_Stencils;
    SStencilHandle m_Selection;
    const StencilSearch* m_pPicture = nullptr;
};
