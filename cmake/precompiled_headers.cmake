# Half of the time that a window's source file takes to compile goes into reading Qt's headers. They are read once.

# A library without code, which holds the precompiled headers for other targets. These have to use at least what it uses.
function(lumetra_precompile name)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "USES;HEADERS;FOR")
  file(CONFIGURE OUTPUT ${name}.cpp CONTENT "")
  add_library(${name} OBJECT ${CMAKE_BINARY_DIR}/${name}.cpp)
  set_target_properties(${name} PROPERTIES AUTOMOC OFF)
  target_link_libraries(${name} PRIVATE ${arg_USES})
  target_precompile_headers(${name} PRIVATE ${arg_HEADERS})
  foreach(target ${arg_FOR})
    target_precompile_headers(${target} REUSE_FROM ${name})
  endforeach()
endfunction()

set(common_headers <algorithm> <array> <cmath> <functional> <memory> <optional> <vector>
  <QApplication> <QBoxLayout> <QDialog> <QDir> <QLabel> <QMouseEvent> <QPainter> <QPushButton> <QSettings>)
lumetra_precompile(window_headers USES Qt6::Widgets HEADERS ${common_headers}
  FOR ui model exports postprocessing views raw batch mainwindow app_parts)
