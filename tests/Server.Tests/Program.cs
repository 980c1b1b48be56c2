using Microsoft.Extensions.Logging;
using Morvesk.Server;
using Morvesk.Server.Tests;

// A server in a process of its own, so that a test can kill it. It also ends when the test run does.
await using var server = await GameServer.StartAsync(new ServerOptions(args[0], new TestContent())
{
    Urls = args[1],
    // The test reads the address from the other stream.
    ConfigureLogging = logging => logging.AddConsole(console => console.LogToStandardErrorThreshold = LogLevel.Trace),
});
Console.WriteLine(server.LocalAddress);
Console.ReadLine();
