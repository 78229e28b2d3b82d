// What the post-processing dock costs when the program starts, against the pages of all operators, each of which it
// makes when its operator is first selected.

#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/parameter_page.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "ui/theme.h"

#include <QApplication>
#include <QMainWindow>

// Builds and shows two windows in turn and compares their times: one with the dock and a chain of
// a single operator, one with a parameter page for each operator in the catalogue. Both get the
// same style sheet and pass through the same function for showing, so the difference lies in the
// widgets.
int main(int argc, char** argv)
{
    // Qt chooses its platform when the application object is constructed, so this has to come
    // first. The offscreen platform needs no display.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication application(argc, argv);
    Theme::instance().prepareApplication();
    const OperatorCatalogue& catalogue = OperatorCatalogue::instance();
    const auto show = [](QMainWindow& window) {
        window.setStyleSheet(Theme::instance().styleSheet());
        window.show();
        // Showing a window leaves part of the work, such as painting, to events; handling them
        // here brings it into the measured time.
        QCoreApplication::processEvents();
    };

    CPostProcessing chain;
    chain.m_vOperators = {catalogue.defaultEntry("MP_calcPixelVignette")};

    double dock = 1e9, pages = 1e9;
    for (int round = 0; round < 7; ++round) {
        keepFastest(dock, [&] {
            QMainWindow window;
            auto* const dock = new HDRPostProcessingDockWidget("", &window);
            window.addDockWidget(Qt::RightDockWidgetArea, dock);
            dock->setCurrentPostProcessing(&chain);
            show(window);
        });
        keepFastest(pages, [&] {
            QMainWindow window;
            // The window becomes the parent of each page and deletes it at the end of the round.
            // The pages get a function that returns null in place of an operator.
            for (const OperatorDefinition& definition : catalogue.definitions())
                (new ParameterPage(definition, [] { return nullptr; }))->setParent(&window);
            show(window);
        });
    }
    report("the dock               %8.1f ms, ratio %.2f (aim: at most 0.25)\n", dock, dock / pages);
    report("the pages of all %d    %8.1f ms\n", int(catalogue.definitions().size()), pages);
}
