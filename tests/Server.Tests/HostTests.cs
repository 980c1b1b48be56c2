using System.Net;
using Microsoft.AspNetCore.Http;

namespace Morvesk.Server.Tests;

public sealed class HostTests
{
    [Theory]
    [InlineData("http", "127.0.0.1", true)]
    [InlineData("http", "::1", true)]
    [InlineData("http", "192.168.0.7", false)]
    [InlineData("https", "192.168.0.7", true)]
    public async Task Other_machines_must_come_over_https(string scheme, string sender, bool isLetIn)
    {
        var http = new DefaultHttpContext();
        http.Request.Scheme = scheme;
        http.Connection.RemoteIpAddress = IPAddress.Parse(sender);
        var cameIn = false;
        await GameServer.KeepSecretsOffTheWire(http, _ =>
        {
            cameIn = true;
            return Task.CompletedTask;
        });
        Assert.Equal((isLetIn, isLetIn ? 200 : 403), (cameIn, http.Response.StatusCode));
    }

    /// <summary>The game closes itself when it is asked to end. A server inside must not keep it alive.</summary>
    [Fact]
    public async Task A_program_with_a_server_inside_still_ends_when_asked()
    {
        if (OperatingSystem.IsWindows())
            return; // there nobody but its own terminal can ask
        using var program = new ServerProcess();
        await program.Start();
        Assert.True(await program.EndsWhenAsked(TimeSpan.FromMinutes(1)));
    }
}
