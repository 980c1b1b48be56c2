namespace Morvesk;

/// <summary>The player's merit before and after a sale.</summary>
sealed class MeritChange
{
    /// <summary>The most anyone can have.</summary>
    public const int Most = 9999999;

    readonly Text nowText;
    readonly Text newText;

    public MeritChange(Node place)
    {
        var row = place.Row(14);
        nowText = row.Counter("ingot", 190);
        row.Icon("next", 40);
        newText = row.Counter("ingot", 190);
    }

    public void Show(int now, int next) => (nowText.Value, newText.Value) = (ShopTextController.EpText(now), ShopTextController.EpText(next));
}
