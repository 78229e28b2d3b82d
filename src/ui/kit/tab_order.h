#pragma once

class QWidget;

// Qt has the Tab key visit controls as they were made. After this call it goes from `before` to those within
// `group`, in the order that they have.
void continueTabOrder(QWidget& before, const QWidget& group);
