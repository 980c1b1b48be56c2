using System.Numerics;

namespace Morvesk;

/// <summary>
/// Somebody who has never seen the game. They read what is new on the screen, and do what the hand shows: a hand that points to the wrong
/// place lets them down. Left to themselves in a battle, they play like a <see cref="Beginner"/>.
/// </summary>
sealed class Newcomer(TourPlayer player) : GameComponent(new("Newcomer", player.Stage.Root))
{
    const float SecondsPerWord = 0.3f, Pause = 0.3f;

    static readonly TourTarget RewardButton = new("SceneTutorialReward/Button_Close");

    int pictureCount;
    double elapsed;
    bool isPaused;

    TutorialCursor? Cursor => Stage.Root.GetAllInChildren<TutorialCursor>().FirstOrDefault(static cursor => cursor.Node.ActiveInTree);

    /// <summary>The hand that points to a button of a screen.</summary>
    DoTutorialTap? Hand => Stage.Root.GetAllInChildren<DoTutorialTap>().FirstOrDefault(static hand => hand.Node.ActiveInTree);

    /// <summary>Plays until the goal is visible and the game no longer says what to do next.</summary>
    public async Task LearnUntil(TourTarget goal)
    {
        Func<Task>? next = null;
        // Each battle resets the speed that the tour has set.
        var speed = Stage.Clock.Scale;
        while (true)
        {
            await player.Until(() => (next = FindNextAction()) is not null || IsVisible(goal), $"{goal} is not there, and nothing says how to go on");
            if (next is null)
                break;
            Stage.Clock.Scale = speed;
            await next();
            await Seconds(Pause);
        }
        LogProgress($"reached {goal}");
    }

    /// <summary>Leaves out the time it takes to save pictures.</summary>
    protected override void OnUpdate() => elapsed += isPaused ? 0 : Stage.Clock.Delta / Stage.Clock.Speed;

    /// <summary>What the newcomer would do now.</summary>
    Func<Task>? FindNextAction()
    {
        if (IsVisible(RewardButton))
            return () => player.Hold(RewardButton, 0);
        if (Stage.Instance<SceneManager>().GetCurrentScene() is SceneAdventure { IsCompleteInitialize: true })
            return () => TapAt(Vector2.Zero);
        return Cursor switch
        {
            { IsSpeechOpen: true } speech => () => Read(speech, () => TapAt(Vector2.Zero)),
            { Gesture: not null } cursor => () => Read(cursor, () => FollowGesture(cursor)),
            { IsFreePlay: true } => Fight,
            null when Hand is { } hand => () => TapAt(hand.Node.Bounds.Center),
            _ => null,
        };
    }

    async Task Read(TutorialCursor cursor, Func<Task> action)
    {
        var text = cursor.VisibleText;
        await Seconds(text.Split(' ').Length * SecondsPerWord);
        isPaused = true;
        await player.Save($"lesson-{Stage.BattleSettings.tutorial_type}-{++pictureCount:00}");
        isPaused = false;
        await action();
        await Until(() => cursor.IsGone || cursor.VisibleText != text);
    }

    async Task FollowGesture(TutorialCursor cursor)
    {
        if (cursor.Gesture is not { } gesture)
            return;
        await player.BeginPressAt(gesture.From);
        if (gesture.To is { } goal)
            await player.MoveTo(goal);
        await player.Release();
    }

    async Task Fight()
    {
        await new Beginner(player).PlayUntil(BattleMoment.End);
        LogProgress($"won lesson {Stage.BattleSettings.tutorial_type}");
    }

    async Task TapAt(Vector2 position)
    {
        await player.BeginPressAt(position);
        await player.Release();
    }

    bool IsVisible(TourTarget element) => element.FindIn(Stage).Any();

    void LogProgress(string what) => Stage.Log.Write("tour", $"the newcomer has {what} after {(int)elapsed / 60}:{(int)elapsed % 60:00}");
}
