using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A look that a control wears for a while. Putting it off restores only what nobody has changed meanwhile.</summary>
sealed class WornLook
{
    readonly Node node;
    readonly Image? image;
    readonly State before;
    readonly State worn;

    public WornLook(Node node, Look look)
    {
        this.node = node;
        image = node.Get<Image>();
        before = Read();
        worn = new(look.Sprite ?? before.Sprite, before.Tint * look.Tint, before.Scale * look.Scale);
        Change(before, worn);
    }

    public void PutOff() => Change(worn, before);

    State Read() => new(image?.Sprite, image?.Tint ?? Color.White, node.Scale);

    void Change(State from, State to)
    {
        if (node.Scale == from.Scale)
            node.Scale = to.Scale;
        if (image is null)
            return;
        // Put into an image by hand, a picture counts as its own no more and would not stay loaded.
        if (image.Sprite == from.Sprite && from.Sprite != to.Sprite)
            image.Sprite = to.Sprite;
        if (image.Tint == from.Tint)
            image.Tint = to.Tint;
    }

    readonly record struct State(Sprite? Sprite, Color Tint, Vector3 Scale);
}
