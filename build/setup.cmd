@echo off
rem Says what is missing on this Windows machine, and fetches the art packages.
setlocal
dotnet --list-sdks 2>nul | findstr /b "10." >nul || (echo Missing: .NET SDK 10. Install it with: winget install Microsoft.DotNet.SDK.10& exit /b 1)
cd /d "%~dp0..\content\packages"
fc /b package-lock.json node_modules\.installed >nul 2>&1 && exit /b 0
where npm >nul 2>&1 || (echo Missing: Node, which fetches icons and fonts. Install it with: winget install OpenJS.NodeJS.LTS& exit /b 1)
call npm ci --no-audit --no-fund --loglevel=error || exit /b 1
copy /y package-lock.json node_modules\.installed >nul
