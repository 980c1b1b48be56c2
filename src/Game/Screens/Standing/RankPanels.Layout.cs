namespace Morvesk;

partial class RankPanels
{
    const int LongestSeries = 5;

    /// <param name="place">Must be dark, and at least 300 × 88.</param>
    public RankPanels(Node place) : base(place)
    {
        rankings = new()
        {
            [Variant.Unranked] = Unranked(Panel()),
            [Variant.Master] = Master(Panel()),
            [Variant.MasterOutOfRange] = MasterOutOfRange(Panel()),
            [Variant.Series] = Series(Panel()),
            [Variant.Ranked] = Ranked(Panel()),
        };

        Node Panel()
        {
            var panel = place.Inside(0, 0, 0, 0, "Ranking");
            panel.Hide();
            return panel;
        }
    }

    static PartsHomeRanking Unranked(Node panel)
    {
        var (gauge, next) = Climb(panel, panel.Size.X);
        return new(panel) { rankgauge = gauge, textnextrank = next };
    }

    PartsHomeRanking Ranked(Node panel)
    {
        const float room = 92;
        var number = Number(panel.Right(room), "SOUHA_RANK_LABEL");
        var (gauge, next) = Climb(panel.Rest(), panel.Size.X - room - Kit.Gap);
        return new(panel) { textnumber = number, rankgauge = gauge, textnextrank = next };
    }

    PartsHomeRanking Master(Node panel)
    {
        var column = panel.Left(panel.Size.X / 2, gap: 0);
        return new(panel) { textnumber = Number(column, "HASHA_RANK_LABEL"), textdiff = Captioned(panel.Rest(), "To the next") };
    }

    PartsHomeRanking MasterOutOfRange(Node panel)
    {
        panel.Label(Home("HASHA_RANK_LABEL"), 21).At(0, 16);
        panel.Label(Home("RANKING_EMPTY_MESSAGE_3"), 23).At(0, -16);
        return new(panel);
    }

    static PartsHomeRanking Series(Node panel)
    {
        var marks = panel.Row(gap: 0).At(Anchor.Bottom, 0, 4);
        return new(panel)
        {
            textrankup1 = panel.Label("", 20).At(Anchor.Top),
            partsrankup = [.. Enumerable.Range(0, LongestSeries).Select(_ => new PartsRankUp(marks))],
        };
    }

    static (RankGauge Gauge, Text Next) Climb(Node place, float width) =>
        (new(place.Gauge(width: width).At(0, 16)), place.Label("", 19).Within(width).At(0, -16));

    Text Number(Node place, string label) => Captioned(place, Home(label));

    static Text Captioned(Node place, string caption)
    {
        place.Label(caption, 18).At(0, 22);
        return place.Label("", 32).Within(place.Size.X).At(0, -10);
    }
}
