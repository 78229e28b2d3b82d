# The program itself with somebody who plays with it at random. tests/play runs it; no test does.

lumetra_sources(player_sources tests/player)
add_executable(player ${player_sources} tests/model/photo_files.cpp src/app/main.cpp)
target_link_libraries(player PRIVATE support app_parts)
add_dependencies(player lumetra stand_in_card)   # with what lies beside the program
