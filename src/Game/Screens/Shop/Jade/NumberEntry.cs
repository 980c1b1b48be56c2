using System.Globalization;

namespace Morvesk;

/// <summary>A field for a number. If the player leaves it with an invalid one, it returns to the last valid one.</summary>
sealed class NumberEntry : GameComponent
{
    readonly TextField input;
    readonly Text fixedText;
    readonly Func<int, bool> isValid;
    string lastValidText = "";
    bool hadFocus;

    public NumberEntry(Node row, string name, int digits, float width, Func<int, bool> isValid) : base(row.Box(width, 68, name))
    {
        this.isValid = isValid;
        input = Node.Input(limit: digits, width: width);
        input.Accepts = char.IsAsciiDigit;
        fixedText = Node.Label("", 38);
        fixedText.Tint = Color.Hex(0xFF8C00);
        fixedText.Node.Hide();
    }

    public string Text
    {
        get
        {
            UpdateFocus(); // a quick tap on a button arrives in the frame in which the field loses focus
            return lastValidText;
        }
        set => input.Value.Value = lastValidText = value;
    }

    /// <summary>Whether the current press, or the one just ending, has restored the last valid number.</summary>
    public bool WasCorrected
    {
        get
        {
            UpdateFocus();
            return field;
        }
        private set;
    }

    public void MakeReadOnly()
    {
        fixedText.Value = Text;
        input.Node.Hide();
        fixedText.Node.Show();
    }

    protected override void OnUpdate()
    {
        UpdateFocus();
        WasCorrected &= Stage.Pointer.IsDown;
    }

    void UpdateFocus()
    {
        if (hadFocus == input.HasFocus)
            return;
        hadFocus = input.HasFocus;
        if (hadFocus)
            (input.Placeholder.Value, input.Value.Value) = (lastValidText, ""); // makes room for a new number
        else
            Validate();
    }

    void Validate()
    {
        var text = input.Value.Value;
        if (int.TryParse(text, CultureInfo.InvariantCulture, out var number) && isValid(number))
            lastValidText = text;
        else if (text.Length > 0)
        {
            SoundManager.PlaySE(SE.Cancel);
            WasCorrected = true;
        }
        Text = lastValidText;
    }
}
