#include <QApplication>
#include <QMainWindow>

int main(int argc, char* argv[])
{
    QApplication application(argc, argv);
    QMainWindow window;
    window.setWindowTitle("Lumetra");
    window.resize(1200, 800);
    window.show();
    return QApplication::exec();
}
