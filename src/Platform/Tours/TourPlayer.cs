using System.Diagnostics;
using System.Globalization;
using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Performs the steps of a tour, with the finger and the eyes of a player.</summary>
public sealed class TourPlayer : IDisposable
{
    const int DragFrames = 12;
    const float RestBeforeRelease = 0.3f;

    /// <summary>No frame counts for more towards a limit: an overloaded machine draws few of them, and needs longer for everything else, too.</summary>
    const float MaxFrameSeconds = 1f / 30;

    DateTime clockStart = Process.GetCurrentProcess().StartTime;
    double elapsed, deadline;
    string? error;

    internal TourPlayer(Stage stage, string pictureFolder)
    {
        Stage = stage;
        Screen = new(stage);
        Camera = new(stage, this, pictureFolder);
        stage.Log.Written += OnLogEntry;
        stage.RunEachFrame(FramePhase.Input, () => elapsed += Math.Min(stage.Clock.RealDelta, MaxFrameSeconds));
    }

    public Stage Stage { get; }

    internal TourScreen Screen { get; }

    internal TourCamera Camera { get; }

    internal async Task RunStep(TourLine line, TourStep step)
    {
        deadline = elapsed + line.Timeout;
        await step(this);
        // Otherwise errors behind a screen that looks right would go unnoticed.
        if (error is not null)
            throw new Failure($"it logged an error: {error}");
    }

    /// <summary>Waits until the condition holds, but not longer than the line allows.</summary>
    public Task Until(Func<bool> condition, string message) => Until(condition, () => message);

    public async Task Hold(TourTarget element, float seconds)
    {
        await WaitUntilTappable(element);
        await Until(() => Screen.FindTappable(element)?.GetInParents<Control>() is not { CanInteract: false }, $"{element} is switched off");
        await BeginPressOn(element);
        if (seconds > 0)
            await Wait.Seconds(seconds);
        await Release();
    }

    public async Task Drag(TourTarget element, TourTarget target, bool pauseAtEnd)
    {
        var start = await WaitUntilTappable(element);
        await Until(() => Screen.Shows(target), $"{target} is not there to drag to");
        await Drag(element, Screen.Find(target)!.Bounds.Center - start, pauseAtEnd);
    }

    /// <param name="pauseAtEnd">Whether the finger rests before it lets go. If not, lists glide on.</param>
    public async Task Drag(TourTarget element, Vector2 offset, bool pauseAtEnd)
    {
        await BeginPressOn(element);
        await Move(offset);
        if (pauseAtEnd)
            await Wait.Seconds(RestBeforeRelease);
        await Release();
    }

    /// <summary>Waits until the element can be touched, and presses the finger on it.</summary>
    public async Task BeginPressOn(TourTarget element) => await BeginPressAt(await WaitUntilTappable(element));

    /// <summary>Moves the finger over an element, pressed or not.</summary>
    public async Task MoveTo(TourTarget target)
    {
        await Until(() => Screen.Shows(target), $"{target} is not there");
        await Move(Screen.Find(target)!.Bounds.Center - Stage.Pointer.Point);
    }

    /// <summary>Puts the finger on a point of the canvas, whatever is there.</summary>
    public Task BeginPressAt(Vector2 point) => Send(Input.Press(Stage.Window.ToPixels(point)));

    public Task MoveTo(Vector2 point) => Move(point - Stage.Pointer.Point);

    /// <summary>Moves the finger, pressed or not.</summary>
    public async Task Move(Vector2 offset)
    {
        var start = Stage.Pointer.Point;
        for (var i = 1; i <= DragFrames; i++)
        {
            Stage.Inputs.Add(Input.Move(Stage.Window.ToPixels(start + offset * i / DragFrames)));
            await Wait.NextFrame;
        }
    }

    public Task Release() => Send(Input.Release(Stage.Pointer.PixelPosition));

    /// <summary>Saves a picture once nothing moves any more.</summary>
    public Task Save(string name) => Camera.SaveWhenStill(name);

    public async Task TurnWheel(TourTarget element, float notches) => await TurnWheel(await WaitUntilTappable(element), notches);

    /// <summary>Scrolls down until the target is there.</summary>
    public async Task ScrollDownTo(TourTarget element, TourTarget target)
    {
        var point = await WaitUntilTappable(element);
        if (Screen.Shows(target))
            return;
        do
        {
            if (elapsed > deadline)
                throw new Failure($"{target} did not appear");
            await TurnWheel(point, -1);
        }
        while (!Screen.Shows(target));
        await TurnWheel(point, -2); // so far only its edge is visible
    }

    public async Task Type(string text)
    {
        await Until(() => Stage.Keyboard.FocusedField is not null, "no text field was tapped");
        await Send(Input.Type(text));
    }

    public async Task Press(Key key)
    {
        await Send(Input.KeyDown(key));
        await Send(Input.KeyUp(key));
    }

    internal Task StartClock()
    {
        clockStart = DateTime.Now;
        return Task.CompletedTask;
    }

    /// <summary>Logs the time since the clock was started, or else since the program was.</summary>
    internal async Task LogTime(string name)
    {
        await Wait.EndOfFrame;
        Stage.Log.Write("tour", string.Create(CultureInfo.InvariantCulture, $"{name}: {(DateTime.Now - clockStart).TotalSeconds:0.00} s"));
    }

    /// <summary>Logs the text of an element, for whoever follows the tour.</summary>
    internal async Task LogText(TourTarget element)
    {
        await Until(() => Screen.Shows(element), $"{element} is not there");
        Stage.Log.Write("tour", $"{element}: {Screen.Read(element)}");
    }

    /// <summary>Waits for a line on the program's input, from whoever runs several windows at once.</summary>
    internal Task WaitForConsoleLine()
    {
        var line = Task.Run(Console.In.ReadLine);
        return Until(() => line.IsCompleted, "nobody has said anything");
    }

    /// <summary>Goes back until the target is gone, such as a window with several pages.</summary>
    public async Task GoBackUntilGone(TourTarget target)
    {
        const int maxPages = 30;
        for (var page = 0; Screen.Shows(target) && page < maxPages; page++)
        {
            await Press(Key.Escape);
            // Not in real time: after one long frame the window would still be closing, and the next press would close what is below.
            for (var end = elapsed + 0.4; elapsed < end;)
                await Wait.NextFrame;
        }
        await Until(() => !Screen.Shows(target), $"{target} is still there");
    }

    public void Dispose() => Stage.Log.Written -= OnLogEntry;

    async Task Until(Func<bool> condition, Func<string> getMessage)
    {
        while (!condition())
        {
            if (elapsed > deadline)
                throw new Failure(getMessage());
            await Wait.NextFrame;
        }
    }

    /// <summary>Waits until the element can be touched, and returns its place.</summary>
    async Task<Vector2> WaitUntilTappable(TourTarget element)
    {
        Vector2? last = null, now = null;
        await Until(
            () =>
            {
                (last, now) = (now, Screen.FindTappable(element)?.Bounds.Center);
                // A finger would miss an element that is still moving.
                return now is { } point && last is { } before && Vector2.Distance(point, before) < 0.5f;
            },
            () => Screen.ExplainUnreachable(element));
        return now!.Value;
    }

    /// <summary>Turns notch by notch: some lists grow while they are scrolled, so one large turn would end too soon.</summary>
    async Task TurnWheel(Vector2 point, float notches)
    {
        for (var left = Math.Abs(notches); left > 0; left--)
            await Send(Input.TurnWheel(Stage.Window.ToPixels(point), Math.Min(left, 1) * Math.Sign(notches)));
    }

    /// <summary>The input arrives in the next frame, and its effect is seen in the one after.</summary>
    async Task Send(Input input)
    {
        Stage.Inputs.Add(input);
        await Wait.NextFrame;
        await Wait.NextFrame;
    }

    void OnLogEntry(LogEntry entry)
    {
        if (entry.Error is not null)
            error ??= entry.Text;
    }
}
