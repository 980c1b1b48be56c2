namespace Morvesk;

/// <summary>The player's merit before and after a sale.</summary>
sealed class MeritChange
{
    public const int MaxMerit = 9999999;

    readonly Text nowText;
    readonly Text newText;

    public MeritChange(Node parent)
    {
        var row = parent.Row(14);
        nowText = row.Counter("ingot", 190);
        row.Icon("next", 40);
        newText = row.Counter("ingot", 190);
    }

    public void Show(int now, int next) => (nowText.Value, newText.Value) = (ShopTextController.EpText(now), ShopTextController.EpText(next));
}
