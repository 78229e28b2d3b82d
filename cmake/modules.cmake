# How the folders of the project become libraries, programs, tests and benchmarks.

# Without the two "no-" options g++ leaves loops with conditions scalar; they change no result.
add_compile_options(-Wall -Wextra -fno-trapping-math -fno-math-errno -ffp-contract=off)

# The files of a folder; a new one is noticed by the next build.
function(lumetra_sources result folder)
  file(GLOB_RECURSE files CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/${folder}/*.cpp
       ${PROJECT_SOURCE_DIR}/${folder}/*.h)
  set(${result} ${files} PARENT_SCOPE)
endfunction()

# A static library from a folder.
function(lumetra_library name folder)
  cmake_parse_arguments(PARSE_ARGV 2 arg "" "" "USES")
  lumetra_sources(sources ${folder})
  add_library(${name} STATIC ${sources})
  target_link_libraries(${name} PUBLIC ${arg_USES})
  target_include_directories(${name} PUBLIC ${PROJECT_SOURCE_DIR}/src)
endfunction()

# The library is named after the last part of its folder.
function(lumetra_module folder)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "USES")
  get_filename_component(name ${folder} NAME)
  lumetra_library(${name} src/${folder} USES ${arg_USES})
endfunction()

# A family of operators. They register themselves, so nobody refers to their symbols.
function(lumetra_operators folder)
  lumetra_module(${folder} USES frame)
  get_filename_component(name ${folder} NAME)
  set_property(GLOBAL APPEND PROPERTY lumetra_operator_families ${name})
  set_target_properties(${name} PROPERTIES AUTOMOC OFF)
endfunction()

# The interface library `operators`. An ordinary link would drop every operator, since none is called directly.
function(lumetra_operator_set)
  get_property(families GLOBAL PROPERTY lumetra_operator_families)
  add_library(operators INTERFACE)
  target_link_libraries(operators INTERFACE frame)
  list(JOIN families "," families)
  target_link_libraries(operators INTERFACE "$<LINK_LIBRARY:WHOLE_ARCHIVE,kernels,${families}>")
endfunction()

function(lumetra_program folder)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "USES")
  lumetra_sources(sources src/${folder})
  list(FILTER sources EXCLUDE REGEX "/main\\.cpp$")
  add_library(app_parts STATIC ${sources})   # apart from main(), so that tests can use them
  target_link_libraries(app_parts PUBLIC ${arg_USES})
  add_executable(lumetra ${PROJECT_SOURCE_DIR}/src/${folder}/main.cpp)
  target_link_libraries(lumetra PRIVATE app_parts)
  set_target_properties(lumetra PROPERTIES ENABLE_EXPORTS ON)   # so that a crash can name its functions
endfunction()

# A small program that Lumetra starts, lumetra_<folder>, and the library <folder> with all of it but main(). It is
# built with that library, so with everything that can start it, and installed beside Lumetra.
function(lumetra_helper folder)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "USES")
  lumetra_sources(sources src/${folder})
  list(FILTER sources EXCLUDE REGEX "/main\\.cpp$")
  add_library(${folder}_parts STATIC ${sources})
  target_link_libraries(${folder}_parts PUBLIC ${arg_USES})
  target_include_directories(${folder}_parts PUBLIC ${PROJECT_SOURCE_DIR}/src)
  add_executable(lumetra_${folder} ${PROJECT_SOURCE_DIR}/src/${folder}/main.cpp)
  target_link_libraries(lumetra_${folder} PRIVATE ${folder}_parts)
  add_library(${folder} INTERFACE)
  target_link_libraries(${folder} INTERFACE ${folder}_parts)
  add_dependencies(${folder} lumetra_${folder})
  install(TARGETS lumetra_${folder} DESTINATION lib/lumetra)
endfunction()

function(lumetra_support folder)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "USES")
  lumetra_library(support ${folder} USES ${arg_USES})
  target_include_directories(support PUBLIC ${PROJECT_SOURCE_DIR}/tests)
endfunction()

set(test_seconds 1800)
if(CMAKE_CXX_FLAGS_DEBUG MATCHES "-fsanitize=address")
  set(test_runner ${PROJECT_SOURCE_DIR}/tests/run_sanitized)
  set(test_seconds 3600)
endif()

# Each test has a home folder of its own, so that none meets the settings of another, nor a program in /usr/local.
function(lumetra_run_tests name program)
  set(home ${CMAKE_BINARY_DIR}/test_home/${name})
  file(MAKE_DIRECTORY ${home}/no_vendors)   # nor the graphics card of the machine
  add_test(NAME ${name} COMMAND ${test_runner} $<TARGET_FILE:${program}> WORKING_DIRECTORY ${home})
  set_tests_properties(${name} PROPERTIES ENVIRONMENT
    "HOME=${home};XDG_CONFIG_HOME=${home}/.config;XDG_DATA_HOME=${home}/.local/share;XDG_DATA_DIRS=/usr/share;QT_QPA_PLATFORM=offscreen;OCL_ICD_VENDORS=${home}/no_vendors"
    TIMEOUT ${test_seconds})
endfunction()

# tests/<name> as the program test_<name>, and bench/<name>/<file>.cpp as the programs bench_<name>_<file>.
# Many long tests can run in SHARES side by side, as <name>_0, <name>_1 and so on.
function(lumetra_tests name)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "SHARES" "USES")
  lumetra_sources(sources tests/${name})
  add_executable(test_${name} ${sources})
  target_link_libraries(test_${name} PRIVATE support ${arg_USES} GTest::gtest GTest::gtest_main)
  if(arg_SHARES)
    math(EXPR last "${arg_SHARES} - 1")
    foreach(share RANGE ${last})
      lumetra_run_tests(${name}_${share} test_${name})
      set_tests_properties(${name}_${share} PROPERTIES COST 1   # they start first
        ENVIRONMENT_MODIFICATION "GTEST_TOTAL_SHARDS=set:${arg_SHARES};GTEST_SHARD_INDEX=set:${share}")
    endforeach()
  else()
    lumetra_run_tests(${name} test_${name})
  endif()
  lumetra_sources(benches bench/${name})
  foreach(file ${benches})
    if(file MATCHES "\\.cpp$")
      get_filename_component(stem ${file} NAME_WE)
      add_executable(bench_${name}_${stem} ${file})
      target_link_libraries(bench_${name}_${stem} PRIVATE support ${arg_USES} benchmark::benchmark)
    endif()
  endforeach()
endfunction()
