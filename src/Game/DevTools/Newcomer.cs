using System.Numerics;

namespace Morvesk;

/// <summary>
/// Somebody who has never seen the game. He reads what is new on the screen, and does what the hand shows: a hand that points to the wrong
/// place lets him down. Where he is left to himself in a battle, he plays like a <see cref="Beginner"/>.
/// </summary>
sealed class Newcomer(TourPlayer player) : GameComponent(new("Newcomer", player.Stage.Root))
{
    const float SecondsForAWord = 0.3f, Pause = 0.3f;

    static readonly TourTarget Present = new("SceneTutorialReward/Button_Close");

    int pictures;
    double lived;
    bool isHeld;

    TutorialCursor? Cursor => Stage.Root.GetAll<TutorialCursor>().FirstOrDefault(static cursor => cursor.Node.ActiveInTree);

    /// <summary>The hand that shows a button of a screen.</summary>
    DoTutorialTap? Hand => Stage.Root.GetAll<DoTutorialTap>().FirstOrDefault(static hand => hand.Node.ActiveInTree);

    /// <summary>Goes on until something is seen, and nothing tells him what to do.</summary>
    public async Task LearnUntil(TourTarget goal)
    {
        Func<Task>? next = null;
        // Each battle begins at the usual speed, whatever the tour has said.
        var speed = Stage.Clock.Scale;
        while (true)
        {
            await player.Until(() => (next = Next()) is not null || IsSeen(goal), $"{goal} is not there, and nothing tells how to go on");
            if (next is null)
                break;
            Stage.Clock.Scale = speed;
            await next();
            await Seconds(Pause);
        }
        Tell($"come to {goal}");
    }

    /// <summary>Pictures take time that a player has not.</summary>
    protected override void OnUpdate() => lived += isHeld ? 0 : Stage.Clock.Delta / Stage.Clock.Pace;

    /// <summary>What he would do now.</summary>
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
