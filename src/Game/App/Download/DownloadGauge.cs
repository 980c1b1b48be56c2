using System.Globalization;

namespace Morvesk;

/// <summary>Shows the download's progress smoothly, since reports come in jumps.</summary>
sealed class DownloadGauge(Image bar, Text percent) : Component(bar.Node)
{
    /// <summary>Bar lengths per second.</summary>
    const float Speed = 1;

    int done, total = 1;
    float goal, shown = -1;

    /// <param name="done">Bundles downloaded so far.</param>
    /// <param name="total">Bundles in the whole download.</param>
    public void Count(int done, int total)
    {
        (this.done, this.total) = (done, total);
        Report(0);
    }

    /// <param name="progress">Share of the current bundle, from 0 to 1.</param>
    public void Report(float progress) => goal = (done + progress) / total;

    /// <summary>Stops the bar where it is.</summary>
    public void Stop() => goal = bar.FillAmount;

    /// <summary>Sets the bar at once.</summary>
    public void Set(float rate) => bar.FillAmount = goal = rate;

    protected override void OnUpdate()
    {
        var step = Speed * Stage.Clock.Delta;
        bar.FillAmount += Math.Clamp(goal - bar.FillAmount, -step, step);
        if (bar.FillAmount != shown)
            percent.Value = (shown = bar.FillAmount).ToString("P", CultureInfo.InvariantCulture);
    }
}
