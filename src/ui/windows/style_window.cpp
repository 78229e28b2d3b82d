/*
 * Builds the dialog for the free style and keeps the picked colour apart from the confirmed one.
 * The caller hands over the present values with setStyle, runs the window and then reads m_iColor
 * and m_bBorder. A click in the field moves the marker, drawField paints the field anew and
 * answers the colour there, and showColour keeps it in m_iWorkingColor. Only confirmClicked copies
 * the working values into the public ones, so closing in another way leaves those of setStyle.
 */
#include "ui/windows/style_window.h"

#include "core/drawing/widget_previews.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/display_pixels.h"
#include "ui/kit/tool_tip.h"
#include "ui/style_table.h"

#include <algorithm>
#include <QCheckBox>
#include <QGridLayout>
#include <QGroupBox>
#include <QMouseEvent>
#include <QPushButton>

HDRStyleColorLabel::HDRStyleColorLabel(QSize size)
{
    setFixedSize(size);
    setScaledContents(true);
    setStyleSheet("QLabel { border-style: solid; border-width: 1px; border-color: black; }");
}

void HDRStyleColorLabel::select(const QMouseEvent& mouse)
{
    // A drag may leave the label while the button is held, so the share is limited: in a width of
    // 350, place 175 gives 0.5 and place -20 gives 0.001.
    const auto share = [](int place, int extent) {
        return std::clamp(float(place) / float(extent), 0.001f, 0.999f);
    };
    if (mouse.buttons())
        emit valueSelected(share(mouse.pos().x(), width()), share(mouse.pos().y(), height()));
}

HDRStyleSelectWindow::HDRStyleSelectWindow(QWidget* parent) : HDRInfoDialog(parent)
{
    setWindowTitle(tr("Interface Stil anpassen"));
    QVBoxLayout* const rows = addColumn();
    rows->addWidget(buildChoices());

    QPushButton* const confirm = dialogButton(tr("Übernehmen"), tr("tooltip Übernehmen"));
    confirm->setDefault(true);
    connect(confirm, &QPushButton::clicked, this, &HDRStyleSelectWindow::confirmClicked);
    QPushButton* const discard = dialogButton(tr("Verwerfen"), tr("tooltip Verwerfen"));
    connect(discard, &QPushButton::clicked, this, &QWidget::close);
    rows->addLayout(buttonRow({confirm, discard}));
}

QWidget* HDRStyleSelectWindow::buildChoices()
{
    auto* const box = new QGroupBox(tr("Stil anpassen"));
    box->setFixedWidth(550);
    auto* const grid = new QGridLayout(box);
    const auto add = [grid](auto* widget, const QString& toolTip, int row, int column) {
        widget->setToolTip(::toolTip(toolTip));
        grid->addWidget(widget, row, column, Qt::AlignLeft | Qt::AlignVCenter);
        return widget;
    };
    m_pField = add(new HDRStyleColorLabel({350, 150}), tr("Tooltip ColorSelectLabel"), 0, 0);
    m_pSwatch = add(new HDRStyleColorLabel({150, 150}), tr("Tooltip ColorLabel"), 0, 1);
    m_pLight = add(new QCheckBox(tr("helles Design")), tr("Tooltip helles Design"), 1, 0);
    m_pRound = add(new QCheckBox(tr("rundes Design")), tr("Tooltip rundes Design"), 1, 1);
    grid->setColumnStretch(0, 1);

    connect(m_pField, &HDRStyleColorLabel::valueSelected, this, [this](float x, float y) {
        m_fX = x;
        m_fY = y;
        showColour(drawField());
    });
    // It has to be clicked, not toggled: setStyle sets the box by program, and that must not
    // replace the given colour by the one under the old marker.
    connect(m_pLight, &QCheckBox::clicked, this, [this] { showColour(drawField()); });
    return box;
}

// The field doesn't hold every colour: the marker goes to the nearest, and the colour stays what it is.
void HDRStyleSelectWindow::setStyle(int colour, bool roundCorners)
{
    m_iColor = colour;
    m_bBorder = roundCorners;
    m_pRound->setChecked(roundCorners);
    // This comes before the search for the marker, which reads the box, as drawField does too.
    m_pLight->setChecked(!InterfaceStyle{.colour = colour}.hasDarkColour());
    MP_UI_findStyleColorPosition(400, 100, colour, m_pLight->isChecked(), &m_fX, &m_fY);
    drawField();
    showColour(colour);
}

int HDRStyleSelectWindow::drawField()
{
    QImage field(m_pField->size(), QImage::Format_RGB32);
    const int colour = MP_UI_drawStyleColorField(pixelsOf(field), field.width(), field.height(), field.width(),
                                                 m_fX, m_fY, m_pLight->isChecked());
    m_pField->setPixmap(QPixmap::fromImage(field));
    return colour;
}

void HDRStyleSelectWindow::showColour(int colour)
{
    m_iWorkingColor = colour;
    QPixmap swatch(m_pSwatch->size());
    // QColor made from a QRgb ignores the alpha bits, so 0xRRGGBB without alpha still fills the
    // swatch opaquely.
    swatch.fill(QColor(QRgb(colour)));
    m_pSwatch->setPixmap(swatch);
}

void HDRStyleSelectWindow::confirmClicked()
{
    // The corners have no working copy: until now the check box alone held the user's choice.
    m_iColor = m_iWorkingColor;
    m_bBorder = m_pRound->isChecked();
    close();
}
