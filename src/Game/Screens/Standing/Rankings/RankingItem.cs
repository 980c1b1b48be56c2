namespace Morvesk;

/// <summary>A row of a ranking. A tap opens the player's details.</summary>
sealed class RankingItem : ScrollItemBase
{
    const float Step = 104;

    readonly Func<int, RankingDetail> rows;
    readonly RankingItemView itemView;
    int entry;

    /// <param name="show">Called with the player who was tapped.</param>
    public RankingItem(Node list, Func<int, RankingDetail> rows, Action<RankingDetail> show) : base(list.Place(RankingItemView.Width, Step, RankingDefine.RANKING_ITEM_NAME))
    {
        this.rows = rows;
        itemView = new(Node.Place(RankingItemView.Width, RankingItemView.Height, "View"));
        _ = new Zone(Node);
        _ = new Button(Node) { WhenPressed = new() { Scale = 0.98f } };
        Node.OnTap(() => show(rows(entry)));
    }

    public override Task AwakeItem(int num) => itemView.Show(rows(entry = num));
}
