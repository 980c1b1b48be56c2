namespace Morvesk;

/// <summary>Bobs up and down in step with all others of its kind, no matter when each appeared.</summary>
public sealed class DoNew(Node node) : DoPositionY(node)
{
    protected override double Now => Stage.Clock.Now;
}
