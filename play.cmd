@setlocal
@rem The .NET that comes first in the path may be one that another program has brought, without the SDK.
@dotnet --version >nul 2>&1 || set "PATH=%ProgramFiles%\dotnet;%PATH%"
@dotnet run -c Release --project "%~dp0src\Desktop\Desktop.csproj" -- %*
@if not exist "%~dp0src" echo Please unpack the whole zip file first, and start play.cmd in the new folder.
@if %errorlevel%==9009 echo Morvesk needs the .NET SDK, 10 or later. Please install it from https://dotnet.microsoft.com/download, then start again.
@rem Started from the Explorer, the window would close before anybody could read why it failed.
@if not %errorlevel%==0 if "%~1"=="" pause
