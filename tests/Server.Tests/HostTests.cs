using System.Net;
using System.Net.Sockets;
using System.Text;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Morvesk.Server.Tests;

public sealed class HostTests
{
    [Theory]
    [InlineData("http", "127.0.0.1", true)]
    [InlineData("http", "::1", true)]
    [InlineData("http", "192.168.0.7", false)]
    [InlineData("https", "192.168.0.7", true)]
    public async Task Other_machines_must_connect_over_https(string scheme, string sender, bool isAllowed)
    {
        var http = new DefaultHttpContext();
        http.Request.Scheme = scheme;
        http.Connection.RemoteIpAddress = IPAddress.Parse(sender);
        var wasAllowed = false;
        await GameServer.RequireRemoteHttps(http, _ =>
        {
            wasAllowed = true;
            return Task.CompletedTask;
        });
        Assert.Equal((isAllowed, isAllowed ? 200 : 403), (wasAllowed, http.Response.StatusCode));
    }

    /// <summary>The game closes itself when it is asked to end. A server inside must not keep it alive.</summary>
    [Fact]
    public async Task A_program_with_a_server_inside_still_ends_when_asked()
    {
        if (OperatingSystem.IsWindows())
            return; // there, only its own terminal can ask
        using var program = new ServerProcess();
        await program.Start();
        Assert.True(await program.TryTerminate(TimeSpan.FromMinutes(1)));
    }

    /// <summary>The host's terminal also shows the command for friends, which must not scroll away.</summary>
    [Theory]
    [InlineData("", "application/json")]
    [InlineData("account/code", "application/x-www-form-urlencoded")]
    public async Task Interrupted_uploads_print_nothing(string path, string type)
    {
        var folder = Directory.CreateTempSubdirectory("morvesk-host-");
        var log = new RecordingLogger();
        await using (var server = await GameServer.StartAsync(new ServerOptions(folder.FullName, new TestContent()) { ConfigureLogging = logging => logging.AddProvider(log) }))
        {
            var address = new Uri(server.LocalAddress);
            for (var i = 0; i < 5; i++)
            {
                using var connection = new TcpClient(address.Host, address.Port);
                var stream = connection.GetStream();
                await stream.WriteAsync(Encoding.ASCII.GetBytes($"POST /{path} HTTP/1.1\r\nHost: x\r\nContent-Type: {type}\r\nContent-Length: 99\r\n\r\nabc"));
                connection.Client.Shutdown(SocketShutdown.Send);
                await stream.CopyToAsync(Stream.Null).ContinueWith(static _ => { }); // until the server has closed the connection too, one way or another
            }
        }
        folder.Delete(recursive: true);
        Assert.Equal("", log.Text);
    }

    sealed class RecordingLogger : ILoggerProvider, ILogger
    {
        public string Text { get; private set; } = "";

        public ILogger CreateLogger(string categoryName) => this;
        public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;
        public bool IsEnabled(LogLevel logLevel) => true;
        public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter) =>
            Text += $"{formatter(state, exception)} {exception}\n";
        public void Dispose()
        {
        }
    }
}
