@dotnet run -c Release -p:ArtifactsFolder=serve --project "%~dp0src\Server\Server.csproj" -- %*
