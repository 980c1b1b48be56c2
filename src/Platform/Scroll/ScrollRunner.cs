namespace Morvesk.Platform;

/// <summary>Updates all scroll views of a stage once per frame, after layout and before drawing.</summary>
sealed class ScrollRunner
{
    /// <summary>A longer frame counts as this long, so that nothing jumps.</summary>
    const float MaxStep = 0.1f;

    readonly Stage stage;
    readonly List<ScrollView> views = [];

    public ScrollRunner(Stage stage)
    {
        this.stage = stage;
        stage.RunEachFrame(FramePhase.Scroll, Step);
    }

    public void Add(ScrollView view) => views.Add(view);

    void Step()
    {
        views.RemoveAll(static view => view.IsGone);
        // Lists glide in real time, whatever the speed of the game.
        var seconds = Math.Min(stage.Clock.RealDelta, MaxStep);
        for (var i = 0; i < views.Count; i++)
        {
            if (!views[i].IsActive)
                continue;
            try
            {
                views[i].Step(seconds);
            }
            catch (Exception error)
            {
                stage.Log.Error($"scrolling {views[i]}", error);
            }
        }
    }
}
