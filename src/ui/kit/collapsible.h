#pragma once

#include <QGroupBox>
#include <QLayout>
#include <QMargins>
#include <QPointer>
#include <vector>

class QLabel;
class QVBoxLayout;

// The line at the top of a section; a press on it folds or unfolds, also with the keyboard. To a screen reader it
// is a button that tells whether the section is open.
class HDRCollapsibleHeader : public QWidget
{
    Q_OBJECT
public:
    using QWidget::QWidget;

signals:
    void clicked();

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void keyPressEvent(QKeyEvent* event) override;
};

// A named section of controls that folds to its header line. What is folded away is registered: widgets are
// hidden, layouts lose their margins. They stay where their owner put them.
class HDRCollapsible : public QGroupBox
{
    Q_OBJECT
public:
    explicit HDRCollapsible(QWidget* parent);

    void setTitle(const QString& text);
    void addWidget(QWidget* w, bool addToLayout = true, bool hideWhenFolded = true);
    void addHiddenWidget(QWidget* w) { addWidget(w, false, true); }
    void addLayout(QLayout* l, bool foldMargins = true);

    bool isExpanded() const { return m_bExpanded; }
    void setExpanded(bool on);    // nothing while the section isn't collapsible
    void setCollapsible(bool on); // a section made permanently open folds again afterwards, if it was
    void setChanged(bool on);     // marks a section whose settings differ from their defaults

    void collapseClicked();
    void updateArrow();

signals:
    void collapse(); // after every folding and unfolding

private:
    struct FoldedLayout
    {
        QPointer<QLayout> layout;
        QMargins margins; // while expanded
    };

    void updateTitleStyle();

    QVBoxLayout* m_pMainLayout;
    HDRCollapsibleHeader* m_pHeader;
    QLabel* m_pTitle;
    QLabel* m_pArrow;
    bool m_bExpanded = true;
    bool m_bChanged = false;
    bool m_bCollapsible = true;
    bool m_bRememberedExpanded = true;
    std::vector<QPointer<QWidget>> m_HiddenWidgets;
    std::vector<FoldedLayout> m_FoldLayouts;
};
