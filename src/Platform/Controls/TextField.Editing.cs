using System.Globalization;

namespace Morvesk.Platform;

// The caret, the selection, and the keys that change them. Both ends of the selection always lie between whole characters.
public sealed partial class TextField
{
    /// <summary>The end of the selection that stays while the caret moves.</summary>
    int selectionAnchor;

    /// <summary>Index in the value at which the next character is inserted.</summary>
    public int CaretIndex { get; private set; }

    /// <summary>The range that the next character replaces.</summary>
    public (int Start, int End) Selection => (Math.Min(CaretIndex, selectionAnchor), Math.Max(CaretIndex, selectionAnchor));

    public void SelectAll() => (selectionAnchor, CaretIndex) = (0, Value.Value.Length);

    internal void Type(string text)
    {
        if (!CanInteract)
            return;
        var (before, after) = (Value.Value[..Selection.Start], Value.Value[Selection.End..]);
        text = Clean(text, MaxLength - before.Length - after.Length);
        Value.Value = before + text + after;
        // A subscriber may have set a shorter value.
        MoveCaret(Math.Min(before.Length + text.Length, Value.Value.Length), extendSelection: false);
    }

    internal void Press(Key key, bool withShift, bool withControl)
    {
        switch (key)
        {
            case Key.Left:
                MoveCaret(withShift || !HasSelection ? GetPreviousIndex(CaretIndex) : Selection.Start, withShift);
                break;
            case Key.Right:
                MoveCaret(withShift || !HasSelection ? GetNextIndex(CaretIndex) : Selection.End, withShift);
                break;
            case Key.Home:
                MoveCaret(0, withShift);
                break;
            case Key.End:
                MoveCaret(Value.Value.Length, withShift);
                break;
            case Key.Backspace:
                Erase(GetPreviousIndex(CaretIndex));
                break;
            case Key.Delete:
                Erase(GetNextIndex(CaretIndex));
                break;
            case Key.Enter:
                Stage.Keyboard.FocusedField = null;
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

    bool HasSelection => CaretIndex != selectionAnchor;

    void MoveCaret(int index, bool extendSelection)
    {
        CaretIndex = index;
        if (!extendSelection)
            selectionAnchor = index;
    }

    /// <summary>Deletes the selection or, if there is none, the text between the caret and an index.</summary>
    void Erase(int to)
    {
        if (!HasSelection)
            MoveCaret(to, extendSelection: true);
        Type("");
    }

    void Copy()
    {
        if (HasSelection)
            Stage.Clipboard.Text = Value.Value[Selection.Start..Selection.End];
    }

    int GetNextIndex(int index) => index + StringInfo.GetNextTextElementLength(Value.Value.AsSpan(index));

    int GetPreviousIndex(int index)
    {
        var before = 0;
        for (var i = 0; i < index; i = GetNextIndex(i))
            before = i;
        return before;
    }
}
