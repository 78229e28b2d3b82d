#pragma once

#include <QListWidget>

// A list of operators, each on the colour of its type, with a context menu.
class OperatorList : public QListWidget
{
    Q_OBJECT

public:
    OperatorList();

    static void setOperator(QListWidgetItem* item, const QString& name, int type);
    static QString description(const QString& kernel); // for tool tips

signals:
    void menuRequested(class ContextMenu* menu, int row); // fill it; the row is -1 below the last one
    void enterPressed(int row);

protected:
    void focusInEvent(QFocusEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
    void currentChanged(const QModelIndex& current, const QModelIndex& former) override;
};
