# `cmake --install build/release --prefix FOLDER` puts the program in place for daily use. It finds its data beside
# itself, so both lie in a folder of their own, and bin/ has a link to it.

set(home lib/lumetra)
set(beside_program ${CMAKE_RUNTIME_OUTPUT_DIRECTORY})
install(TARGETS lumetra OpenCLCheck DESTINATION ${home})
foreach(folder docs images plugins samples settings translations)
  install(DIRECTORY ${beside_program}/${folder} DESTINATION ${home})
endforeach()
install(FILES resources/desktop/lumetra.desktop DESTINATION share/applications)
install(FILES resources/desktop/lumetra.xml DESTINATION share/mime/packages)
install(FILES ${beside_program}/images/lumetra.png DESTINATION share/icons/hicolor/128x128/apps)
install(CODE [[
  set(root $ENV{DESTDIR}${CMAKE_INSTALL_PREFIX})
  file(MAKE_DIRECTORY ${root}/bin)
  file(CREATE_LINK ../lib/lumetra/lumetra ${root}/bin/lumetra SYMBOLIC)
  list(APPEND CMAKE_INSTALL_MANIFEST_FILES ${CMAKE_INSTALL_PREFIX}/bin/lumetra)   # by which it can be removed
  # The menu also finds the program where bin/ is not searched, as in a new ~/.local before the next login.
  get_filename_component(program ${CMAKE_INSTALL_PREFIX}/bin/lumetra ABSOLUTE)
  set(entry ${root}/share/applications/lumetra.desktop)
  file(READ ${entry} text)
  string(REPLACE "TryExec=lumetra" "TryExec=${program}" text "${text}")
  string(REPLACE "Exec=lumetra" "Exec=\"${program}\"" text "${text}")
  file(WRITE ${entry} "${text}")
  execute_process(COMMAND update-desktop-database -q ${root}/share/applications ERROR_QUIET)
  execute_process(COMMAND update-mime-database ${root}/share/mime ERROR_QUIET)
]])
