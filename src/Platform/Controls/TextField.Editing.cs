using System.Globalization;

namespace Morvesk.Platform;

// The caret, the selection, and the keys that change them. Both ends of the selection always lie between whole characters.
public sealed partial class TextField
{
    /// <summary>The end of the selection that stays while the caret moves.</summary>
    int fixedEnd;

    /// <summary>Index in the value at which the next character is inserted.</summary>
    public int CaretIndex { get; private set; }

    /// <summary>The range that the next character replaces.</summary>
    public (int Start, int End) Selection => (Math.Min(CaretIndex, fixedEnd), Math.Max(CaretIndex, fixedEnd));

    public void SelectAll() => (fixedEnd, CaretIndex) = (0, Value.Value.Length);

    internal void Type(string text)
    {
        if (!Reacts)
            return;
        var (before, after) = (Value.Value[..Selection.Start], Value.Value[Selection.End..]);
        text = Clean(text, Limit - before.Length - after.Length);
        Value.Value = before + text + after;
        // A subscriber may have set a shorter value.
        MoveCaret(Math.Min(before.Length + text.Length, Value.Value.Length), selects: false);
    }

    internal void Press(Key key, bool withShift, bool withControl)
    {
        switch (key)
        {
            case Key.Left:
                MoveCaret(withShift || !HasSelection ? Before(CaretIndex) : Selection.Start, withShift);
                break;
            case Key.Right:
                MoveCaret(withShift || !HasSelection ? After(CaretIndex) : Selection.End, withShift);
                break;
            case Key.Home:
                MoveCaret(0, withShift);
                break;
            case Key.End:
                MoveCaret(Value.Value.Length, withShift);
                break;
            case Key.Backspace:
                Erase(Before(CaretIndex));
                break;
            case Key.Delete:
                Erase(After(CaretIndex));
                break;
            case Key.Enter:
                Stage.Keyboard.Field = null;
                break;
            case Key.A when withControl:
                SelectAll();
                break;
            case Key.C when withControl:
                Copy();
                break;
            case Key.X when withControl:
                Copy();
                Type("");
                break;
            case Key.V when withControl:
                Type(Stage.Clipboard.Text.Trim());
                break;
        }
    }

    bool HasSelection => CaretIndex != fixedEnd;

    void MoveCaret(int index, bool selects)
    {
        CaretIndex = index;
        if (!selects)
            fixedEnd = index;
    }

    /// <summary>Deletes the selection or, if there is none, the text between the caret and an index.</summary>
    void Erase(int to)
    {
        if (!HasSelection)
            MoveCaret(to, selects: true);
        Type("");
    }

    void Copy()
    {
        if (HasSelection)
            Stage.Clipboard.Text = Value.Value[Selection.Start..Selection.End];
    }

    int After(int index) => index + StringInfo.GetNextTextElementLength(Value.Value.AsSpan(index));

    int Before(int index)
    {
        var before = 0;
        for (var i = 0; i < index; i = After(i))
            before = i;
        return before;
    }
}
