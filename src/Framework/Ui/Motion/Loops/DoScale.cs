namespace Morvesk;

/// <summary>Grows and fades, like a ring of light around what can be tapped.</summary>
public sealed class DoScale : LoopingMotion
{
    public DoScale(Node node) : base(node) => (alphaS, alphaT) = (0.5f, 0);

    public float sizeS { get; init; } = 1;
    public float sizeT { get; init; } = 1.5f;

    protected override void Pose(float fraction)
    {
        var size = float.Lerp(sizeS, sizeT, fraction);
        Node.Scale = new(size, size, 1);
    }
}
