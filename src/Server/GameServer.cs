using System.Net;
using Lib;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Configuration;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;
using RoomRx;
using HttpProtocols = Microsoft.AspNetCore.Server.Kestrel.Core.HttpProtocols;

namespace Morvesk.Server;

/// <summary>Answers everyone whom the game talks to: as game server, account service and content server.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>Of one call to a room.</summary>
    const int LongestCall = 32 * 1024;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    readonly ServerOptions options;
    readonly ServerFolder folder;
    readonly Database database;
    readonly WebApplication app;
    readonly FullDiskNotice fullDiskNotice;
    string fingerprint = "";
    Task? ending;

    GameServer(ServerOptions options, ServerFolder folder)
    {
        (this.options, this.folder) = (options, folder);
        _ = typeof(QaGameAI.NewAI).Assembly; // is needed later, and an update may have put another one in its place by then
        var secrets = new Secrets(options.DataFolder);
        var content = new ContentServer(options.Content, Path.Combine(options.DataFolder, "bundle-cache"));
        database = new Database(Path.Combine(options.DataFolder, "players.db"));
        app = Build();

        var maintenance = new Maintenance(options.DataFolder);
        var services = new Services(database, secrets, content, maintenance, app.Services.GetRequiredService<Rooms>(), app.Logger, options.Clock)
        {
            FindLine = () => Line,
            FirstStep = options.FirstStep,
            HasTools = options.HasTools,
        };
        fullDiskNotice = services.FullDiskNotice;
        var accounts = new AccountService(database, secrets, maintenance, services.Limits, options.Clock);
        app.Use(KeepSecretsOffTheWire);
        app.Use(TellOfTrouble);
        app.MapPost("/", new GameCalls(services).Post);
        app.MapHub<RoomHub>(Matches.Relay);
        app.MapPost("/account/session", accounts.OpenSession);
        app.MapPost("/account/code", accounts.ShowTransferCode);
        app.MapPost("/account/transfer", accounts.Transfer);
        app.MapGet("/data/mst", content.SendMasterData);
        app.MapGet("/content/{folder}/{name}", content.SendBundle);
        app.MapGet("/news/{id}.png", content.SendNewsPicture);
        app.MapMethods("/pages/{name}", [HttpMethods.Get, HttpMethods.Post], WebPages.Send); // the game posts a form to the support page
    }

    /// <summary>Where games on this machine reach the server. Ends in a slash.</summary>
    public string Address => Ways.FromThisMachine.Address;

    /// <summary>How games on other machines reach it, if they can.</summary>
    public ServerLine Line => Ways.FromElsewhere;

    /// <summary>How games in the same house reach it, where they need another way.</summary>
    public ServerLine? LineInHouse => Ways.FromThisHouse;

    WaysIn Ways => new(options.Urls.Split(';'), app.Urls, fingerprint);

    /// <summary>Returns when the server can be called. It goes on until it is disposed of; signals are left to the program.</summary>
    /// <exception cref="FolderInUseException">Another server has the data folder.</exception>
    public static async Task<GameServer> StartAsync(ServerOptions options)
    {
        var folder = new ServerFolder(options.DataFolder);
        GameServer? server = null;
        try
        {
            server = new(options, folder);
            await server.app.StartAsync();
            folder.Tell(server.Ways.FromThisMachine);
            return server;
        }
        catch
        {
            if (server is not null)
                await server.DisposeAsync();
            folder.Dispose();
            throw;
        }
    }

    /// <summary>Whoever comes second waits for the same end.</summary>
    public ValueTask DisposeAsync() => new(ending ??= End());

    async Task End()
    {
        await app.StopAsync(Patience); // answers on their way still need the database
        await app.DisposeAsync();
        database.Dispose();
        folder.Dispose();
    }

    /// <summary>Takes only what is needed of the web framework: the game waits for its server when it starts.</summary>
    WebApplication Build()
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        var lines = new OpenLines(OpenLines.FilesOfSystem);
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = Method.UsualBody;
            kestrel.ConfigureEndpointDefaults(door =>
            {
                door.Protocols = HttpProtocols.Http1; // by a later one, a single line carries a hundred uploads at once
                door.Use(lines.Admit);
            });
        });
        if (options.Urls.Contains("https:"))
        {
            builder.Configuration.AddEnvironmentVariables("ASPNETCORE_"); // may name a certificate
            var settings = builder.Configuration.GetSection("Kestrel");
            var own = settings.GetSection("Certificates:Default").Exists() ? null : OwnCertificate.In(options.DataFolder);
            fingerprint = own is null ? "" : ServerLine.FingerprintOf(own);
            builder.WebHost.UseKestrelHttpsConfiguration().ConfigureKestrel(kestrel =>
            {
                kestrel.ConfigureHttpsDefaults(https => https.ServerCertificate = own);
                kestrel.Configure(settings);
            });
        }
        builder.WebHost.UseUrls([.. options.Urls.Split(';').Select(WaysIn.DoorOf)]);

        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton(new Rooms(options.Clock));
        builder.Services.AddSignalR(hub =>
        {
            hub.KeepAliveInterval = RoomWire.KeepAlive;
            hub.ClientTimeoutInterval = RoomWire.Silence;
            hub.MaximumReceiveMessageSize = LongestCall;
        });
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.None); // whoever starts the server tells why it fails
        options.Logging(builder.Logging);
        return builder.Build();
    }

    /// <summary>Logins and sessions travel in readable form, so other machines must come over HTTPS.</summary>
    internal static Task KeepSecretsOffTheWire(HttpContext http, RequestDelegate next)
    {
        if (http.Request.IsHttps || http.Connection.RemoteIpAddress is not { } sender || IPAddress.IsLoopback(sender))
            return next(http);

        http.Response.StatusCode = StatusCodes.Status403Forbidden;
        return http.Response.WriteAsync("Please use https.");
    }

    /// <summary>
    /// On a full disk somebody can make room. A request that makes no sense is its sender's trouble, and must not fill the log. For all other trouble
    /// the framework answers with status 500, and logs it.
    /// </summary>
    async Task TellOfTrouble(HttpContext http, RequestDelegate next)
    {
        try
        {
            await next(http);
        }
        catch (Exception error) when (FullDisk.IsCauseOf(error))
        {
            fullDiskNotice.Give(error);
            http.Response.StatusCode = StatusCodes.Status507InsufficientStorage;
        }
        catch (BadHttpRequestException error) when (!http.Response.HasStarted)
        {
            http.Response.StatusCode = error.StatusCode;
        }
    }

    /// <summary>The framework's own lifetime would take over Ctrl+C and the request to end.</summary>
    sealed class NoLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken stopping) => Task.CompletedTask;
        public Task StopAsync(CancellationToken stopping) => Task.CompletedTask;
    }
}
