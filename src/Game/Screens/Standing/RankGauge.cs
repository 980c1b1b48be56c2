namespace Morvesk;

/// <summary>A progress bar within a rank, from 0 to 1.</summary>
public sealed class RankGauge(Image bar) : Component(bar.Node)
{
    public void SetValue(float rate) => bar.FillAmount = rate;

    public Tween TweenToRate(float rate, float duration) => bar.FillTo(rate, duration, Ease.Linear);
}
