#include "ui/kit/release_guard.h"

#include "ui/kit/application_filter.h"

#include <QAbstractSlider>
#include <QLabel>
#include <QMouseEvent>
#include <QPointer>

namespace {

bool isDraggable(const QObject* object) // a button isn't: the user may have thought better of the click
{
    return qobject_cast<const QLabel*>(object) || qobject_cast<const QAbstractSlider*>(object);
}

class ReleaseGuard : public QObject
{
protected:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        const QEvent::Type type = event->type();
        const bool isPress = type == QEvent::MouseButtonPress || type == QEvent::MouseButtonDblClick;
        if (!isPress && type != QEvent::MouseMove && type != QEvent::MouseButtonRelease)
            return false;
        const auto& mouse = *static_cast<QMouseEvent*>(event);

        // A press comes first for the native window, then for the widget and perhaps its parents.
        const bool isNewPress = isPress && object->isWindowType();
        const QPointer<QObject> receiver = object;
        letGo(m_Held & ~(isNewPress ? mouse.buttons() & ~mouse.button() : mouse.buttons() | mouse.button()));
        if (!receiver)
            return true; // it went with what the release has done

        if (isPress && !m_pHolder && isDraggable(object))
            m_pHolder = static_cast<QWidget*>(object);
        if (object == m_pHolder) {
            m_Held = mouse.buttons();
            m_Place = mouse.position();
            if (!m_Held)
                m_pHolder = nullptr;
        }
        return false;
    }

private:
    void letGo(Qt::MouseButtons lost)
    {
        for (const Qt::MouseButton button : {Qt::LeftButton, Qt::RightButton, Qt::MiddleButton}) {
            const QWidget* const modal = QApplication::activeModalWidget();
            if (!(lost & button) || !m_pHolder || (modal && modal != m_pHolder->window()))
                continue;
            QMouseEvent release(QEvent::MouseButtonRelease, m_Place, m_pHolder->mapToGlobal(m_Place), button,
                                m_Held & ~button, Qt::NoModifier);
            QCoreApplication::sendEvent(m_pHolder, &release);
        }
    }

    QPointer<QWidget> m_pHolder; // got the press, and hears what follows until the release
    Qt::MouseButtons m_Held;
    QPointF m_Place; // of the pointer, when it was last seen there with a button held
};

} // namespace

void noticeLostReleases()
{
    filterApplication<ReleaseGuard>();
}
