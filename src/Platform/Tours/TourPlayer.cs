using System.Diagnostics;
using System.Globalization;
using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Performs the steps of a tour, with the finger and the eyes of a player.</summary>
public sealed class TourPlayer : IDisposable
{
    const int FramesOfDrag = 12;
    const float RestBeforeRelease = 0.3f;

    DateTime clockStart = Process.GetCurrentProcess().StartTime;
    double deadline;
    string? error;

    internal TourPlayer(Stage stage, string shots)
    {
        Stage = stage;
        Eyes = new(stage);
        Camera = new(stage, this, shots);
        stage.Log.Written += Listen;
    }

    public Stage Stage { get; }

    internal TourEyes Eyes { get; }

    internal TourCamera Camera { get; }

    internal async Task Do(TourLine line, TourStep step)
    {
        deadline = Stage.Clock.RealNow + line.Limit;
        await step(this);
        // Otherwise errors behind a screen that looks right would go unnoticed.
        if (error is not null)
            throw new Failure($"it logged an error: {error}");
    }

    /// <summary>Waits until the condition holds, but not longer than the line allows.</summary>
    public Task Until(Func<bool> condition, string otherwise) => Until(condition, () => otherwise);

    public async Task Hold(TourTarget element, float seconds)
    {
        await Reach(element);
        await Until(() => Eyes.Reach(element)?.GetAbove<Control>() is not { Reacts: false }, $"{element} is switched off");
        await PressOn(element);
        if (seconds > 0)
            await Wait.Seconds(seconds);
        await Release();
    }

    public async Task Drag(TourTarget element, TourTarget target, bool rests)
    {
        var start = await Reach(element);
        await Until(() => Eyes.Sees(target), $"{target} is not there to drag to");
        await Drag(element, Eyes.Find(target)!.Bounds.Center - start, rests);
    }

    /// <param name="rests">Whether the finger rests before it lets go. If not, lists glide on.</param>
    public async Task Drag(TourTarget element, Vector2 way, bool rests)
    {
        await PressOn(element);
        await Move(way);
        if (rests)
            await Wait.Seconds(RestBeforeRelease);
        await Release();
    }

    /// <summary>Waits until the element can be touched, and presses the finger on it.</summary>
    public async Task PressOn(TourTarget element) => await PressAt(await Reach(element));

    /// <summary>Moves the finger over an element, pressed or not.</summary>
    public async Task MoveTo(TourTarget target)
    {
        await Until(() => Eyes.Sees(target), $"{target} is not there");
        await Move(Eyes.Find(target)!.Bounds.Center - Stage.Pointer.Point);
    }

    /// <summary>Puts the finger on a point of the canvas, whatever is there.</summary>
    public Task PressAt(Vector2 point) => Send(Input.Press(Stage.Window.ToPixels(point)));

    public Task MoveTo(Vector2 point) => Move(point - Stage.Pointer.Point);

    /// <summary>Moves the finger, pressed or not.</summary>
    public async Task Move(Vector2 way)
    {
        var start = Stage.Pointer.Point;
        for (var i = 1; i <= FramesOfDrag; i++)
        {
            Stage.Inputs.Add(Input.Move(Stage.Window.ToPixels(start + way * i / FramesOfDrag)));
            await Wait.NextFrame;
        }
    }

    public Task Release() => Send(Input.Release(Stage.Pointer.Position));

    /// <summary>Saves a picture once nothing moves any more.</summary>
    public Task Save(string name) => Camera.Save(name);

    public async Task Wheel(TourTarget element, float notches) => await Turn(await Reach(element), notches);

    /// <summary>Scrolls down until the target is there.</summary>
    public async Task Wheel(TourTarget element, TourTarget target)
    {
        var point = await Reach(element);
        if (Eyes.Sees(target))
            return;
        do
        {
            if (Stage.Clock.RealNow > deadline)
                throw new Failure($"{target} did not appear");
            await Turn(point, -1);
        }
        while (!Eyes.Sees(target));
        await Turn(point, -2); // so far only its edge is visible
    }

    public async Task Type(string text)
    {
        await Until(() => Stage.Keyboard.Field is not null, "no text field was tapped");
        await Send(Input.Type(text));
    }

    public async Task Press(Key key)
    {
        await Send(Input.Down(key));
        await Send(Input.Up(key));
    }

    internal Task StartClock()
    {
        clockStart = DateTime.Now;
        return Task.CompletedTask;
    }

    /// <summary>Logs the time since the clock was started, or else since the program was.</summary>
    internal async Task TellTime(string name)
    {
        await Wait.EndOfFrame;
        Stage.Log.Write("tour", string.Create(CultureInfo.InvariantCulture, $"{name}: {(DateTime.Now - clockStart).TotalSeconds:0.00} s"));
    }

    /// <summary>Logs the text of an element, for whoever follows the tour.</summary>
    internal async Task Tell(TourTarget element)
    {
        await Until(() => Eyes.Sees(element), $"{element} is not there");
        Stage.Log.Write("tour", $"{element}: {Eyes.Read(element)}");
    }

    /// <summary>Waits for a line on the program's input, from whoever runs several windows at once.</summary>
    internal Task Hear()
    {
        var line = Task.Run(Console.In.ReadLine);
        return Until(() => line.IsCompleted, "nobody has said anything");
    }

    /// <summary>Goes back until the target is gone, such as a window with several pages.</summary>
    public async Task Leave(TourTarget target)
    {
        const int mostPages = 30;
        for (var page = 0; Eyes.Sees(target) && page < mostPages; page++)
        {
            await Press(Key.Escape);
            await Wait.RealSeconds(0.4f);
        }
        await Until(() => !Eyes.Sees(target), $"{target} is still there");
    }

    public void Dispose() => Stage.Log.Written -= Listen;

    async Task Until(Func<bool> condition, Func<string> otherwise)
    {
        while (!condition())
        {
            if (Stage.Clock.RealNow > deadline)
                throw new Failure(otherwise());
            await Wait.NextFrame;
        }
    }

    /// <summary>Waits until the element can be touched, and returns its place.</summary>
    async Task<Vector2> Reach(TourTarget element)
    {
        Vector2? last = null, now = null;
        await Until(
            () =>
            {
                (last, now) = (now, Eyes.Reach(element)?.Bounds.Center);
                // A finger would miss an element that is still moving.
                return now is { } point && last is { } before && Vector2.Distance(point, before) < 0.5f;
            },
            () => Eyes.WhyNot(element));
        return now!.Value;
    }

    /// <summary>Turns notch by notch: some lists grow while they are scrolled, so one large turn would end too soon.</summary>
    async Task Turn(Vector2 point, float notches)
    {
        for (var left = Math.Abs(notches); left > 0; left--)
            await Send(Input.Turn(Stage.Window.ToPixels(point), Math.Min(left, 1) * Math.Sign(notches)));
    }

    /// <summary>The input arrives in the next frame, and its effect is seen in the one after.</summary>
    async Task Send(Input input)
    {
        Stage.Inputs.Add(input);
        await Wait.NextFrame;
        await Wait.NextFrame;
    }

    void Listen(LogEntry entry)
    {
        if (entry.Error is not null)
            error ??= entry.Text;
    }
}
