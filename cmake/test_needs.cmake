# What test programs need beside their libraries: files that they read, and programs that they start.

set(window_tests ui model exports postprocessing addons views raw batch mainwindow)
list(TRANSFORM window_tests PREPEND test_)
lumetra_precompile(test_headers USES Qt6::Widgets Qt6::Test GTest::gtest
  HEADERS ${common_headers} <QTemporaryDir> <gtest/gtest.h> FOR support ${window_tests})

foreach(test ui postprocessing addons mainwindow)
  add_dependencies(test_${test} program_files)   # presets and keys
endforeach()
foreach(test ui postprocessing raw mainwindow)
  add_dependencies(test_${test} translations)
endforeach()
target_compile_definitions(test_tools PRIVATE TRANSLATIONS="${PROJECT_SOURCE_DIR}/translations")

add_dependencies(test_postprocessing bench_postprocessing_stack_series)

add_library(quitter MODULE tests/quitter/quitter.cpp)
target_link_libraries(quitter PRIVATE Qt6::Widgets)
set_target_properties(quitter PROPERTIES LIBRARY_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/test_plugins/generic)
add_dependencies(test_app lumetra quitter)   # which it starts, and which ends it

add_dependencies(test_plugin ${plugin_hosts} lumetra)
target_compile_definitions(test_plugin PRIVATE ${plugin_definitions})
