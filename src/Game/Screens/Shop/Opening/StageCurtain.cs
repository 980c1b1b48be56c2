using System.Numerics;

namespace Morvesk;

/// <summary>The curtain that closes over the shop and opens on the stage.</summary>
sealed class StageCurtain : GameComponent
{
    static readonly Vector2 Whole = WindowArea.LargestCanvas;

    readonly Node left, right;

    public StageCurtain(Node screen) : base(new Node("Curtain", screen) { Size = Whole })
    {
        (left, right) = (Half(-1), Half(1));
        Node.Hide();
    }

    public async Task Close(float seconds)
    {
        (left.Position, right.Position) = (new(-Whole.X * 0.75f, 0), new(Whole.X * 0.75f, 0));
        Node.Show();
        await Move(Whole.X * 0.25f, seconds, Ease.OutCubic);
    }

    public async Task Open(float seconds)
    {
        await Move(Whole.X * 0.75f, seconds, Ease.InOutSine);
        Node.Hide();
    }

    async Task Move(float distance, float seconds, Ease ease)
    {
        _ = left.MoveX(-distance, seconds, ease);
        await right.MoveX(distance, seconds, ease);
    }

    Node Half(int side)
    {
        var half = Node.Place(Whole.X / 2, Whole.Y, "Half");
        _ = new Clip(half);
        half.Picture("curtain", Whole.X, Whole.Y).At(-side * Whole.X / 4, 0);
        return half;
    }
}
