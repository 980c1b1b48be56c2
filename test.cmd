@setlocal
@rem The .NET that comes first in the path may be one that another program has brought, without the SDK.
@dotnet --version >nul 2>&1 || set "PATH=%ProgramFiles%\dotnet;%PATH%"
@dotnet test "%~dp0Morvesk.slnx" -c Release %*
