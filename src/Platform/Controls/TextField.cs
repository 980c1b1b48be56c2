using System.Buffers;
using System.Numerics;
using System.Text;
using R3;

namespace Morvesk.Platform;

/// <summary>A text field of one line. It creates its text elements inside its node.</summary>
public sealed partial class TextField : Control, IDragHandler
{
    /// <param name="margin">Free space at the left and right end.</param>
    public TextField(Node node, float margin = 16) : base(node)
    {
        var view = new Node("View", node) { Anchor = Anchor.StretchAll, SizeDelta = new(-2 * margin, 0) };
        _ = new Clip(view);
        Placeholder = new(new Node("Placeholder", view).Fill()) { Align = TextAlign.Left, TakesInput = false };
        ValueText = new(new Node("Text", view).Fill()) { Align = TextAlign.Left, TakesInput = false, IsPlain = true };
        _ = new Caret(this);
        Value = new CoercedValue<string>("", text => Clean(text, MaxLength), ApplyValue);
    }

    /// <summary>Always obeys <see cref="MaxLength"/> and <see cref="Accepts"/>. Subscribers are notified only when it really changes.</summary>
    public ReactiveProperty<string> Value { get; }

    /// <summary>Displays the value. Its look is up to the caller.</summary>
    public Text ValueText { get; }

    /// <summary>Shown while there is no value.</summary>
    public Text Placeholder { get; }

    /// <summary>Maximum number of UTF-16 units; a character outside the basic plane counts as two.</summary>
    public int MaxLength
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

    public bool HasFocus => Stage.Keyboard.FocusedField == this;

    /// <summary>Directs keyboard input here.</summary>
    public void Focus() => Stage.Keyboard.FocusedField = this;

    public override void OnPress(Pointer pointer)
    {
        base.OnPress(pointer);
        if (!IsPressed)
            return;
        Focus();
        MoveCaret(GetIndexAt(pointer.Point), extendSelection: false);
    }

    public void OnDrag(Pointer pointer)
    {
        if (IsPressed)
            MoveCaret(GetIndexAt(pointer.Point), extendSelection: true);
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

    void ApplyValue(string text)
    {
        ValueText.Value = text;
        Placeholder.Enabled = text.Length == 0;
        MoveCaret(text.Length, extendSelection: false);
    }

    int GetIndexAt(Vector2 point)
    {
        var x = ValueText.Node.ToLocal(point)?.X ?? 0;
        for (var i = 0; i < Value.Value.Length; i = GetNextIndex(i))
        {
            if (x < (ValueText.GetCharacterRect(i).Left + ValueText.GetCharacterRect(GetNextIndex(i)).Left) / 2)
                return i;
        }
        return Value.Value.Length;
    }
}
