# `cmake --install build/release --prefix FOLDER` puts the program in place for daily use. It finds its data beside
# itself, so both lie in a folder of their own, and bin/ has a link to it.

set(home lib/lumetra)
set(beside_program ${CMAKE_RUNTIME_OUTPUT_DIRECTORY})
install(TARGETS lumetra DESTINATION ${home})
foreach(folder images samples settings translations)
  install(DIRECTORY ${beside_program}/${folder} DESTINATION ${home})
endforeach()
install(FILES resources/desktop/lumetra.desktop DESTINATION share/applications)
install(FILES resources/desktop/lumetra.xml DESTINATION share/mime/packages)
install(FILES ${beside_program}/images/lumetra.png DESTINATION share/icons/hicolor/128x128/apps)
install(CODE [[
  set(root $ENV{DESTDIR}${CMAKE_INSTALL_PREFIX})
  file(MAKE_DIRECTORY ${root}/bin)
  file(CREATE_LINK ../lib/lumetra/lumetra ${root}/bin/lumetra SYMBOLIC)
  execute_process(COMMAND update-desktop-database -q ${root}/share/applications ERROR_QUIET)
  execute_process(COMMAND update-mime-database ${root}/share/mime ERROR_QUIET)
]])
