using System.Numerics;

namespace Morvesk;

/// <summary>
/// Somebody who has never seen the game. They read what is new on the screen, and do what the hand shows: a hand that points to the wrong
/// place lets them down. Left to themselves in a battle, they play like a <see cref="Beginner"/>.
/// </summary>
sealed class Newcomer(TourPlayer player) : GameComponent(new("Newcomer", player.Stage.Root))
{
    const float SecondsForAWord = 0.3f, Pause = 0.3f;

    static readonly TourTarget Present = new("SceneTutorialReward/Button_Close");

    int pictures;
    double lived;
    bool isHeld;

    TutorialCursor? Cursor => Stage.Root.GetAll<TutorialCursor>().FirstOrDefault(static cursor => cursor.Node.ActiveInTree);

    /// <summary>The hand that points to a button of a screen.</summary>
    DoTutorialTap? Hand => Stage.Root.GetAll<DoTutorialTap>().FirstOrDefault(static hand => hand.Node.ActiveInTree);

    /// <summary>Plays until the goal is visible and the game no longer says what to do next.</summary>
    public async Task LearnUntil(TourTarget goal)
    {
        Func<Task>? next = null;
        // Each battle resets the speed that the tour has set.
        var speed = Stage.Clock.Scale;
        while (true)
        {
            await player.Until(() => (next = Next()) is not null || IsSeen(goal), $"{goal} is not there, and nothing says how to go on");
            if (next is null)
                break;
            Stage.Clock.Scale = speed;
            await next();
            await Seconds(Pause);
        }
        Tell($"reached {goal}");
    }

    /// <summary>Leaves out the time it takes to save pictures.</summary>
    protected override void OnUpdate() => lived += isHeld ? 0 : Stage.Clock.Delta / Stage.Clock.Pace;

    /// <summary>What the newcomer would do now.</summary>
    Func<Task>? Next()
    {
        if (IsSeen(Present))
            return () => player.Hold(Present, 0);
        if (Stage.Instance<SceneManager>().GetCurrentScene() is SceneAdventure { IsCompleteInitialize: true })
            return () => TapOn(Vector2.Zero);
        return Cursor switch
        {
            { IsSpeaking: true } speech => () => Read(speech, () => TapOn(Vector2.Zero)),
            { Gesture: not null } cursor => () => Read(cursor, () => Do(cursor)),
            { IsFree: true } => Fight,
            null when Hand is { } hand => () => TapOn(hand.Node.Bounds.Center),
            _ => null,
        };
    }

    async Task Read(TutorialCursor cursor, Func<Task> act)
    {
        var words = cursor.Words;
        await Seconds(words.Split(' ').Length * SecondsForAWord);
        isHeld = true;
        await player.Save($"lesson-{Stage.BattleSettings.tutorial_type}-{++pictures:00}");
        isHeld = false;
        await act();
        await Until(() => cursor.IsGone || cursor.Words != words);
    }

    async Task Do(TutorialCursor cursor)
    {
        if (cursor.Gesture is not { } gesture)
            return;
        await player.PressAt(gesture.From);
        if (gesture.To is { } goal)
            await player.MoveTo(goal);
        await player.Release();
    }

    async Task Fight()
    {
        await new Beginner(player).PlayUntil(Moment.End);
        Tell($"won lesson {Stage.BattleSettings.tutorial_type}");
    }

    async Task TapOn(Vector2 place)
    {
        await player.PressAt(place);
        await player.Release();
    }

    bool IsSeen(TourTarget element) => element.On(Stage).Any();

    void Tell(string what) => Stage.Log.Write("tour", $"the newcomer has {what} after {(int)lived / 60}:{(int)lived % 60:00}");
}
