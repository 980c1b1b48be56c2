using staticdata;

namespace Morvesk;

/// <summary>A heading with its pages.</summary>
sealed class HelpItemSection : HelpItem
{
    readonly List<HelpItemPage> pages = [];

    public HelpItemSection(Node list, int index, string title, IEnumerable<Help> pages)
        : base(list, $"Button_L_{index}", title, "row-dark", Ground.Kind.Lacquer, height: 76, fontSize: 27)
    {
        foreach (var page in pages)
            this.pages.Add(new(Content, $"Button_M_{index:00000}_{this.pages.Count:00000}", page));
    }

    /// <summary>Collapses all pages when the section is expanded again.</summary>
    protected override void OnToggled()
    {
        foreach (var page in pages)
            page.IsOpen = false;
    }
}
