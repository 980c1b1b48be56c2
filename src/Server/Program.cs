using System.Runtime.InteropServices;
using Microsoft.Extensions.Configuration;
using Morvesk.Server;

var settings = new ConfigurationBuilder().AddCommandLine(args).Build();
if (settings["urls"] is not { } urls || settings["data"] is not { } folder)
{
    Console.Error.WriteLine("Usage: dotnet run --project src/Server -- --urls http://127.0.0.1:5000 --data FOLDER");
    return 2;
}

var end = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);

GameServer server;
try
{
    server = await GameServer.StartAsync(new ServerOptions(folder, new GameContent()) { Urls = urls });
}
catch (Exception error)
{
    Console.Error.WriteLine($"The server does not start: {(FullDisk.IsCauseOf(error) ? $"there is not enough space for {folder}." : error.Message)}");
    return 1;
}
Console.WriteLine($"The server listens at {server.Address}");
await end.Task;
await server.DisposeAsync();
return 0;

void End(PosixSignalContext signal)
{
    signal.Cancel = true; // the server is closed in good order first
    end.TrySetResult();
}
