# What the program carries with it: files compiled into `ui`, and files that lie beside the program.

set(generated ${CMAKE_BINARY_DIR}/generated)
file(MAKE_DIRECTORY ${generated}/operators)

# The operator definitions lie beside their operators; the build compares both and joins the definitions into one document.
file(GLOB_RECURSE definitions CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/src/operators/*/definitions.xml)
file(GLOB_RECURSE defined_operators CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/src/operators/*.cpp)
add_executable(join_definitions tools/join_definitions/main.cpp)
target_link_libraries(join_definitions PRIVATE Qt6::Core)
add_custom_command(OUTPUT ${generated}/operators/PPOperators.xml
  COMMAND join_definitions ${generated}/operators/PPOperators.xml ${definitions}
  DEPENDS join_definitions ${definitions} ${defined_operators} VERBATIM)
add_custom_target(definitions DEPENDS ${generated}/operators/PPOperators.xml)

# The icons and the pictures of the style sheet are drawn; theme.cpp registers them.
add_executable(draw_icons tools/draw_icons/main.cpp)
target_link_libraries(draw_icons PRIVATE Qt6::Svg)
file(GLOB icon_table CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/resources/icons/*)
add_custom_command(OUTPUT ${generated}/icons.cpp
  COMMAND draw_icons ${PROJECT_SOURCE_DIR}/resources/icons/icons.tsv ${generated}
  COMMAND Qt6::rcc --name icons ${generated}/icons.qrc --output ${generated}/icons.cpp
  DEPENDS draw_icons ${icon_table} VERBATIM)

target_sources(ui PRIVATE ${generated}/icons.cpp)
add_dependencies(ui definitions)
qt_add_resources(ui operator_definitions PREFIX / BASE ${generated}
  FILES ${generated}/operators/PPOperators.xml)

# resources/ with its folder names, but for what lies beside the program (program/) and what the build reads (icons/).
file(GLOB_RECURSE embedded CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/resources/*)
list(FILTER embedded EXCLUDE REGEX "/resources/(program|icons)/")
qt_add_resources(ui program_resources PREFIX / BASE ${PROJECT_SOURCE_DIR}/resources FILES ${embedded})

# resources/program/ is copied beside the program, and so is the guide, which the welcome page opens.
file(GLOB_RECURSE beside CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/resources/program/*)
add_custom_target(program_files ALL
  COMMAND ${CMAKE_COMMAND} -E copy_directory ${PROJECT_SOURCE_DIR}/resources/program ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}
  COMMAND ${CMAKE_COMMAND} -E copy_directory ${PROJECT_SOURCE_DIR}/docs ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/docs
  DEPENDS ${beside})
add_dependencies(lumetra program_files)

# The looks that come with the program lie there too.
add_executable(make_presets tools/make_presets/main.cpp)
target_link_libraries(make_presets PRIVATE postprocessing)
set(looks ${PROJECT_SOURCE_DIR}/tools/make_presets/looks.txt)
set(first_look ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/settings/lumetrapp_v3_00_neutral.ini)   # the others follow it
add_custom_command(OUTPUT ${first_look}
  COMMAND make_presets ${looks} ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/settings
  DEPENDS make_presets ${looks} VERBATIM)
add_custom_target(presets DEPENDS ${first_look})
add_dependencies(program_files presets)

# translations/<locale>/<module>.ts and Qt's own texts become one file a language beside the program:
# translations/lumetra_<locale>.qm. Without Qt's own, its file dialogs, buttons and context menus would stay English.
file(GLOB locales RELATIVE ${PROJECT_SOURCE_DIR}/translations CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/translations/*_*)
foreach(locale ${locales})
  file(GLOB texts CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/translations/${locale}/*.ts)
  string(REGEX REPLACE "_.*" "" language ${locale})
  set(qm ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/translations/lumetra_${locale}.qm)
  add_custom_command(OUTPUT ${qm}
    COMMAND ${CMAKE_COMMAND} -E make_directory ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/translations
    COMMAND Qt6::lconvert ${texts} ${QT6_INSTALL_PREFIX}/${QT6_INSTALL_TRANSLATIONS}/qtbase_${language}.qm -o ${qm}
    DEPENDS ${texts} VERBATIM)
  list(APPEND translations ${qm})
endforeach()
add_custom_target(translations ALL DEPENDS ${translations})
add_dependencies(lumetra translations)
