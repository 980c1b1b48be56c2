namespace Morvesk.Platform;

/// <summary>Updates all tweens of a stage once per frame.</summary>
sealed class TweenRunner
{
    readonly List<Tween> running = [];

    public TweenRunner(Stage stage) => stage.RunEachFrame(FramePhase.Tweens, () => Step(stage.Clock));

    public void Add(Tween tween) => running.Add(tween);

    void Step(Clock clock)
    {
        // Tweens started meanwhile are added after the present ones, and wait for the next frame.
        var initialCount = running.Count;
        var kept = 0;
        for (var i = 0; i < initialCount; i++)
        {
            var tween = running[i];
            if (tween.Step(clock))
                running[kept++] = tween;
        }
        running.RemoveRange(kept, initialCount - kept);
    }
}
