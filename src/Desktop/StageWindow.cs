using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using SkiaSharp;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>The window of a stage: draws it, paces its frames and passes on what the player does.</summary>
public sealed class StageWindow : Microsoft.Xna.Framework.Game, ITourWindow
{
    /// <summary>Frames a second while the window is minimised: the fewest with which the stage's clock still keeps up.</summary>
    const int MinimisedFrameRate = 10;

    /// <summary>Pixels per inch at which Windows enlarges nothing.</summary>
    const float DefaultDpi = 96;

    readonly Stage stage;
    readonly GraphicsDeviceManager graphics;
    readonly FrameLimiter frameLimiter = new();
    Renderer? renderer;
    WindowEvents? events;
    Action? start;

    StageWindow(Stage stage, string title)
    {
        this.stage = stage;
        var size = InitialSize;
        graphics = new(this)
        {
            PreferredBackBufferWidth = (int)size.X,
            PreferredBackBufferHeight = (int)size.Y,
            // Without a graphics card, a window with a depth buffer fills its pixels more slowly. See OffscreenTarget.
            PreferredDepthStencilFormat = DepthFormat.None,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        Window.AllowUserResizing = true;
        Window.Title = title;
    }

    /// <summary>Opens the window and returns when it is closed: 0, or 1 with a message when there is no way to show it.</summary>
    /// <param name="start">Runs once the window is ready and has put its own parts on the stage.</param>
    public static int RunUntilClosed(Stage stage, string title, Action? start = null)
    {
        StageWindow? window = null;
        try
        {
            SetHints();
            window = new(stage, title) { start = start };
            // Without a display the library draws into the void and says nothing.
            if (Sdl.VideoDriver is "offscreen" or "dummy" or null)
                throw new InvalidOperationException("there is no display");
            window.Run();
            return 0;
        }
        catch (Exception error) when (window?.renderer is null)
        {
            Console.Error.WriteLine($"No window could be opened: {error.Message.TrimEnd('.', '!')}.");
            Console.Error.WriteLine("It needs a display with OpenGL 3, and on Linux libX11, libXext and libGL. A virtual display will do: xvfb-run -a -s '-screen 0 1280x1400x24' COMMAND");
            return 1;
        }
        finally
        {
            window?.Dispose();
        }
    }

    static void SetHints()
    {
        // Otherwise Linux desktops stop drawing their own effects for a game, and show it in its old place after it has filled the screen.
        Sdl.SetHint("SDL_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR", "0");
        // Otherwise a player who comes back from another window must click twice, which is usual only on macOS.
        if (!OperatingSystem.IsMacOS())
            Sdl.SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1");
        // No screen uses a gamepad. The search for them asks every keyboard and headset, and on some machines that takes a minute.
        foreach (var search in new[] { "SDL_JOYSTICK_HIDAPI", "SDL_JOYSTICK_RAWINPUT", "SDL_JOYSTICK_WGI", "SDL_DIRECTINPUT_ENABLED", "SDL_XINPUT_ENABLED" })
            Sdl.SetHint(search, "0");
        // The game shows no Chinese or Japanese word before it is chosen, so the system must.
        Sdl.SetHint("SDL_IME_INTERNAL_EDITING", "1"); // Linux: the word that has begun
        Sdl.SetHint("SDL_IME_SHOW_UI", "1"); // Windows: the list from which it is chosen
    }

    /// <summary>A window that is taller than the desktop would hide its lower buttons, and its title needs room too.</summary>
    static Vector2 InitialSize
    {
        get
        {
            var defaultSize = WindowArea.MinCanvasSize;
            // Where pixels are small, Windows leaves it to the program to open a larger window.
            if (OperatingSystem.IsWindows() && Sdl.GetDotsPerInch(0, out _, out var dots, out _) == 0)
                defaultSize *= dots / DefaultDpi;
            var screenIndex = OperatingSystem.IsLinux() ? Sdl.MouseScreenIndex : 0; // there it opens where the mouse is
            if (Sdl.GetScreenArea(screenIndex, out var screen) != 0 || Sdl.GetUsableArea(screenIndex, out var desktop) != 0)
                return defaultSize;
            // Linux desktops may say that a bar between two screens covers all of the lower one. No bar needs more than a quarter.
            var fullScale = Math.Max(desktop.Height, 0.75f * screen.Height) / defaultSize.Y;
            // Other systems don't say how small the pixels are. Where there are many, a window of the default size is small.
            return defaultSize * Math.Min(Math.Max(1, 0.7f * fullScale), 0.92f * fullScale);
        }
    }

    Vector2 Pixels => new(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);

    /// <summary>Saves what the window shows. A routine calls it after <c>await EndOfFrame</c>.</summary>
    public void SavePicture(string path)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)Pixels.X, (int)Pixels.Y, Picture.Format, SKAlphaType.Opaque));
        var pixels = new byte[bitmap.ByteCount];
        GraphicsDevice.GetBackBufferData(pixels);
        Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);

        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder)
            Directory.CreateDirectory(folder);
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, png.AsSpan());
    }

    public void Resize(Vector2 pixels)
    {
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = ((int)pixels.X, (int)pixels.Y);
        graphics.ApplyChanges();
    }

    protected override void LoadContent()
    {
        renderer = new(GraphicsDevice, stage);
        events = new(stage);
        stage.Register<ITourWindow>(this);
        stage.Register(Speaker.Open(stage));
        var machine = new Machine(this);
        stage.Register<IMachine>(machine);
        stage.Register<IClipboard>(machine);
        stage.RunEachFrame(FramePhase.Draw, renderer.Draw);
        TaskScheduler.UnobservedTaskException += ReportUnobservedError;
        CloseOn(PosixSignal.SIGINT);
        CloseOn(PosixSignal.SIGTERM);
        stage.Window.Resize(Pixels);
        start?.Invoke();
    }

    protected override void Draw(GameTime gameTime)
    {
        if (Pixels != stage.Window.PixelSize)
            stage.Inputs.Add(Input.Resize(Pixels));
        stage.Window.IsMinimised = (Sdl.GetWindowState(Window.Handle) & Sdl.Minimised) != 0;
        stage.Step();
        events!.UpdateInputMethod(stage.Keyboard.FocusedField);
    }

    protected override void EndDraw()
    {
        if (!stage.Window.IsMinimised)
            base.EndDraw();
        frameLimiter.Wait(stage.Window.IsMinimised ? MinimisedFrameRate : stage.FrameRate);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            TaskScheduler.UnobservedTaskException -= ReportUnobservedError;
            events?.Dispose();
            renderer?.Dispose();
        }
        base.Dispose(disposing);
    }

    void ReportUnobservedError(object? sender, UnobservedTaskExceptionEventArgs e)
    {
        if (e.Exception.InnerException is { } error and not RoutineEndedException)
            stage.Dispatch(() => stage.Log.Error("a task that nobody awaited", error));
    }

    void CloseOn(PosixSignal signal) => stage.RegisterForDispose(PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        stage.Dispatch(Exit);
    }));
}
