using Morvesk.Content.Art;
using Morvesk.Content.Data;
using Morvesk.Platform;
using SkiaSharp;

namespace Morvesk.Desktop;

/// <summary>Opens the game's window and sets up what all screens rely on.</summary>
public static class GameWindow
{
    /// <summary>Font sizes that the font library may cache. Each takes 70 KB if the font has Chinese characters, and letters are painted only once anyway.</summary>
    const int FontCacheLimit = 24;

    /// <param name="first">Opens the first screen.</param>
    /// <param name="prepare">Starts work that can run while the window opens.</param>
    /// <returns>The exit code: 0 when the window was closed, or a tour played to its end.</returns>
    public static int Open(string[] arguments, Action<Stage, Options> first, Action<Options>? prepare = null)
    {
        NativeHeap.EnableTrimming();
        SKGraphics.SetFontCacheCountLimit(FontCacheLimit);
        try
        {
            var options = Options.Parse(arguments);
            if (options.Server is not null)
                MemoryGuard.Start();
            var tour = options.TourFile.Length > 0 ? new Tour(options.TourFile, File.ReadLines(options.TourFile), GameTourCommands.All) : null;
            Directory.CreateDirectory(options.PlayerFolder);
            // The window system takes its time; whatever else is slow runs meanwhile.
            prepare?.Invoke(options);
            _ = Task.Run(PreloadFonts);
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
        using var log = new LogFile(options.PlayerFolder);
        using var stage = new Stage();
        log.Follow(stage);
        var hasPassed = tour is null;
        var code = StageWindow.RunUntilClosed(stage, "Morvesk", () =>
        {
            RegisterServices(stage, options, masterData.GetAwaiter().GetResult());
            GameManagers.Create(stage);
            if (options.HasTools)
            {
                stage.Register<IServerList>(new ServerList(stage, options));
                DevTools.Open(stage);
            }
            first(stage, options);
            stage.Run(() => UncapStartupFrameRate(stage));
            if (tour is not null)
            {
                stage.Run(async () =>
                {
                    try
                    {
                        hasPassed = await tour.Play(stage, options.TourPictureFolder);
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

    static void RegisterServices(Stage stage, Options options, DATAPOOL masterData)
    {
        var cacheFolder = Path.Combine(options.DataFolder, "cache");
        var artwork = new Artwork(masterData, missing => stage.Dispatch(() => stage.Log.Write("art", missing)));
        stage.Register(new Device(stage, options.PlayerFolder));
        stage.Register(OpenStore(options));
        var data = new StaticDataManager(
            stage.LocalStore, Path.Combine(options.PlayerFolder, "cache"), stage.Http, TimeProvider.System) { BuiltIn = masterData };
        stage.Register(data);
        stage.Register<IStaticDataPool>(data);
        stage.Assets.Source = new GeneratedAssets(artwork, new(cacheFolder), new(cacheFolder));
        stage.Assets.AfterUnloadUnused = NativeHeap.TrimLater;
        _ = new Letterbox(stage);
    }

    /// <summary>On a new server the player keeps the settings chosen before.</summary>
    static LocalStore OpenStore(Options options)
    {
        var file = Path.Combine(options.PlayerFolder, "store");
        var isNew = !File.Exists(file);
        var store = new LocalStore(file);
        if (isNew && options.Server is not null)
            store.SetSetting(new LocalStore(Path.Combine(options.DataFolder, "store")).GetSetting());
        return store;
    }

    /// <summary>Loads the fonts early: the system reads its list of fonts, and the fonts themselves, only when they are first used.</summary>
    static void PreloadFonts()
    {
        using var tempStage = new Stage();
        foreach (var face in Enum.GetValues<FontFace>())
            new Text(new Node("Text", tempStage.Root)) { Face = face }.Measure("Fonts 戦");
    }

    /// <summary>Lifts the limit on frames until the first screen is open: that takes many frames, and nothing has to move smoothly yet.</summary>
    static async Task UncapStartupFrameRate(Stage stage)
    {
        var normalRate = stage.FrameRate;
        stage.FrameRate = 0;
        await Wait.Until(() => stage.Scenes.Loaded.Any(static scene => scene.ActiveInTree));
        // The screen may have set a frame rate of its own.
        if (stage.FrameRate == 0)
            stage.FrameRate = normalRate;
    }
}
