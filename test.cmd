@echo off
rem Builds everything and runs all checks and tests. Arguments go to the test programs: test -class *PopupTests
setlocal
cd /d "%~dp0"
call build\setup.cmd || exit /b 1
dotnet build Tolvane.slnx -v quiet -nologo || exit /b 1
set failed=0
for /d %%p in (tests\*.Tests) do dotnet "artifacts\bin\%%~nxp\debug\%%~nxp.dll" %* || set failed=1
exit /b %failed%
