using System.Numerics;
using R3;

namespace Morvesk.Platform;

/// <summary>Selects a number by a position between the left and the right end of its node.</summary>
public sealed class Slider : Control, IDragHandler
{
    public Slider(Node node) : base(node) => Value = new CoercedValue<float>(0, Coerce, ApplyValue);

    /// <summary>The value always stays between the ends and on a step. Subscribers are notified only when it really changes.</summary>
    public ReactiveProperty<float> Value { get; }

    public float Min { get; set => Set(ref field, value); }

    public float Max { get; set => Set(ref field, value); } = 1;

    /// <summary>Distance between possible values; 0 allows any value between the ends.</summary>
    public float Step { get; set => Set(ref field, value); }

    /// <summary>The knob, which is placed at the value.</summary>
    public Node? Handle { get; set => Set(ref field, value); }

    /// <summary>The filled part, from the left end to the value.</summary>
    public Node? Bar { get; set => Set(ref field, value); }

    public override void OnPress(Pointer pointer)
    {
        base.OnPress(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        if (IsPressed && CanInteract && Node.ToLocal(pointer.Point) is { } point)
            Value.Value = Min + (Max - Min) * (point.X - Node.Rect.Left) / Node.Rect.Width;
    }

    float Coerce(float value)
    {
        if (Step > 0)
            value = Min + MathF.Round((value - Min) / Step) * Step;
        return Math.Clamp(value, Min, Math.Max(Min, Max));
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        Value.Value = Coerce(Value.Value);
        ApplyValue(Value.Value);
    }

    void ApplyValue(float value)
    {
        var fraction = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (Handle is not null)
            (Handle.Anchor, Handle.Position) = (Anchor.At(fraction, 0.5f), Vector2.Zero);
        if (Bar is not null)
            (Bar.Anchor, Bar.Position, Bar.SizeDelta) = (new(Vector2.Zero, new(fraction, 1)), Vector2.Zero, Vector2.Zero);
    }
}
