@dotnet test "%~dp0Morvesk.slnx" -c Release %*
