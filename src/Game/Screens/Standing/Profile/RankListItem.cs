namespace Morvesk;

/// <summary>A tier with its icon and its ranks.</summary>
sealed class RankListItem(Node parent) : GameComponent(parent.Box(530, 0, "Tier"))
{
    const float LineHeight = 36, Padding = 10;

    /// <summary>Completes when the icon is loaded.</summary>
    public async Task Initialize(int tier)
    {
        var ranks = RPCPc.GetRankList(tier);
        var height = Math.Max(2, ranks.Length) * LineHeight + 2 * Padding;
        Node.Size = Node.Size with { Y = height };
        var row = Node.Panel("row", Ground.Kind.Parchment);
        var icon = row.Picture(92, 92).At(Anchor.Left, 18, 1);
        var lines = row.Box(390, ranks.Length * LineHeight).At(Anchor.Right, -18, 1);
        foreach (var rank in ranks)
        {
            var line = lines.Top(LineHeight, gap: 0);
            line.Label(rank.name, 24).At(Anchor.Left);
            line.Label($"：{rank.point_min} ～ {(rank.master == 1 ? "" : $"{rank.point_max - 1}")}", 23).At(Anchor.Left, 196);
        }
        await icon.SetRankIconAsync(ranks[0].ID);
    }
}
