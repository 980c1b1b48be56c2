namespace Morvesk;

/// <summary>One of the two players in the battle menu, with emblem, title and rank.</summary>
sealed class MenuPlayer : GameComponent
{
    readonly Image emblem, title, rank;
    readonly Text name, rankText;

    public MenuPlayer(Node parent) : base(parent)
    {
        emblem = parent.Picture(70, 70).At(Anchor.TopLeft);
        var lines = parent.Column(gap: 0).At(Anchor.TopLeft, 78, 0);
        lines.Get<Column>()!.Align = new(0, 0.5f);
        name = lines.Label("", 24).AsPlainText().FitWidth(172);
        name.Node.Pivot = new(0, 0.5f);
        title = parent.Picture(250, 46).At(Anchor.BottomLeft);
        var standing = lines.Row(4);
        rank = standing.Picture(38, 38);
        rankText = standing.Label("", 20).FitWidth(116);
    }

    public void Show(PlayerParams side)
    {
        var (player, settings) = (side.Player, Stage.BattleSettings);
        var isComputer = player.ai is not null;
        name.Value = player.Name;
        if (player.Emblem is { } sign)
            emblem.Show(sign.AssetBundle(), sign.Asset());
        else
            ShowLeader(side);

        title.Node.Active = player.UserTitle is not null && !isComputer;
        if (title.Node.Active)
            title.Show(player.UserTitle!.AssetBundle(), player.UserTitle!.Asset());

        rank.Node.Active = player.RankTable is not null && !Stage.Get<GameManager>().game.IsTutorial;
        if (rank.Node.Active)
            rank.Show(player.RankTable!.AssetBundle(), player.RankTable!.Asset());
        rankText.Node.Active = settings.battle_type is not (BattleKind.STORY or BattleKind.PUZZLE) && rank.Node.Active;
        rankText.Value = GetGameText("RESULT_NOWPOINT", player.RankPoint.FormatAmount());
    }

    /// <summary>Shows the leader's face for players without an emblem.</summary>
    void ShowLeader(PlayerParams side)
    {
        var card = side.GetLeader()!.GetCardData();
        emblem.Show(card.AssetBundleThumb(), card.AssetFace(side == Stage.Get<GameManager>().GetMyParams()));
    }
}
