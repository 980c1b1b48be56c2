namespace Morvesk.Content.Data.Writing;

/// <summary>What an ability does to its targets: one effect, or several on the same ones.</summary>
public sealed record Deed(params Effect[] Effects)
{
    /// <summary>Another effect on the same targets.</summary>
    public Deed And(Deed other) => new([.. Effects, .. other.Effects]);

    public Step To(Target target) => new(target, Effects);

    /// <summary>For what is laid or put on cells around the card.</summary>
    public Step On(Shape shape) => To(Words.This with { Shape = shape });

    /// <summary>Around a cell that the player chooses anywhere on the board. The computer cannot.</summary>
    public Step OnChosen(Shape shape) => To(new(211, "") { Count = 1, Shape = shape });

    /// <summary>Whoever needs no target, or is meant itself, says nothing more.</summary>
    public static implicit operator Step(Deed deed) => deed.To(Words.This);
}
