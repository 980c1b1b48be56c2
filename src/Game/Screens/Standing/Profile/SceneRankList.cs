namespace Morvesk;

/// <summary>All ranks, the highest first, with the points needed for each. Any tap closes it.</summary>
public sealed class SceneRankList : SceneBase
{
    readonly Node content;

    public SceneRankList(Node node) : base(node)
    {
        var window = Window("Ranks", 900);
        content = window.Content.Inset(-10, -6, -10, -16).Column(gap: 6);
        var cover = new Node("Button_Close", window.Node) { Size = new(4000, 4000) };
        _ = new HitArea(cover);
        cover.OnTap(Cancel);
        window.CloseButton(Cancel, "Button_Back");
    }

    protected override async Task BeforeInitializeScreen()
    {
        var ranks = RPCPc.GetRankList(-1);
        if (ranks.Length == 0)
            throw new Failure("ranklist:NULL");
        foreach (var tier in ranks.Select(static rank => rank.rank).Distinct())
            await new RankListItem(content).Initialize(tier);
    }
}
