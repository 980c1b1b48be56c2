namespace Morvesk;

/// <summary>A button that opens a menu of the help, named like "Button_Menu_3".</summary>
public sealed class HelpItemMenu(Node list, int menu, string text, Action open)
    : Component(list.DarkButton($"Button_Menu_{menu}", text, "", open, width: 480).Node);
