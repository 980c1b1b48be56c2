using System.Globalization;

namespace Morvesk;

/// <summary>Follows the download of one bundle after the other. It glides, since reports come in jumps.</summary>
sealed class DownloadGauge(Image bar, Text percent) : Component(bar.Node)
{
    /// <summary>So many empty reports between two bundles leave the gauge full, or it would flicker with small ones.</summary>
    const int Patience = 3;

    Tween? ptweener;
    float lastprogress;
    double lasttime;
    int framecount;
    float shown = -1;

    /// <summary>Bundles that are here.</summary>
    public int Done { get; set; }

    public void Begin()
    {
        Set(0);
        (lastprogress, lasttime, framecount, Done) = (0, Stage.Clock.Now, 0, 0);
    }

    /// <param name="progress">Of the present bundle, from 0 to 1.</param>
    public void Report(float progress)
    {
        if (progress > 0)
        {
            if (progress != lastprogress)
                Glide(progress);
            (lastprogress, framecount) = (progress, 0);
        }
        else if (Done > 0)
            Set(++framecount <= Patience ? 1 : 0);
    }

    /// <summary>Stays where it is.</summary>
    public void Stop() => ptweener?.Kill();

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

    void Glide(float progress)
    {
        // A smaller share belongs to the next bundle.
        Set(progress < lastprogress ? 0 : lastprogress);
        ptweener = bar.FillTo(progress, (float)(Stage.Clock.Now - lasttime), Ease.Linear);
        lasttime = Stage.Clock.Now;
    }
}
