using System.Numerics;

namespace Morvesk;

/// <summary>A hand that takes hold of something, carries it to its place and lets go, again and again until it is stopped.</summary>
public sealed class DoTutorialSwipe : Component
{
    const float Open = 1.5f;

    readonly Group canvasGroup;
    Vector2 positionS, positionT;
    Tween? seq;

    public DoTutorialSwipe(Node node) : base(node)
    {
        canvasGroup = new(node) { Opacity = 0 };
        GuideHand.AddTo(node);
    }

    public void UpdatePosition(Vector2 posS, Vector2 posT) => (positionS, positionT) = (posS, posT);

    public void Play()
    {
        Stop();
        (Node.Position, Node.Scale) = (positionS, new(Open));
        seq = this.Sequence()
            .Then(canvasGroup.Fade(1, 0.5f)).With(Node.ScaleTo(1, 0.5f))
            .Then(Node.Move(positionT, 1))
            .Then(Node.ScaleTo(Open, 0.5f)).With(canvasGroup.Fade(0, 0.5f))
            .Call(Play);
    }

    public void Stop()
    {
        seq?.Kill();
        canvasGroup.Opacity = 0;
    }
}
