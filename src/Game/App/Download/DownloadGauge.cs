using System.Globalization;

namespace Morvesk;

/// <summary>Follows the download of all bundles. It glides, since reports come in jumps.</summary>
sealed class DownloadGauge(Image bar, Text percent) : Component(bar.Node)
{
    /// <summary>Of the bar in a second.</summary>
    const float Pace = 1;

    int done, total = 1;
    float goal, shown = -1;

    /// <param name="done">Bundles that are here.</param>
    /// <param name="total">How many there will be.</param>
    public void Count(int done, int total)
    {
        (this.done, this.total) = (done, total);
        Report(0);
    }

    /// <param name="progress">Of the present bundle, from 0 to 1.</param>
    public void Report(float progress) => goal = (done + progress) / total;

    /// <summary>Stays where it is.</summary>
    public void Stop() => goal = bar.Amount;

    /// <summary>Stands there at once.</summary>
    public void Set(float rate) => bar.Amount = goal = rate;

    protected override void OnUpdate()
    {
        var step = Pace * Stage.Clock.Delta;
        bar.Amount += Math.Clamp(goal - bar.Amount, -step, step);
        if (bar.Amount != shown)
            percent.Value = (shown = bar.Amount).ToString("P", CultureInfo.InvariantCulture);
    }
}
