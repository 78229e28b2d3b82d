#pragma once

class QImage;
struct UndoLevel;

// The preview and the thumbnail by which the timeline shows a level. False: one of them could not be written.
bool writeLevelPictures(const UndoLevel& level, const QImage& shown);
