@echo off
rem Builds and starts the game. Arguments go to the program: run --help lists them.
call "%~dp0build\setup.cmd" || exit /b 1
dotnet run --project "%~dp0src\Game" -c Release -- %*
