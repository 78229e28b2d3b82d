# The export plug-in, and a host that loads it. They use nothing of the program, and are built for 64 and for 32 bits.

function(lumetra_plugin library host)
  lumetra_sources(sources src/plugin)
  add_library(${library} MODULE ${sources})
  set_target_properties(${library} PROPERTIES PREFIX "" SUFFIX .8be
    LIBRARY_OUTPUT_DIRECTORY ${CMAKE_RUNTIME_OUTPUT_DIRECTORY}/plugins)
  target_link_options(${library} PRIVATE LINKER:--version-script=${PROJECT_SOURCE_DIR}/src/plugin/exports.map)
  add_executable(${host} tools/plugin_host/main.cpp)
  foreach(target ${library} ${host})
    set_target_properties(${target} PROPERTIES AUTOMOC OFF)
    target_include_directories(${target} PRIVATE ${PROJECT_SOURCE_DIR}/src)
    target_compile_definitions(${target} PRIVATE _FILE_OFFSET_BITS=64)   # a picture of floats may exceed 2 GiB
    target_compile_options(${target} PRIVATE ${ARGN})
    target_link_options(${target} PRIVATE ${ARGN})
  endforeach()
  add_dependencies(${host} ${library})
endfunction()

lumetra_plugin(Lumetra3_PH7_x64 plugin_host)
add_dependencies(lumetra Lumetra3_PH7_x64)
set(plugin_hosts plugin_host)

# The compiler for 32 bits comes with the tests' packages.
if(LUMETRA_TESTS AND CMAKE_SYSTEM_PROCESSOR STREQUAL x86_64 AND
   NOT "${CMAKE_CXX_FLAGS} ${CMAKE_CXX_FLAGS_DEBUG}" MATCHES "-fsanitize")
  lumetra_plugin(Lumetra3_PH5_x86 plugin_host32 -m32)
  list(APPEND plugin_hosts plugin_host32)
  set(plugin_definitions WITH_32_BIT_PLUGIN)
endif()
