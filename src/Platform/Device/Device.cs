using System.Reflection;
using R3;

namespace Morvesk.Platform;

/// <summary>The machine that the program runs on: its data folder, identity, browser and battery.</summary>
public sealed class Device : IDisposable
{
    const string IdFile = "device-id";

    readonly Stage stage;
    readonly Subject<Unit> resumed = new();
    readonly string? customFolder;
    string? tempFolder;
    bool wasAway;

    /// <param name="folder">For data that must outlive the program. By default, a temporary folder that is deleted with the stage.</param>
    public Device(Stage stage, string? folder = null)
    {
        (this.stage, customFolder) = (stage, folder);
        stage.RunEachFrame(FramePhase.Input, TrackFocus);
    }

    public string Folder => Directory.CreateDirectory(
        customFolder ?? (tempFolder ??= Path.Combine(Path.GetTempPath(), $"stage-{Guid.NewGuid():N}"))).FullName;

    /// <summary>The program's version, such as "1.4.0".</summary>
    public string Version { get; } =
        Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "";

    /// <summary>Stays the same as long as the data folder exists.</summary>
    public string Id => field ??= ReadId();

    /// <summary>The window has regained focus.</summary>
    public Observable<Unit> Resumed => resumed;

    /// <summary>100 without a battery.</summary>
    public int BatteryPercent => Machine.BatteryPercent;

    public bool IsCharging => Machine.IsCharging;

    public GraphicsCard GraphicsCard => Machine.GraphicsCard;

    /// <summary>Keeps the screen on even while the player does nothing.</summary>
    public bool KeepScreenOn { get => Machine.KeepScreenOn; set => Machine.KeepScreenOn = value; }

    /// <summary>
    /// Opens a page in the player's browser. Addresses come from servers and texts, and anything but a web page could start
    /// programs or read files.
    /// </summary>
    /// <returns>Whether the address was a web page.</returns>
    public bool Open(string address)
    {
        var isPage = Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps);
        stage.Log.Write("page", isPage ? address : $"not opened: {address}");
        if (isPage)
            Machine.Open(page!);
        return isPage;
    }

    /// <summary>Frees unused memory at once. This takes a moment, so call it between two screens.</summary>
    public void CollectGarbage() => Machine.CollectGarbage();

    /// <summary>Closes the program after this frame.</summary>
    public void Quit() => Machine.Quit();

    public void Dispose()
    {
        resumed.Dispose();
        if (tempFolder is not null && Directory.Exists(tempFolder))
            Directory.Delete(tempFolder, recursive: true);
    }

    IMachine Machine => stage.GetOrAdd<IMachine>(static _ => new NoMachine());

    string ReadId()
    {
        var path = Path.Combine(Folder, IdFile);
        if (File.Exists(path) && Guid.TryParse(File.ReadAllText(path), out var savedId))
            return savedId.ToString();
        var newId = Guid.NewGuid().ToString();
        File.WriteAllText(path, newId);
        return newId;
    }

    void TrackFocus()
    {
        // A plain loop allocates nothing, and this runs every frame.
        var inputs = stage.Inputs.ThisFrame;
        for (var i = 0; i < inputs.Count; i++)
        {
            if (inputs[i].Kind == InputKind.FocusLost)
                wasAway = true;
            if (inputs[i].Kind != InputKind.FocusGained || !wasAway)
                continue;
            wasAway = false;
            resumed.OnNext(Unit.Default);
        }
    }
}

public static class DeviceStageExtensions
{
    extension(Stage stage)
    {
        public Device Device => stage.GetOrAdd(static stage => new Device(stage));
    }
}
