/*
 * Unpacks picture views into the long argument lists of the image core: operators go through the
 * one OpenCLManager, measurements straight to their functions.
 */
#include "model/photo/operator_calls.h"

#include "core/dispatcher.h"
#include "core/pictures/image_statistics.h"
#include "core/settings.h"

int applyOperator(const char* name, const PictureView& picture, MP_Params params)
{
    return OpenCLManager::instance()->executeKernel(
        {name, picture.width, picture.height, picture.pixels, picture.pixels, params, {-1, 0, 0}});
}

int reExposePicture(const PictureView& from, const PictureView& to, float formerValue, float value)
{
    MP_Params params;
    params.p[0][0] = formerValue;
    params.p[1][0] = value;
    // Only the size of `to` is passed on, so `from` must have the same one.
    return OpenCLManager::instance()->executeKernel(
        {"MP_calcPixelReExposePicture", to.width, to.height, from.pixels, to.pixels, params, {-1, 0, 0}});
}

float meanLuminance(const PictureView& picture)
{
    return MP_UI_GetAverageLuminance(float(picture.width), float(picture.height), picture.pixels);
}

void measureExtremes(const PictureView& picture, MP_Params& params)
{
    // Fills in these two fields alone; the control rows stay.
    MP_getMinMaxLuminance(float(picture.width), float(picture.height), picture.pixels, &params.lummin,
                          &params.lummax);
}
