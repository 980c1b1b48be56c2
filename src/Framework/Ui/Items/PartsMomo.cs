namespace Morvesk;

/// <summary>A row with the merit of one month, and the date on which it expires.</summary>
public sealed class PartsMomo : GameComponent
{
    readonly Text titleText;
    readonly Text countText;
    readonly Text limitText;

    public PartsMomo(Node parent) : base(parent.Box(540, 96, "Momo"))
    {
        var row = Node.ListRow(540);
        titleText = row.Label().FitWidth(320).At(Anchor.Left, 6, 15);
        limitText = row.Note("", 320).Aligned(TextAlign.Left).At(Anchor.Left, 6, -20);
        countText = row.Label("", 30).FitWidth(150).At(Anchor.Right, -6);
    }

    /// <param name="limit">Epoch seconds.</param>
    public void SetText(int month, int num, long limit)
    {
        titleText.Value = GetHomeText("MOMO_CHECK_NAME", month);
        countText.Value = GetHomeText("MOMO_NUM", num.FormatAmount());
        limitText.Value = GetHomeText("MOMO_CHECK_LIMIT", TimeUtil.TimeFormat(TimeUtil.Unix2DateTime(limit)));
    }
}
