@setlocal
@rem The .NET that comes first in the path may be one that another program has brought, without the SDK.
@dotnet --version >nul 2>&1 || set "PATH=%ProgramFiles%\dotnet;%PATH%"
@dotnet run -c Release -p:ArtifactsFolder=serve --project "%~dp0src\Server\Server.csproj" -- %*
@rem Started from the Explorer, the window would close before anybody could read why it failed.
@if not %errorlevel%==0 if "%~1"=="" pause
