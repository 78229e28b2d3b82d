#pragma once

#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/dock_group.h"

#include <array>

class HDRCollapsible;
class OperatorList;
class ContextMenu;
class SearchField;

// All operators that can be added to the chain, found by category and search.
class OperatorLibrary : public DockGroup
{
    Q_OBJECT

public:
    explicit OperatorLibrary(const OperatorCatalogue& catalogue = OperatorCatalogue::instance());

    void showCategories(bool shown); // all or none of them

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;
    void resetDocument() override { showCategories(true); }
    void saveFolding(QSettings& file) const override;
    void loadFolding(const QSettings& file) override;

signals:
    void operatorChosen(const QString& kernel);

private:
    void fillMenu(ContextMenu* menu, int row);
    void choose(int row);
    void filter();

    std::vector<const OperatorDefinition*> m_Operators; // of each row
    std::array<bool, 6> m_Categories;                   // which are shown
    HDRCollapsible* m_pSection;
    SearchField* m_pSearch;
    OperatorList* m_pList;
};
