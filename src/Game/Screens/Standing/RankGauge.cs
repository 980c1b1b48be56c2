namespace Morvesk;

/// <summary>A bar that tells how far up somebody is, from 0 to 1.</summary>
public sealed class RankGauge(Image bar) : Component(bar.Node)
{
    public void SetValue(float rate) => bar.Amount = rate;

    public Tween TweenToRate(float rate, float duration) => bar.FillTo(rate, duration, Ease.Linear);
}
