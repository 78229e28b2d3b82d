# The sample series: a scene with known depth for tests and benchmarks, and its photos beside the program.

set(sample_sources ${PROJECT_SOURCE_DIR}/tools/sample_series)
add_library(sample_scene STATIC ${sample_sources}/scene.cpp)
target_link_libraries(sample_scene PUBLIC core)
target_include_directories(sample_scene PUBLIC ${PROJECT_SOURCE_DIR}/tools)
add_executable(sample_series ${sample_sources}/main.cpp)
target_link_libraries(sample_series PRIVATE sample_scene)
set_target_properties(sample_scene sample_series PROPERTIES AUTOMOC OFF)

foreach(number 01 02 03 04 05 06 07 08 09 10)
  list(APPEND sample_photos ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/samples/fossil_${number}.jpg)
endforeach()
# Drawn again only when the scene changes, not with every new build of the libraries the generator uses.
add_custom_command(OUTPUT ${sample_photos}
  COMMAND sample_series ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/samples
  DEPENDS ${sample_sources}/scene.cpp ${sample_sources}/scene.h ${sample_sources}/main.cpp VERBATIM)
add_custom_target(samples ALL DEPENDS ${sample_photos})
add_dependencies(lumetra samples)

# The program's own pictures: some show the same scene and lie beside it, the others are compiled into `ui`.
lumetra_sources(picture_sources tools/draw_pictures)
add_executable(draw_pictures ${picture_sources})
target_link_libraries(draw_pictures PRIVATE sample_scene Qt6::Gui)
set(pictures ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/images)
add_custom_command(OUTPUT ${generated}/images.cpp
    ${pictures}/lumetra.png ${pictures}/lumetrabackpro.png ${pictures}/lumetrastartuppro.png
  COMMAND draw_pictures ${pictures} ${generated}/images
  COMMAND Qt6::rcc --name images ${generated}/images/images.qrc --output ${generated}/images.cpp
  DEPENDS ${sample_sources}/scene.cpp ${sample_sources}/scene.h ${picture_sources} VERBATIM)
target_sources(ui PRIVATE ${generated}/images.cpp)
