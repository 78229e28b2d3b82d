# Two test programs have a stand-in for a graphics card, which their environment alone chooses: PoCL, a driver for
# processors, behind a layer of ours; and Oclgrind, which finds reads and writes out of bounds.

add_library(stand_in_card SHARED tests/opencl_layer/stand_in_card.cpp)
target_include_directories(stand_in_card PRIVATE ${PROJECT_SOURCE_DIR}/src)
set(oclgrind /usr/lib/oclgrind/liboclgrind-rt-icd.so)

add_dependencies(test_opencl OpenCLCheck)
set_property(TEST opencl PROPERTY ENVIRONMENT_MODIFICATION
  OCL_ICD_VENDORS=set:pocl.icd
  OPENCL_LAYERS=set:$<TARGET_FILE:stand_in_card>
  POCL_WORK_GROUP_SPECIALIZATION=set:0   # each kernel compiles once
  POCL_CACHE_DIR=set:${CMAKE_BINARY_DIR}/pocl_cache)
set_property(TEST oclgrind PROPERTY SKIP_REGULAR_EXPRESSION "  SKIPPED ")   # where there is no Oclgrind
set_property(TEST oclgrind PROPERTY ENVIRONMENT_MODIFICATION
  OCL_ICD_VENDORS=set:${oclgrind}
  OCLGRIND_LOG=set:${CMAKE_BINARY_DIR}/test_home/oclgrind/faults.log)
