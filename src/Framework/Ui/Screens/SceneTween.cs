using System.Numerics;

namespace Morvesk;

/// <summary>Where the parts of a screen come in from, and how fast.</summary>
public static class SceneTween
{
    public sealed record SceneTweenAction(Vector2 position, Vector3 scale, float alpha, float time, Ease easetype);

    static readonly SceneTweenAction None = new(Vector2.Zero, Vector3.One, 1, 0, Ease.Linear);
    static readonly SceneTweenAction Default = new(Vector2.Zero, Vector3.One, 0, 0.34f, Ease.Linear);
    static readonly SceneTweenAction Slide = new(new(120, 0), Vector3.One, 0, 0.25f, Ease.OutQuad);

    public static SceneTweenAction GetTweenAction(SceneTweenType type) => type switch
    {
        SceneTweenType.DEFAULT => Default,
        SceneTweenType.SLIDE => Slide,
        _ => None,
    };
}
