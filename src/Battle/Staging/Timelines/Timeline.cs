namespace Morvesk;

/// <summary>
/// Runs items at their times, for shows that need more than one animator clip: movies, sounds, parts that come and go.
/// <code>new Timeline(node, length: 2).At(0, new StartMovieEvent { custommovieplayer = march }).At(0.5f, title.Show)</code>
/// </summary>
sealed class Timeline(Node node, float length) : Component(node)
{
    readonly List<(float Time, TimelineItem Item)> items = [];
    float now;
    bool isPaused;

    /// <summary>Whether the timeline has started and not ended. It may be paused.</summary>
    public bool IsInProgress { get; private set; }

    public Timeline At(float time, TimelineItem item)
    {
        items.Add((time, item));
        return this;
    }

    public Timeline At(float time, Action action) => At(time, new Once(action));

    public void Play()
    {
        (now, IsInProgress, isPaused) = (0, true, false);
        Step(-1);
    }

    public void Pause() => isPaused = true;

    public void Continue() => isPaused = false;

    public void Stop() => IsInProgress = false;

    protected override void OnUpdate()
    {
        if (!IsInProgress || isPaused)
            return;
        var before = now;
        now += (float)Stage.Clock.Delta;
        Step(before);
        if (now >= length)
            Stop();
    }

    /// <summary>Fires the items due since the given time, and updates those that are running.</summary>
    void Step(float before)
    {
        foreach (var (time, item) in items)
        {
            if (time > before && time <= now)
                item.Fire();
            if (item.Duration > 0 && now >= time && before < time + item.Duration)
                item.Update(Math.Min(now - time, item.Duration));
        }
    }

    sealed class Once(Action action) : TimelineItem
    {
        public override void Fire() => action();
    }
}
