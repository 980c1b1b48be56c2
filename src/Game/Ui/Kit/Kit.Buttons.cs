namespace Morvesk;

// Buttons. A screen hears of them by their names.
public static partial class Kit
{
    const float ButtonWidth = 280, ButtonHeight = 92, RoundSize = 84;

    /// <summary>The usual next step. Once a screen, at the lower right.</summary>
    public static PushButton GoldButton(this Node parent, string name, string label, string icon = "", float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Gold, label, icon, width);

    public static PushButton DarkButton(this Node parent, string name, string label, string icon = "", float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Dark, label, icon, width);

    /// <summary>For what cannot be undone.</summary>
    public static PushButton RedButton(this Node parent, string name, string label, string icon = "", float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Red, label, icon, width);

    /// <summary>A quiet one on parchment, as in the rows of a list.</summary>
    public static PushButton FlatButton(this Node parent, string name, string label, string icon = "", float width = 150, float height = 76) =>
        parent.Button(name, ButtonStyle.Flat, label, icon, width, height);

    /// <param name="caption">Words below it.</param>
    public static PushButton RoundButton(
        this Node parent, string name, string icon, string caption = "", ButtonStyle style = ButtonStyle.Dark, float size = RoundSize)
    {
        var button = new PushButton(parent.Place(size, size, name), "round", style, "", icon, size / 2);
        if (caption.Length > 0)
        {
            // It stands below the button, on whatever is there.
            var words = button.Node.Label(caption, 19);
            (words.Outline, words.Node.Position) = (new(Colours.Lacquer, 3), new(0, -size / 2 - 12));
        }
        return button;
    }

    static PushButton Button(
        this Node parent, string name, ButtonStyle style, string label, string icon, float width, float height = ButtonHeight) =>
        new(parent.Place(width, height, name), "button", style, label, icon, 36);
}
