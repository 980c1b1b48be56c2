namespace Morvesk.Platform;

/// <summary>Moves all scroll views of a stage once a frame, after layout and before drawing.</summary>
sealed class ScrollViews
{
    /// <summary>After a long frame nothing may jump.</summary>
    const float LongestStep = 0.1f;

    readonly Stage stage;
    readonly List<ScrollView> views = [];

    public ScrollViews(Stage stage)
    {
        this.stage = stage;
        stage.During(Phase.Scroll, Step);
    }

    public void Add(ScrollView view) => views.Add(view);

    void Step()
    {
        views.RemoveAll(static view => view.IsGone);
        // Lists glide at the player's pace, whatever the speed of the game.
        var seconds = Math.Min(stage.Clock.RealDelta, LongestStep);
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
