using System.Globalization;

namespace Morvesk;

/// <summary>Follows the download of all bundles. It glides, since reports come in jumps.</summary>
sealed class DownloadGauge(Image bar, Text percent) : Component(bar.Node)
{
    const float GlideTime = 0.25f;

    Tween? progressTween;
    int done, total = 1;
    float shown = -1;

    /// <param name="done">Bundles that are here.</param>
    /// <param name="total">How many there will be.</param>
    public void Count(int done, int total)
    {
        (this.done, this.total) = (done, total);
        Report(0);
    }

    /// <param name="progress">Of the present bundle, from 0 to 1.</param>
    public void Report(float progress)
    {
        Stop();
        progressTween = bar.FillTo((done + progress) / total, GlideTime, Ease.Linear);
    }

    /// <summary>Stays where it is.</summary>
    public void Stop() => progressTween?.Kill();

    /// <summary>Stands there at once.</summary>
    public void Set(float rate)
    {
        Stop();
        bar.Amount = rate;
    }

    protected override void OnUpdate()
    {
        if (bar.Amount != shown)
            percent.Value = (shown = bar.Amount).ToString("P", CultureInfo.InvariantCulture);
    }
}
