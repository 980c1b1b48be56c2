using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A temporary look of a control. Removing it restores only what hasn't been changed in the meantime.</summary>
sealed class TemporaryLook
{
    readonly Node node;
    readonly Image? image;
    readonly State before;
    readonly State applied;

    public TemporaryLook(Node node, Look look)
    {
        this.node = node;
        image = node.Get<Image>();
        before = GetState();
        applied = new(look.Sprite ?? before.Sprite, before.Tint * look.Tint, before.Scale * look.Scale);
        Change(before, applied);
    }

    public void Remove() => Change(applied, before);

    State GetState() => new(image?.Sprite, image?.Tint ?? Color.White, node.Scale);

    void Change(State from, State to)
    {
        if (node.Scale == from.Scale)
            node.Scale = to.Scale;
        if (image is null)
            return;
        // Setting even the same sprite would end the image's hold on the one it has loaded, which could then be unloaded.
        if (image.Sprite == from.Sprite && from.Sprite != to.Sprite)
            image.Sprite = to.Sprite;
        if (image.Tint == from.Tint)
            image.Tint = to.Tint;
    }

    readonly record struct State(Sprite? Sprite, Color Tint, Vector3 Scale);
}
