namespace Morvesk;

/// <summary>A button that leads to a page of a book: "Button_Menu_3".</summary>
public sealed class HelpItemMenu(Node list, int menu, string text) : Component(list.DarkButton($"Button_Menu_{menu}", text, width: 480).Node)
{
    public int Menu => menu;
}
