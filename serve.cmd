@dotnet run -c Release --project "%~dp0src\Server\Server.csproj" -- %*
