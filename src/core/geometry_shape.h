#pragma once

// The values of one shape in an operator's geometry row. GeometryMask says what they mean for a pixel.
enum ShapeValue {
    ShapeKind,
    ShapeHalfWidth,
    ShapeHalfHeight,
    ShapeEdge,
    ShapeRoundness,
    ShapeStrength,
    ShapeX,
    ShapeY,
    ValuesOfShape
};

// A crop may leave a shape's centre beside the picture, and the shape many times as large as what is left. Neither
// goes further than this, in widths or heights of the picture.
constexpr float farthestShape = 1000;
