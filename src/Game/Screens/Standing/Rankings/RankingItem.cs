namespace Morvesk;

/// <summary>A row of a ranking. A tap opens the player's details.</summary>
sealed class RankingItem : ScrollItemBase
{
    const float RowHeight = 104;

    readonly Func<int, RankingDetail> getRow;
    readonly RankingItemView itemView;
    int entry;

    /// <param name="show">Called with the player who was tapped.</param>
    public RankingItem(Node list, Func<int, RankingDetail> getRow, Action<RankingDetail> show) : base(list.Box(RankingItemView.Width, RowHeight, RankingDefine.RANKING_ITEM_NAME))
    {
        this.getRow = getRow;
        itemView = new(Node.Box(RankingItemView.Width, RankingItemView.Height, "View"));
        _ = new HitArea(Node);
        _ = new Button(Node) { PressedLook = new() { Scale = 0.98f } };
        Node.OnTap(() => show(getRow(entry)));
    }

    public override Task AwakeItem(int num) => itemView.Show(getRow(entry = num));
}
