namespace Morvesk;

// Buttons without an action, of which the screen hears by their names. They go as soon as the last screen is turned.
public static partial class Kit
{
    public static PushButton GoldButton(this Node parent, string name, string label, string icon = "", float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Gold, label, icon, null!, width);

    public static PushButton DarkButton(this Node parent, string name, string label, string icon = "", float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Dark, label, icon, null!, width);

    public static PushButton RedButton(this Node parent, string name, string label, string icon = "", float width = ButtonWidth) =>
        parent.Button(name, ButtonStyle.Red, label, icon, null!, width);

    public static PushButton FlatButton(this Node parent, string name, string label, string icon = "", float width = 150, float height = 76) =>
        parent.Button(name, ButtonStyle.Flat, label, icon, null!, width, height);

    public static PushButton RoundButton(
        this Node parent, string name, string icon, string caption = "", ButtonStyle style = ButtonStyle.Dark, float size = RoundSize) =>
        parent.RoundButton(name, icon, (Func<Task>)null!, caption, style, size);

    public static Toggle Tab(this Node parent, string name, string label, float width = 190, float letters = 24) =>
        parent.Tab(name, label, (Func<Task>)null!, width, letters);

    public static Toggle Choice(this Node parent, string name, string label, float width = 104) =>
        parent.Choice(name, label, (Func<Task>)null!, width);
}
