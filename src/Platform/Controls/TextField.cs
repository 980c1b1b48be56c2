using System.Buffers;
using System.Numerics;
using System.Text;
using R3;

namespace Morvesk.Platform;

/// <summary>A text field of one line. It creates its text elements inside its node.</summary>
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

    /// <summary>The text always obeys the limit and the filter. Subscribers are notified only when it really changes.</summary>
    public ReactiveProperty<string> Value { get; }

    /// <summary>Displays the value. Its look is up to the caller.</summary>
    public Text Writing { get; }

    /// <summary>Shown while there is no value.</summary>
    public Text Placeholder { get; }

    /// <summary>Maximum number of UTF-16 units; a character outside the basic plane counts as two.</summary>
    public int Limit
    {
        get;
        set
        {
            field = value;
            Value.Value = Value.Value;
        }
    } = int.MaxValue;

    /// <summary>Decides whether a UTF-16 unit may be typed, pasted or set.</summary>
    public Func<char, bool> Accepts { get; set; } = static _ => true;

    public bool HasFocus => Stage.Keyboard.Field == this;

    /// <summary>Directs keyboard input here.</summary>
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
