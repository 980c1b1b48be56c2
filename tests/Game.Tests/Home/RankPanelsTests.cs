using System.Numerics;

namespace Morvesk.Tests;

public sealed class RankPanelsTests : IDisposable
{
    const int Captain = 4, Master = 16;

    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    public static TheoryData<pc, string> Players => new()
    {
        { new() { rank = Captain, rank_point = 320 }, "80 to the next rank" },
        { new() { rank = Captain, rank_point = 320, ranking = 7 }, "Place|7|80 to the next rank" },
        { new() { rank = Captain, ranking = 7, rank_promotion = new() { clear_num = 3, condition_num = 2, battle_num = 1, won_num = 1, status = [1] } }, "Battle 1|Battle 2|Battle 3|Win 2 of 3 battles" },
        { new() { rank = Captain, rank_promotion = new() }, "100 to the next rank" },
        { new() { rank = Master, master_ranking = 12, master_rank_diff = 123456789, rank_promotion = new() { clear_num = 3 } }, "Master place|12|To the next|99,999,999" },
        { new() { rank = Master, master_ranking_over = 1 }, "Master place|Not on the board" },
        { new() { rank = 999 }, "" },
    };

    [Theory, MemberData(nameof(Players))]
    public void Everyone_sees_the_panel_that_fits(pc player, string text)
    {
        new RankPanels(new("Panels", test.Root) { Size = new Vector2(300, 88) }).Show(player);
        Assert.Equal(text, string.Join('|', test.Texts));
    }

    [Fact]
    public void The_longest_series_stays_on_its_panel()
    {
        var panel = new Node("Panels", test.Root) { Size = new Vector2(264, 90) };
        new RankPanels(panel).Show(new() { rank = Captain, rank_promotion = new() { clear_num = 5, condition_num = 3 } });
        test.RunFrames(2);
        var marks = panel.DescendantsAndSelf().Where(node => node is { Name: "Battle", ActiveInTree: true }).ToList();
        Assert.Equal(5, marks.Count);
        Assert.All(marks.SelectMany(mark => mark.DescendantsAndSelf()), part => Assert.InRange(part.Bounds.Left, panel.Bounds.Left, panel.Bounds.Right - part.Bounds.Width));
    }

    [Fact]
    public void Marks_show_how_each_battle_of_a_series_ended()
    {
        var row = new Node("Row", test.Root);
        var panel = new PartsHomeRanking(row) { partsrankup = [.. Enumerable.Range(0, 7).Select(_ => new PartsRankUp(row))] };
        panel.UpdateStatus(total: 5, num: 2, status: [1, 0]);
        Assert.Equal(["Won", "Lost", "Next", "", "", "hidden", "hidden"], panel.partsrankup.Select(GetSignName));

        static string GetSignName(PartsRankUp mark) => !mark.IsActive ? "hidden"
            : string.Concat(mark.Node.DescendantsAndSelf()
                .Where(node => node.ActiveInTree && node.Name is ("Won" or "Lost" or "Next")).Select(node => node.Name));
    }
}
