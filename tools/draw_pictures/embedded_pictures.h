#pragma once

#include <map>
#include <QImage>

std::map<QString, QImage> embeddedPictures(); // by their names in ":/images/"
