@echo off
rem Builds everything and runs all checks and tests. Arguments choose what runs:
rem   test Rules Engine          these test projects
rem   test BuildWonderScene      a scene, with the screen check
rem   test PopupTests            the classes and tests with that in their names; also PopupTests.ADestroyedPopup
setlocal
cd /d "%~dp0"
set projects=
set filters=
:next
if "%~1"=="" goto run
set name=%~1
if exist "tests\%name%.Tests\" (
  set projects=%projects% %name%.Tests
) else if "%name:~-5%"=="Scene" (
  set filters=%filters% -trait "scene=%name:~0,-5%"
) else (
  set filters=%filters% -method "*%name%*"
)
shift
goto next

:run
call build\setup.cmd || exit /b 1
dotnet build Tolvane.slnx -v quiet -nologo || exit /b 1
if not defined projects for /d %%d in (tests\*.Tests) do call set projects=%%projects%% %%~nxd
set failed=0
for %%p in (%projects%) do dotnet "artifacts\bin\%%p\debug\%%p.dll" %filters% || set failed=1
exit /b %failed%
