#pragma once

// Reads a document that defines operators and their controls, with the texts in the user's language.

#include "postprocessing/chain/operator_catalogue.h"

#include <QXmlStreamReader>

class DefinitionReader : public QXmlStreamReader
{
public:
    // The context is the one of the document's texts in the translations. Definitions of a later version are not
    // offered.
    DefinitionReader(QIODevice& document, const char* context, int newestVersion);

    bool readNextOperator(); // on to the next <operator> that is offered; false at the end or after an error
    void reportError(const QString& document) const; // if there was one

    // An attribute of the current element as it is written. (A document type would add its defaults.)
    QString text(const char* name) const;
    QString translated(const char* name) const;
    bool isOn(const char* name) const { return text(name) == "1"; }
    int number(const char* name) const { return text(name).toInt(); }
    float fraction(const char* name) const; // 0..1
    bool hasSoundNumbers() const; // false: one of the current element is none, or a slider has no way to go
    bool isOffered() const { return isOn("visible") && number("version") <= m_iNewestVersion; }

    // The current element as a control of this kind: "slider", "position" and so on. False: there is no such kind.
    bool readControl(const QString& kind, OperatorControl& control) const;

private:
    const char* const m_pContext;
    const int m_iNewestVersion;
};
