namespace Morvesk;

/// <summary>A button that leads to a menu of the help: "Button_Menu_3".</summary>
public sealed class HelpItemMenu(Node list, int menu, string text, Action open)
    : Component(list.DarkButton($"Button_Menu_{menu}", text, "", open, width: 480).Node);
