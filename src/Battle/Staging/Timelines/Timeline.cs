namespace Morvesk;

/// <summary>
/// Items at their times, for shows that are not one clip of an animator: movies, sounds, parts that come and go.
/// <code>new Timeline(node, length: 2).At(0, new StartMovieEvent { custommovieplayer = march }).At(0.5f, title.Show)</code>
/// </summary>
sealed class Timeline(Node node, float length) : Component(node)
{
    readonly List<(float Time, TimelineItem Item)> items = [];
    float now;
    bool isPaused;

    /// <summary>Between <see cref="Play"/> and its end, also while it is paused.</summary>
    public bool IsPlaying { get; private set; }

    public Timeline At(float time, TimelineItem item)
    {
        items.Add((time, item));
        return this;
    }

    public Timeline At(float time, Action action) => At(time, new Once(action));

    public void Play()
    {
        (now, IsPlaying, isPaused) = (0, true, false);
        Step(-1);
    }

    public void Pause() => isPaused = true;

    public void Continue() => isPaused = false;

    public void Stop() => IsPlaying = false;

    protected override void OnUpdate()
    {
        if (!IsPlaying || isPaused)
            return;
        var before = now;
        now += (float)Stage.Clock.Delta;
        Step(before);
        if (now >= length)
            Stop();
    }

    /// <summary>Tells every item what has happened to it since a time.</summary>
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
