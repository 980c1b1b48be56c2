using System.Buffers;
using System.Numerics;
using System.Text;
using R3;

namespace Morvesk.Platform;

/// <summary>One line of text that the player writes. It builds its texts inside its node.</summary>
public sealed partial class TextField : Control, IDrag
{
    /// <param name="margin">Free space at the left and right end.</param>
    public TextField(Node node, float margin = 16) : base(node)
    {
        var view = new Node("View", node) { Anchor = Anchor.All, SizeDelta = new(-2 * margin, 0) };
        _ = new Clip(view);
        Placeholder = new(new Node("Placeholder", view).Fill()) { Align = TextAlign.Left, TakesInput = false };
        Writing = new(new Node("Text", view).Fill()) { Align = TextAlign.Left, TakesInput = false, IsPlain = true };
        _ = new Caret(this);
        Value = new CheckedValue<string>("", text => Clean(text, Limit), Follow);
    }

    /// <summary>Whoever sets it, it obeys limit and filter, and subscribers hear of every real change.</summary>
    public ReactiveProperty<string> Value { get; }

    /// <summary>Shows the value. Its look is the caller's.</summary>
    public Text Writing { get; }

    /// <summary>Shown while there is no value.</summary>
    public Text Placeholder { get; }

    /// <summary>Most UTF-16 units; a character outside the basic plane counts as two.</summary>
    public int Limit
    {
        get;
        set
        {
            field = value;
            Value.Value = Value.Value;
        }
    } = int.MaxValue;

    /// <summary>Asked for every UTF-16 unit that is typed, pasted or set.</summary>
    public Func<char, bool> Accepts { get; set; } = static _ => true;

    public bool HasFocus => Stage.Keyboard.Field == this;

    /// <summary>Lets the keyboard write here.</summary>
    public void Focus() => Stage.Keyboard.Field = this;

    public override void OnPress(Pointer pointer)
    {
        base.OnPress(pointer);
        if (!IsPressed)
            return;
        Focus();
        MoveCaret(IndexAt(pointer.Point), selects: false);
    }

    public void OnDrag(Pointer pointer)
    {
        if (IsPressed)
            MoveCaret(IndexAt(pointer.Point), selects: true);
    }

    string Clean(string text, int room)
    {
        var result = new StringBuilder();
        for (var i = 0; i < text.Length;)
        {
            var isWhole = Rune.DecodeFromUtf16(text.AsSpan(i), out var character, out var units) == OperationStatus.Done;
            var part = text.AsSpan(i, units);
            i += units;
            if (!isWhole || Rune.IsControl(character) || !Accepts(part[0]) || !Accepts(part[^1]))
                continue;
            if (result.Length + units > room)
                break;
            result.Append(part);
        }
        return result.ToString();
    }

    void Follow(string text)
    {
        Writing.Value = text;
        Placeholder.Enabled = text.Length == 0;
        MoveCaret(text.Length, selects: false);
    }

    int IndexAt(Vector2 point)
    {
        var x = Writing.Node.ToLocal(point)?.X ?? 0;
        for (var i = 0; i < Value.Value.Length; i = After(i))
        {
            if (x < (Writing.PlaceOf(i).Left + Writing.PlaceOf(After(i)).Left) / 2)
                return i;
        }
        return Value.Value.Length;
    }
}
