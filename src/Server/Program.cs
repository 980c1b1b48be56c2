using System.Net;
using System.Net.Sockets;
using System.Reflection;
using System.Runtime.InteropServices;
using Morvesk;
using Morvesk.Server;

const string DefaultUrl = "https://*:5443", HttpScheme = "http:", ToolsOption = "--tools";

var options = args.Where(static word => word != ToolsOption).Chunk(2);
if (!options.All(static option => option is ["--urls" or "--data" or "--tutorial", { Length: > 0 }]))
{
    Console.Error.WriteLine("""
        --urls https://HOST:PORT   where others reach the server; without it, on port 5443 of this machine
        --data FOLDER              opens the server of the game that uses this folder; without it, the usual one
        --tutorial STEP            where new players begin: 0 by default; 403 skips the tutorial
        --tools                    also answers what only developers ask
        """);
    return 2;
}
var gameFolder = Path.GetFullPath(GetOption("--data") ?? GameFolder.Default);
// Earlier versions kept everything in the given folder itself. Friends' games know the certificate there.
var isOldLayout = GetOption("--data") is not null && Array.Exists(["players.db", "certificate.pfx"], file => File.Exists(Path.Combine(gameFolder, file)));
var folder = isOldLayout ? gameFolder : GameFolder.GetServerFolder(gameFolder);
var urls = GetOption("--urls") ?? DefaultUrl;
if (!urls.Contains(HttpScheme))
    urls += $";{HttpScheme}//127.0.0.1:{GetLastPort()}"; // for the host's own game

var end = new TaskCompletionSource();
var ended = new ManualResetEventSlim();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, HandleSignal);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, HandleSignal);
using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, HandleSignal); // when the terminal is closed

GameServer server;
try
{
    server = await GameServer.StartAsync(new ServerOptions(folder, new GameContent())
    {
        Urls = urls,
        FirstTutorialStep = TutorialStep.Parse(GetOption("--tutorial") ?? "0"),
        HasTools = args.Contains(ToolsOption),
    });
}
catch (Exception error)
{
    Console.Error.WriteLine(error switch
    {
        FolderInUseException => error.Message,
        SocketException { SocketErrorCode: SocketError.AccessDenied } =>
            "The server can't start: the system won't let it use this port. Add another one to the address: https://HOST:5443",
        FormatException when !urls.StartsWith("http") => "The server can't start: the address must begin with https://",
        ArgumentOutOfRangeException { ParamName: "port" } => "The server can't start: the port in the address must be at most 65535.",
        _ when $"{error}".Contains("libfontconfig") => "The server can't start: it needs fontconfig. Please install it, then start again.",
        _ when FullDisk.IsCauseOf(error) => $"The server can't start: there is not enough space for {folder}.",
        _ => $"The server can't start: {error.Message}",
    });
    return 1;
}
Console.WriteLine($"./play --server \"{server.LineForFriends}\""); // some shells interpret "[" and "#"
Console.WriteLine("On Windows, ./play is .\\play.cmd.");
Console.WriteLine("Friends start the game with this line every time. The one under Invite, in a room, takes them straight to you.");
Console.WriteLine(isOldLayout
    ? "On this machine, type the first line too, in a second terminal." // the server occupies the game's folder
    : $"On this machine, type in a second terminal: ./play{(GetOption("--data") is null ? "" : $" --data \"{gameFolder}\"")}");
if (server.LocalNetworkLine is { } line)
    Console.WriteLine($"If your router blocks friends in your own house, they use this one: ./play --server \"{line}\"");
Console.WriteLine($"If friends can't connect, let Morvesk.Server (port {new Uri(server.LineForFriends.Address).Port}) through your firewall.");
if (urls.StartsWith(DefaultUrl))
    Console.WriteLine("For friends outside your house, forward port 5443 in your router, and restart with your public address: ./serve --urls https://ADDRESS:5443");
_ = Task.Run(LoadLibraries);
await end.Task;
await server.DisposeAsync();
ended.Set();
return 0;

string? GetOption(string name) => options.LastOrDefault(option => option[0] == name)?[1];

void HandleSignal(PosixSignalContext signal)
{
    signal.Cancel = true; // so that the server can shut down properly
    end.TrySetResult();
    // When its window is closed, Windows ends the program as soon as this returns, or after five seconds.
    if (OperatingSystem.IsWindows() && signal.Signal != PosixSignal.SIGINT)
        ended.Wait(TimeSpan.FromSeconds(5));
}

// The server may run for weeks. If the system updates .NET meanwhile, it deletes the old libraries, so all are loaded at the start.
static void LoadLibraries()
{
    var loaded = new HashSet<string>();
    LoadReferences(Assembly.GetExecutingAssembly());

    void LoadReferences(Assembly library)
    {
        foreach (var reference in library.GetReferencedAssemblies())
            if (loaded.Add(reference.Name!))
                LoadReferences(Assembly.Load(reference));
    }
}

// Reuses the last port if possible, so that running games can reconnect.
int GetLastPort()
{
    try
    {
        if (ServerFolder.FindSavedAddress(folder) is not { } line)
            return 0;
        var port = new Uri(line.Address).Port;
        using var test = new TcpListener(IPAddress.Loopback, port);
        test.Start();
        return port;
    }
    catch (Exception error) when (error is SocketException or IOException or UnauthorizedAccessException)
    {
        return 0; // another program uses it now, another server is starting, or the folder belongs to another user: the start reports the last two
    }
}
