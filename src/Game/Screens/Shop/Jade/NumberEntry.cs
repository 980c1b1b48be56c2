using System.Globalization;

namespace Morvesk;

/// <summary>A field for a number. If the player leaves it with an invalid one, it returns to the last valid one.</summary>
sealed class NumberEntry : GameComponent
{
    readonly TextField input;
    readonly Text fixedText;
    readonly Func<int, bool> isPossible;
    string accepted = "";
    bool hadFocus;

    public NumberEntry(Node row, string name, int digits, float width, Func<int, bool> isPossible) : base(row.Place(width, 68, name))
    {
        this.isPossible = isPossible;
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
            Follow(); // a quick tap on a button arrives in the frame in which the field loses focus
            return accepted;
        }
        set => input.Value.Value = accepted = value;
    }

    /// <summary>Whether the current press, or the one just ending, has restored the last valid number.</summary>
    public bool IsCorrected
    {
        get
        {
            Follow();
            return field;
        }
        private set;
    }

    /// <summary>Makes it read-only.</summary>
    public void Fix()
    {
        fixedText.Value = Text;
        input.Node.Hide();
        fixedText.Node.Show();
    }

    protected override void OnUpdate()
    {
        Follow();
        IsCorrected &= Stage.Pointer.IsDown;
    }

    void Follow()
    {
        if (hadFocus == input.HasFocus)
            return;
        hadFocus = input.HasFocus;
        if (hadFocus)
            (input.Placeholder.Value, input.Value.Value) = (accepted, ""); // makes room for a new number
        else
            Check();
    }

    void Check()
    {
        var text = input.Value.Value;
        if (int.TryParse(text, CultureInfo.InvariantCulture, out var number) && isPossible(number))
            accepted = text;
        else if (text.Length > 0)
        {
            SoundManager.PlaySE(SE.Cancel);
            IsCorrected = true;
        }
        Text = accepted;
    }
}
