#pragma once

// The operators that a photographer may put into a chain: their names, their controls and where those start. Each
// operator's definition lies beside its code, in definitions.xml.

#include "postprocessing/chain/chain_entry.h"

class Addons;
class QIODevice;

enum OperatorType {
    ToneMappingOperator,
    EnhanceOperator,
    GeometryOperator,
    ExposureOperator,
    ColourOperator,
    SmoothOperator,
    ArtworkOperator,
    UnknownOperatorType
};

struct OperatorControl
{
    ParameterKind kind = SliderParameter;
    bool shown = true; // a hidden control keeps its place among the parameters
    QString name, toolTip;
    SPPParameter initial;

    // Sliders
    int minimum = 0, maximum = 0, grating = 0;
    QString lowText, highText, unit, gradient;
    bool isRadius = false;   // a length in the picture
    bool hasTexture = false; // chooses one of the textures minimum..maximum

    int marker = 0;                                          // of positions: how they are drawn
    int curveCategory = 0, curvePreset = 0, curveColour = 0; // of curves
    bool isWhite = false;                                    // of colours: the operator makes it grey
};

struct OperatorDefinition
{
    QString kernel, name;
    int type = UnknownOperatorType;
    QString typeName; // as written
    int version = 0;
    bool panorama = false; // works on panoramas too
    int precalcSmooth = 0;
    bool readBWPoint = false, calcBW = false, calcGradation = false;
    std::vector<OperatorControl> controls; // in the order of an entry's parameters
};

class OperatorCatalogue
{
public:
    static const OperatorCatalogue& instance();       // of the program's own definitions, until it is extended
    static void extendInstance(const Addons& addons); // before anybody holds one of its definitions

    // What to call an operator that only an add-on would offer; the kernel itself if the program never heard of it.
    static QString nameOfMissing(const QString& kernel);

    // Adds the definitions of a document; `name` is for messages. The first definition of a kernel wins.
    void read(QIODevice& document, const QString& name);
    // The same for the add-ons' documents, but without the definitions that no operator would understand.
    void read(const Addons& addons);

    const std::vector<OperatorDefinition>& definitions() const { return m_Definitions; }
    const OperatorDefinition* find(const QString& kernel) const; // in any letter case; null when unknown

    SPPOperator defaultEntry(const QString& kernel) const;

    // Gives a stored entry the controls of its definition: the k-th value of a kind goes to the k-th control of
    // that kind, a missing one starts as in a new entry, surplus ones go. False: nobody knows the operator.
    bool fit(SPPOperator& entry) const;

private:
    bool read(QIODevice& document, const QString& name,
              bool (*accepts)(const OperatorDefinition&)); // false: damaged

    std::vector<OperatorDefinition> m_Definitions;
};
