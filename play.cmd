@dotnet run -c Release --project "%~dp0src\Desktop\Desktop.csproj" -- %*
