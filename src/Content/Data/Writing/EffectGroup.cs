namespace Morvesk.Content.Data.Writing;

/// <summary>One or more effects of an ability on the same targets.</summary>
public sealed record EffectGroup(params Effect[] Effects)
{
    /// <summary>Adds another effect on the same targets.</summary>
    public EffectGroup And(EffectGroup other) => new([.. Effects, .. other.Effects]);

    public Step To(Target target) => new(target, Effects);

    /// <summary>Puts something on cells around the card.</summary>
    public Step On(Shape shape) => To(Words.This with { Shape = shape });

    /// <summary>Targets cells around one that the player chooses anywhere on the board. The computer can't use it.</summary>
    public Step OnChosen(Shape shape) => To(new(211, "") { Count = 1, Shape = shape });

    /// <summary>A group without explicit targets has none, or targets the card itself.</summary>
    public static implicit operator Step(EffectGroup group) => group.To(Words.This);
}
