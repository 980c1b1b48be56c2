using static Morvesk.FilterSettings;

namespace Morvesk;

/// <summary>The player chooses which cards a grid shows. Its argument is the grid's filter, which changes only on OK.</summary>
public sealed class SceneCardFilter : SceneBase
{
    const float Width = 524, Gap = 14, LineGap = 8, VerticalPadding = 228;

    static readonly Dictionary<int, string> Gems = new() { [1] = "common", [2] = "uncommon", [3] = "rare", [4] = "epic", [99] = "star" };

    /// <summary>The rows on each line. Short ones share a line.</summary>
    static readonly int[][] Lines = [[Cost], [SoldierTypes], [Rarity], [Army], [TreasureLevel], [Bookmark, SubLeaders], [Formations, Release]];

    /// <summary>Treasures are mixed across clans and types.</summary>
    static readonly int[][] MixingLines = [[Cost], [TreasureLevel], [Bookmark, Release]];

    readonly Window window;
    readonly Dictionary<int, FilterToggles> rows = [];
    FilterSettings? filterSettings;

    public SceneCardFilter(Node node) : base(node)
    {
        window = Window("Filter");
        window.CloseButton(Cancel);
        var footer = window.Content.Bottom(92).Row();
        footer.DarkButton("Button_Reset", "Reset", "retry", Reset, width: 220);
        footer.GoldButton("Button_Ok", "Show", "check", Accept);
    }

    protected override Task BeforeInitializeScreen()
    {
        filterSettings = Argument as FilterSettings;
        if (filterSettings is null)
            return Task.CompletedTask;
        var lines = filterSettings.CheckMixMode() ? MixingLines : Lines;
        var heights = Array.ConvertAll(lines, line => FilterToggles.GetHeight(filterSettings.GetFilter(line[0]), GetIconLookup(line[0]) is not null));
        window.Height = VerticalPadding + heights.Sum() + lines.Length * LineGap;
        foreach (var (line, height) in lines.Zip(heights))
        {
            var strip = window.Content.Top(height, LineGap);
            var width = (Width + Gap) / line.Length - Gap;
            for (var i = 0; i < line.Length; i++)
                rows[line[i]] = new FilterToggles(strip, filterSettings.GetFilter(line[i]), width, GetIconLookup(line[i]), isExclusive: line[i] is SubLeaders or TreasureLevel).At(Anchor.Left, i * (width + Gap));
        }
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        foreach (var (index, row) in rows)
            filterSettings!.SetFilter(index, row.GetToggleStatus());
        SceneManager.RemoveScene(SceneID);
    }

    void Reset()
    {
        SoundManager.PlaySE(SE.Cancel);
        foreach (var row in rows.Values)
            row.SetToggleAll();
    }

    Func<int, (string, string)>? GetIconLookup(int row) => row switch
    {
        SoldierTypes => static type => ("", $"icon-{SoldierSigns.GetIconName(type)}"),
        Rarity => static rarity => ("", Gems.TryGetValue(rarity, out var gem) ? $"icon-{gem}" : ""),
        Army => leader => Data.Card.GetCardData(leader) is { } card ? (card.AssetBundleThumb(), card.AssetThumb()) : ("", ""),
        _ => null,
    };
}
