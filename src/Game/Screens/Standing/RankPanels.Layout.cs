namespace Morvesk;

partial class RankPanels
{
    const int MaxSeriesLength = 5;

    /// <param name="parent">Must be dark, and at least 300 × 88.</param>
    public RankPanels(Node parent) : base(parent)
    {
        rankings = new()
        {
            [Variant.NotInRanking] = CreateNotInRanking(CreatePanel()),
            [Variant.Master] = CreateMaster(CreatePanel()),
            [Variant.MasterOutOfRange] = CreateMasterOutOfRange(CreatePanel()),
            [Variant.Series] = CreateSeries(CreatePanel()),
            [Variant.InRanking] = CreateInRanking(CreatePanel()),
        };

        Node CreatePanel()
        {
            var panel = parent.Inset(0, 0, 0, 0, "Ranking");
            panel.Hide();
            return panel;
        }
    }

    static PartsHomeRanking CreateNotInRanking(Node panel)
    {
        var (gauge, next) = AddGauge(panel, panel.Size.X);
        return new(panel) { rankgauge = gauge, textnextrank = next };
    }

    PartsHomeRanking CreateInRanking(Node panel)
    {
        const float numberWidth = 92;
        var number = AddNumber(panel.Right(numberWidth), "SOUHA_RANK_LABEL");
        var (gauge, next) = AddGauge(panel.RemainingSpace(), panel.Size.X - numberWidth - Kit.Gap);
        return new(panel) { textnumber = number, rankgauge = gauge, textnextrank = next };
    }

    PartsHomeRanking CreateMaster(Node panel)
    {
        var column = panel.Left(panel.Size.X / 2, gap: 0);
        return new(panel) { textnumber = AddNumber(column, "HASHA_RANK_LABEL"), textdiff = AddCaptionedText(panel.RemainingSpace(), "To the next") };
    }

    PartsHomeRanking CreateMasterOutOfRange(Node panel)
    {
        panel.Label(GetHomeText("HASHA_RANK_LABEL"), 21).At(0, 16);
        panel.Label(GetHomeText("RANKING_EMPTY_MESSAGE_3"), 23).At(0, -16);
        return new(panel);
    }

    static PartsHomeRanking CreateSeries(Node panel)
    {
        var marks = panel.Row(gap: 0).At(Anchor.Bottom, 0, 4);
        return new(panel)
        {
            textrankup1 = panel.Label("", 20).At(Anchor.Top),
            partsrankup = [.. Enumerable.Range(0, MaxSeriesLength).Select(_ => new PartsRankUp(marks))],
        };
    }

    static (RankGauge Gauge, Text Next) AddGauge(Node parent, float width) =>
        (new(parent.Gauge(width: width).At(0, 16)), parent.Label("", 19).FitWidth(width).At(0, -16));

    Text AddNumber(Node parent, string label) => AddCaptionedText(parent, GetHomeText(label));

    static Text AddCaptionedText(Node parent, string caption)
    {
        parent.Label(caption, 18).At(0, 22);
        return parent.Label("", 32).FitWidth(parent.Size.X).At(0, -10);
    }
}
