using staticdata;

namespace Morvesk.Content.Texts.Guidance;

sealed record HelpMenu(string Name, params HelpSection[] Sections);

sealed record HelpSection(string Title, params HelpPage[] Pages);

/// <param name="Picture">Any picture of the kit.</param>
sealed record HelpPage(string Title, string Text, string Picture = "");

/// <summary>The help as the player turns its pages: menus, their sections, and the pages in them.</summary>
static class HelpBook
{
    public static Help[] Create(SoldierType[] soldiers)
    {
        HelpMenu[] menus = [BattleHelp.Menu, TroopHelp.CreateMenu(soldiers), CardHelp.Menu, SoloHelp.Menu, VersusHelp.Menu, ShopHelp.Menu];
        return menus.SelectMany((menu, index) => CreateRows(menu, index + 1)).AssignNumbers((row, id) => row.ID = id);
    }

    /// <summary>Menu and type link a section to its pages.</summary>
    static IEnumerable<Help> CreateRows(HelpMenu menu, int number) =>
    [
        new() { menu = number, menutext = menu.Name, menutext_eng = menu.Name },
        .. menu.Sections.SelectMany((section, type) => section.Pages
            .Select(page => new Help
            {
                menu = number, type = type, name = page.Title, name_eng = page.Title, helptext = page.Text, helptext_eng = page.Text, gra_id = page.Picture,
            })
            .Prepend(new() { menu = number, type = type, title = section.Title, title_eng = section.Title })),
    ];
}
