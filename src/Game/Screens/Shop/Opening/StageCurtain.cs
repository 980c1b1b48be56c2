using System.Numerics;

namespace Morvesk;

/// <summary>The curtain that closes over the shop and opens on the stage.</summary>
sealed class StageCurtain : GameComponent
{
    static readonly Vector2 CanvasSize = WindowArea.MaxCanvasSize;

    readonly Node left, right;

    public StageCurtain(Node screen) : base(new Node("Curtain", screen) { Size = CanvasSize })
    {
        (left, right) = (AddHalf(-1), AddHalf(1));
        Node.Hide();
    }

    public async Task Close(float seconds)
    {
        (left.Position, right.Position) = (new(-CanvasSize.X * 0.75f, 0), new(CanvasSize.X * 0.75f, 0));
        Node.Show();
        await Move(CanvasSize.X * 0.25f, seconds, Ease.OutCubic);
    }

    public async Task Open(float seconds)
    {
        await Move(CanvasSize.X * 0.75f, seconds, Ease.InOutSine);
        Node.Hide();
    }

    async Task Move(float distance, float seconds, Ease ease)
    {
        _ = left.MoveX(-distance, seconds, ease);
        await right.MoveX(distance, seconds, ease);
    }

    Node AddHalf(int side)
    {
        var half = Node.Box(CanvasSize.X / 2, CanvasSize.Y, "Half");
        _ = new Clip(half);
        half.Picture("curtain", CanvasSize.X, CanvasSize.Y).At(-side * CanvasSize.X / 4, 0);
        return half;
    }
}
