namespace Morvesk.Gallery;

/// <summary>Three tabs with a page each, and toggles that stay lit.</summary>
static class TabSelectPage
{
    static readonly string[] Names = ["Generals", "Troops", "Treasures"];

    public static void Build(Node page)
    {
        var toggles = page.Bottom(80).Row();
        foreach (var name in Names)
            _ = new ToggleText(toggles, $"Toggle_{name}", name, () => { }) { isOn = name == Names[0] };

        var strip = page.Top(62, gap: 0).Row(0);
        var sheet = page.RemainingSpace().Parchment();
        TabSelect tabs = null!;
        tabs = new(strip, [.. Names.Select((name, index) => new TabSelect.TabSelectData(strip.Tab($"Tab_{name}", name, () => tabs.SelectView(index)), CreatePage(sheet, name)))]);
        tabs.SelectView(0);
    }

    static Node CreatePage(Node sheet, string name)
    {
        var place = sheet.Inset(0, 0, 0, 0, name);
        place.Heading(name);
        return place;
    }
}
