using System.Numerics;

namespace Morvesk;

/// <summary>Groups of things that slide in from the right, each group a frame after the one before.</summary>
public sealed class TweenSlideAnimation(Node node, params Node[][] slides) : TweenAnimationBase(node)
{
    const float SlideTime = 0.204f;

    public float slidevalue { get; init; } = 320;

    public override void Initialize()
    {
        foreach (var element in slides.SelectMany(group => group))
            element.Position += new Vector2(slidevalue, 0);
    }

    /// <summary>Ends when the last group has begun to move.</summary>
    protected override async Task InCore()
    {
        foreach (var group in slides)
        {
            foreach (var element in group)
                _ = element.MoveX(element.Position.X - slidevalue, SlideTime, Ease.OutQuad);
            await NextFrame;
        }
    }
}
