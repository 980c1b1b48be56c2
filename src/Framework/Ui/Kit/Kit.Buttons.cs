namespace Morvesk;

// Buttons. Each takes an action, plain or async, and a name by which tours, lessons and the Back key find it.
public static partial class Kit
{
    const float ButtonWidth = 280, ButtonHeight = 92, RoundSize = 84;

    /// <summary>For the usual next step. One per screen, at the lower right.</summary>
    /// <param name="icon">Empty for none.</param>
    public static PushButton GoldButton(this Node parent, string name, string label, string icon, Func<Task> onTap, float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Gold, label, icon, onTap, width);

    /// <inheritdoc cref="GoldButton(Node, string, string, string, Func{Task}, float)"/>
    public static PushButton GoldButton(this Node parent, string name, string label, string icon, Action onTap, float width = ButtonWidth) =>
        parent.GoldButton(name, label, icon, onTap.ToAsync(), width);

    public static PushButton DarkButton(
        this Node parent, string name, string label, string icon, Func<Task> onTap, float width = ButtonWidth, float height = ButtonHeight) =>
        parent.Button(name, ButtonStyle.Dark, label, icon, onTap, width, height);

    public static PushButton DarkButton(
        this Node parent, string name, string label, string icon, Action onTap, float width = ButtonWidth, float height = ButtonHeight) =>
        parent.DarkButton(name, label, icon, onTap.ToAsync(), width, height);

    /// <summary>For what cannot be undone.</summary>
    public static PushButton RedButton(this Node parent, string name, string label, string icon, Func<Task> onTap, float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Red, label, icon, onTap, width);

    /// <inheritdoc cref="RedButton(Node, string, string, string, Func{Task}, float)"/>
    public static PushButton RedButton(this Node parent, string name, string label, string icon, Action onTap, float width = ButtonWidth) =>
        parent.RedButton(name, label, icon, onTap.ToAsync(), width);

    /// <summary>An unobtrusive button on parchment, as in the rows of a list.</summary>
    public static PushButton FlatButton(
        this Node parent, string name, string label, string icon, Func<Task> onTap, float width = 150, float height = 76) =>
        parent.Button(name, ButtonStyle.Flat, label, icon, onTap, width, height);

    /// <inheritdoc cref="FlatButton(Node, string, string, string, Func{Task}, float, float)"/>
    public static PushButton FlatButton(
        this Node parent, string name, string label, string icon, Action onTap, float width = 150, float height = 76) =>
        parent.FlatButton(name, label, icon, onTap.ToAsync(), width, height);

    /// <param name="caption">Words below the button.</param>
    public static PushButton RoundButton(
        this Node parent, string name, string icon, Func<Task> onTap, string caption = "", ButtonStyle style = ButtonStyle.Dark, float size = RoundSize)
    {
        var button = new PushButton(parent.Box(size, size, name), "round", style, "", icon, size / 2, onTap);
        if (caption.Length > 0)
        {
            // Below the button the words may lie on any background, so they need an outline.
            var text = button.Node.Label(caption, 19);
            (text.Outline, text.Node.Position) = (new(Colours.Lacquer, 3), new(0, -size / 2 - 12));
            text.TakesInput = true; // players also tap the words
        }
        return button;
    }

    /// <inheritdoc cref="RoundButton(Node, string, string, Func{Task}, string, ButtonStyle, float)"/>
    public static PushButton RoundButton(
        this Node parent, string name, string icon, Action onTap, string caption = "", ButtonStyle style = ButtonStyle.Dark, float size = RoundSize) =>
        parent.RoundButton(name, icon, onTap.ToAsync(), caption, style, size);

    /// <summary>For elements other than buttons. One with only pictures and texts of the kit gets no taps without a <see cref="HitArea"/>.</summary>
    public static CustomButtonClickEvent OnTap(this Node element, Func<Task> onTap) => new(element) { OnTap = onTap };

    /// <inheritdoc cref="OnTap(Node, Func{Task})"/>
    public static CustomButtonClickEvent OnTap(this Node element, Action onTap) => element.OnTap(onTap.ToAsync());

    internal static Func<Task> ToAsync(this Action action) => () =>
    {
        action();
        return Task.CompletedTask;
    };

    static PushButton Button(
        this Node parent, string name, ButtonStyle style, string label, string icon, Func<Task> onTap, float width, float height = ButtonHeight) =>
        new(parent.Box(width, height, name), "button", style, label, icon, 36, onTap);
}
