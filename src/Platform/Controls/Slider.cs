using System.Numerics;
using R3;

namespace Morvesk.Platform;

/// <summary>Chooses a number by a place between the left and the right end of its node.</summary>
public sealed class Slider : Control, IDrag
{
    public Slider(Node node) : base(node) => Value = new CheckedValue<float>(0, Check, Follow);

    /// <summary>Whoever sets it, it stays between the ends and on a step, and subscribers hear of every real change.</summary>
    public ReactiveProperty<float> Value { get; }

    public float Min { get; set => Set(ref field, value); }

    public float Max { get; set => Set(ref field, value); } = 1;

    /// <summary>From value to value; 0 for any between the ends.</summary>
    public float Step { get; set => Set(ref field, value); }

    /// <summary>Stands at the value.</summary>
    public Node? Handle { get; set => Set(ref field, value); }

    /// <summary>Reaches from the left end to the value.</summary>
    public Node? Bar { get; set => Set(ref field, value); }

    public override void OnPress(Pointer pointer)
    {
        base.OnPress(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        if (IsPressed && Reacts && Node.ToLocal(pointer.Point) is { } point)
            Value.Value = Min + (Max - Min) * (point.X - Node.Rect.Left) / Node.Rect.Width;
    }

    float Check(float value)
    {
        if (Step > 0)
            value = Min + MathF.Round((value - Min) / Step) * Step;
        return Math.Clamp(value, Min, Math.Max(Min, Max));
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        Value.Value = Check(Value.Value);
        Follow(Value.Value);
    }

    void Follow(float value)
    {
        var share = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (Handle is not null)
            (Handle.Anchor, Handle.Position) = (Anchor.At(share, 0.5f), Vector2.Zero);
        if (Bar is not null)
            (Bar.Anchor, Bar.Position, Bar.SizeDelta) = (new(Vector2.Zero, new(share, 1)), Vector2.Zero, Vector2.Zero);
    }
}
