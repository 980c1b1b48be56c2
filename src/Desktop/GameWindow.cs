using Morvesk.Content.Art;
using Morvesk.Content.Data;
using Morvesk.Platform;
using SkiaSharp;

namespace Morvesk.Desktop;

/// <summary>Opens the game's window and sets up what all screens rely on.</summary>
public static class GameWindow
{
    /// <summary>Font sizes that the font library may cache. Each takes 70 KB if the font has Chinese characters, and letters are painted only once anyway.</summary>
    const int FontSizes = 24;

    /// <param name="first">Opens the first screen.</param>
    /// <param name="meanwhile">Starts work that can run while the window opens.</param>
    /// <returns>The exit code: 0 when the window was closed, or a tour played to its end.</returns>
    public static int Open(string[] arguments, Action<Stage, Options> first, Action<Options>? meanwhile = null)
    {
        NativeBlocks.GiveBackFreed();
        SKGraphics.SetFontCacheCountLimit(FontSizes);
        try
        {
            var options = Options.Read(arguments);
            if (options.Server is not null)
                MemoryGuard.Start();
            var tour = options.Tour.Length > 0 ? new Tour(options.Tour, File.ReadLines(options.Tour), GameWords.All) : null;
            Directory.CreateDirectory(options.Place);
            // The window system takes its time; whatever else is slow runs meanwhile.
            meanwhile?.Invoke(options);
            _ = Task.Run(ReadFonts);
            var masterData = Task.Run(static () => GameData.Build().IndexAbilities());
            return Open(options, tour, masterData, first);
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{error.Message}\n\n{Options.Usage}");
            return 2;
        }
    }

    static int Open(Options options, Tour? tour, Task<DATAPOOL> masterData, Action<Stage, Options> first)
    {
        using var log = new LogFile(options.Place);
        using var stage = new Stage();
        log.Follow(stage);
        var hasPassed = tour is null;
        var code = StageWindow.Show(stage, "Morvesk", () =>
        {
            PutServices(stage, options, masterData.GetAwaiter().GetResult());
            GameManagers.Make(stage);
            if (options.HasTools)
            {
                stage.Put<IServerList>(new ServerList(stage, options));
                Workshop.Open(stage);
            }
            first(stage, options);
            stage.Run(() => HurryToFirstScreen(stage));
            if (tour is not null)
            {
                stage.Run(async () =>
                {
                    try
                    {
                        hasPassed = await tour.Play(stage, options.Shots);
                    }
                    finally
                    {
                        stage.Device.Quit(); // even if the pictures cannot be saved: nobody sits at the window
                    }
                });
            }
        });
        return code != 0 ? code : hasPassed ? 0 : 1;
    }

    static void PutServices(Stage stage, Options options, DATAPOOL masterData)
    {
        var caches = Path.Combine(options.Data, "cache");
        var artwork = new Artwork(masterData, missing => stage.Deliver(() => stage.Log.Write("art", missing)));
        stage.Put(new Device(stage, options.Place));
        stage.Put(OpenStore(options));
        var data = new StaticDataManager(stage.LocalStore, Path.Combine(options.Place, "cache"), stage.Http, TimeProvider.System) { BuiltIn = masterData };
        stage.Put(data);
        stage.Put<IStaticDataPool>(data);
        stage.Assets.Source = new OwnAssets(artwork, new(caches), new(caches));
        stage.Assets.WhenDropped = NativeBlocks.Tidy;
        _ = new WindowFrame(stage);
    }

    /// <summary>On a new server the player keeps the settings chosen before.</summary>
    static LocalStore OpenStore(Options options)
    {
        var file = Path.Combine(options.Place, "store");
        var isNew = !File.Exists(file);
        var store = new LocalStore(file);
        if (isNew && options.Server is not null)
            store.SetSetting(new LocalStore(Path.Combine(options.Data, "store")).GetSetting());
        return store;
    }

    /// <summary>Loads the fonts early: the system reads its list of fonts, and the fonts themselves, only when they are first used.</summary>
    static void ReadFonts()
    {
        using var rehearsal = new Stage();
        foreach (var face in Enum.GetValues<Face>())
            new Text(new Node("Text", rehearsal.Root)) { Face = face }.Measure("Fonts 戦");
    }

    /// <summary>Lifts the limit on frames until the first screen is open: that takes many frames, and nothing has to move smoothly yet.</summary>
    static async Task HurryToFirstScreen(Stage stage)
    {
        var usual = stage.FrameRate;
        stage.FrameRate = 0;
        await Wait.Until(() => stage.Scenes.Loaded.Any(static scene => scene.ActiveInTree));
        // The screen may have set a frame rate of its own.
        if (stage.FrameRate == 0)
            stage.FrameRate = usual;
    }
}
