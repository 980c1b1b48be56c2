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

/// <summary>Provides every service that the game uses: game server, account service and content server.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>Bytes in one call to a room.</summary>
    const int MaxCallSize = 32 * 1024;

    static readonly TimeSpan ShutdownTimeout = TimeSpan.FromSeconds(1);

    /// <summary>Longer than a game's, so that one whose connection died silently is back before its opponent could win by waiting.</summary>
    static readonly TimeSpan PlayerTimeout = RoomWire.Timeout + TimeSpan.FromSeconds(3);

    readonly ServerOptions options;
    readonly ServerFolder folder;
    readonly Database database;
    readonly WebApplication app;
    readonly FullDiskLog fullDiskLog;
    string fingerprint = "";
    Task? shutdown;

    GameServer(ServerOptions options, ServerFolder folder)
    {
        (this.options, this.folder) = (options, folder);
        _ = typeof(QaGameAI.NewAI).Assembly; // loaded now, since an update may have replaced the file by the time it is needed
        var secrets = new Secrets(options.DataFolder);
        var content = new ContentServer(options.Content, Path.Combine(options.DataFolder, "bundle-cache"));
        database = new Database(Path.Combine(options.DataFolder, "players.db"));
        app = Build();

        var maintenance = new Maintenance(options.DataFolder);
        var services = new Services(database, secrets, content, maintenance, app.Services.GetRequiredService<Rooms>(), app.Logger, options.Clock)
        {
            GetLineForFriends = () => LineForFriends,
            FirstTutorialStep = options.FirstTutorialStep,
            HasTools = options.HasTools,
        };
        fullDiskLog = services.FullDiskLog;
        var accounts = new AccountService(database, secrets, maintenance, services.Limits, options.Clock);
        app.Use(RequireRemoteHttps);
        app.Use(HandleErrors);
        app.MapPost("/", new GameCalls(services).Post);
        app.MapHub<RoomHub>(Matches.RelayPath);
        app.MapPost("/account/session", accounts.OpenSession);
        app.MapPost("/account/code", accounts.ShowTransferCode);
        app.MapPost("/account/transfer", accounts.Transfer);
        app.MapGet("/data/mst", content.SendMasterData);
        app.MapGet("/content/{folder}/{name}", content.SendBundle);
        app.MapGet("/news/{id}.png", content.SendNewsPicture);
        app.MapMethods("/pages/{name}", [HttpMethods.Get, HttpMethods.Post], WebPages.Send); // the game posts a form to the support page
    }

    /// <summary>The address for games on this machine. Ends in a slash.</summary>
    public string LocalAddress => Addresses.ForThisMachine.Address;

    /// <summary>The address for games on other machines, if they can reach it.</summary>
    public ServerLine LineForFriends => Addresses.ForOtherMachines;

    /// <summary>The address for games on the same network, if they need a different one.</summary>
    public ServerLine? LocalNetworkLine => Addresses.ForLocalNetwork;

    ServerAddresses Addresses => new(options.Urls.Split(';'), app.Urls, fingerprint);

    /// <summary>Returns when the server accepts calls. It runs until it is disposed; signals are left to the program.</summary>
    /// <exception cref="FolderInUseException">Another server is using the data folder.</exception>
    public static async Task<GameServer> StartAsync(ServerOptions options)
    {
        var folder = new ServerFolder(options.DataFolder);
        GameServer? server = null;
        try
        {
            server = new(options, folder);
            await server.app.StartAsync();
            folder.SaveAddress(server.Addresses.ForThisMachine);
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

    /// <summary>Further callers wait for the same shutdown.</summary>
    public ValueTask DisposeAsync() => new(shutdown ??= ShutDown());

    async Task ShutDown()
    {
        await app.StopAsync(ShutdownTimeout); // pending answers still need the database
        await app.DisposeAsync();
        database.Dispose();
        folder.Dispose();
    }

    /// <summary>Uses only the necessary parts of the web framework, because the game waits for its server at startup.</summary>
    WebApplication Build()
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        var connectionLimit = new ConnectionLimit(ConnectionLimit.MaxOpenFiles);
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = Method.DefaultMaxBodySize;
            kestrel.ConfigureEndpointDefaults(endpoint =>
            {
                endpoint.Protocols = HttpProtocols.Http1; // later versions allow a hundred uploads at once over a single connection
                endpoint.Use(connectionLimit.Admit);
            });
        });
        if (options.Urls.Contains("https:"))
        {
            builder.Configuration.AddEnvironmentVariables("ASPNETCORE_"); // may name a certificate
            var settings = builder.Configuration.GetSection("Kestrel");
            var ownCertificate = settings.GetSection("Certificates:Default").Exists() ? null : SelfSignedCertificate.GetOrCreate(options.DataFolder);
            fingerprint = ownCertificate is null ? "" : ServerLine.GetFingerprint(ownCertificate);
            builder.WebHost.UseKestrelHttpsConfiguration().ConfigureKestrel(kestrel =>
            {
                kestrel.ConfigureHttpsDefaults(https => https.ServerCertificate = ownCertificate);
                kestrel.Configure(settings);
            });
        }
        builder.WebHost.UseUrls([.. options.Urls.Split(';').Select(ServerAddresses.GetListenUrl)]);

        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton(new Rooms(options.Clock));
        builder.Services.AddSignalR(hub =>
        {
            hub.KeepAliveInterval = RoomWire.KeepAliveInterval;
            hub.ClientTimeoutInterval = PlayerTimeout;
            hub.MaximumReceiveMessageSize = MaxCallSize;
        });
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.None); // whoever starts the server says why it fails
        options.ConfigureLogging(builder.Logging);
        return builder.Build();
    }

    /// <summary>Logins and sessions are sent unencrypted over HTTP, so only this machine may use it.</summary>
    internal static Task RequireRemoteHttps(HttpContext http, RequestDelegate next)
    {
        if (http.Request.IsHttps || http.Connection.RemoteIpAddress is not { } sender || IPAddress.IsLoopback(sender))
            return next(http);

        http.Response.StatusCode = StatusCodes.Status403Forbidden;
        return http.Response.WriteAsync("Please use https.");
    }

    /// <summary>
    /// Handles a full disk, which the host can fix, and invalid requests, which are the sender's fault and must not fill the log. All other errors
    /// are left to the framework, which answers with status 500 and logs them.
    /// </summary>
    async Task HandleErrors(HttpContext http, RequestDelegate next)
    {
        try
        {
            await next(http);
        }
        catch (Exception error) when (FullDisk.IsCauseOf(error))
        {
            fullDiskLog.Report(error);
            http.Response.StatusCode = StatusCodes.Status507InsufficientStorage;
        }
        catch (BadHttpRequestException error) when (!http.Response.HasStarted)
        {
            http.Response.StatusCode = error.StatusCode;
        }
    }

    /// <summary>Replaces the framework's own lifetime, which would handle Ctrl+C and termination signals.</summary>
    sealed class NoLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken stopping) => Task.CompletedTask;
        public Task StopAsync(CancellationToken stopping) => Task.CompletedTask;
    }
}
