# The OpenCL sources lie beside the operators that they stand for. The build joins them into the one text that the
# driver compiles, ":/kernels/MP_calc.cl"; `operators` carries it in the library `kernels`.

if(CMAKE_SCRIPT_MODE_FILE)
  set(joined)
  foreach(file ${FILES})
    file(READ ${SOURCES}/${file} text)
    string(APPEND joined "#line 1 \"${file}\"\n${text}")
  endforeach()
  file(WRITE ${OUTPUT} "${joined}")
  return()
endif()

# Each sees those before it: the frame with what it needs, what operators share, and then the families.
set(sources ${PROJECT_SOURCE_DIR}/src)
file(GLOB_RECURSE shared RELATIVE ${sources} CONFIGURE_DEPENDS ${sources}/*.cl)
set(families ${shared})
list(FILTER shared EXCLUDE REGEX "/kernels\\.cl$")
list(FILTER families INCLUDE REGEX "/kernels\\.cl$")
set(files core/params.cl core/colour.cl core/spline.cl core/geometry_mask.cl core/layer_blend.cl
          operators/frame/frame.cl operators/frame/window.cl ${shared} ${families})
list(REMOVE_DUPLICATES files)
list(TRANSFORM files PREPEND ${sources}/ OUTPUT_VARIABLE paths)

set(folder ${CMAKE_BINARY_DIR}/generated/kernels)
file(CONFIGURE OUTPUT ${folder}/kernels.qrc
     CONTENT "<RCC><qresource prefix=\"/kernels\"><file>MP_calc.cl</file></qresource></RCC>\n")
add_custom_command(OUTPUT ${folder}/kernels.cpp
  COMMAND ${CMAKE_COMMAND} -DSOURCES=${sources} "-DFILES=${files}" -DOUTPUT=${folder}/MP_calc.cl
          -P ${CMAKE_CURRENT_LIST_FILE}
  COMMAND Qt6::rcc --name kernels ${folder}/kernels.qrc --output ${folder}/kernels.cpp
  DEPENDS ${paths} ${CMAKE_CURRENT_LIST_FILE} VERBATIM)
add_library(kernels STATIC ${folder}/kernels.cpp)
target_link_libraries(kernels PUBLIC Qt6::Core)
set_target_properties(kernels PROPERTIES AUTOMOC OFF)
