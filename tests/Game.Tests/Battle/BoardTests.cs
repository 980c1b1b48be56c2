using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>Where the cells lie, how the player looks at them, and what their lights say.</summary>
public sealed class BoardTests
{
    [Theory]
    [InlineData("first", 5, "Field_3_1", 2, 3)]
    [InlineData("second", 5, "Field_3_1", -2, -3.1f)]
    [InlineData("first", 4, "Field_0_4", -4, -4)]
    [InlineData("second", 4, "Field_0_0", 4, -4)]
    public void Every_side_sees_its_own_edge_nearest(string player, int board, string cell, float x, float z)
    {
        using var battle = Open(player, board);
        var position = battle.Test.Find(cell).WorldPosition;
        Assert.True(Vector3.Distance(position, new(x, 0, z)) < 0.001f, $"{cell} lies at {position}");
    }

    [Fact]
    public void Every_field_has_its_weather_passing_over_it() => Assert.All(Content.Data.GameData.Build().sd_Stage, field =>
        Assert.True(WeatherEffects.Create(field.weather) is not [], $"{field.name}: WeatherEffects knows nothing of the weather {field.weather}."));

    [Fact]
    public void Two_quick_taps_on_the_sky_change_the_view_and_every_cell_can_still_be_tapped()
    {
        using var battle = Open("first", board: 5);
        var test = battle.Test;
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CanMarkCards, 30);
        test.RunSeconds(2);
        test.Tap("Button_InitializeDrawAccept");
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CheckFinish(), 60);
        test.RunSeconds(5);
        var eye = test.Find("Eye");
        float[] turns = [69.8f, 58, 45, 38, 77];

        foreach (var turn in turns)
        {
            TapTwice(GetNodeName(new Position(2, 3)));
            TapTwice("Button_Bg", right: -250, up: 290);
            test.RunSeconds(1);
            Assert.Equal(turn, eye.Rotation.X, 0.01f);
            foreach (var cell in battle.Game.data.board.boardData)
            {
                test.Press(GetNodeName(cell.pos));
                Assert.Equal(GetNodeName(cell.pos), test.Stage.Pointer.TouchedNode?.GetInParents<BoardCell>()?.Node.Name);
                test.Release();
            }
        }

        void TapTwice(string element, float right = 0, float up = 0)
        {
            test.RunSeconds(0.5);
            var point = test.Stage.Window.ToPixels(test.Find(element).Bounds.Center + new Vector2(right, up));
            for (var tap = 0; tap < 2; tap++)
            {
                test.Send(Input.Press(point));
                test.Send(Input.Release(point));
            }
        }
    }

    [Fact]
    public void The_view_chosen_last_wins()
    {
        using var battle = Open("first", board: 5);
        var camera = battle.Stage.Get<CameraUtil>();
        for (var view = 0; view < 5; view++)
            camera.ChangeView();
        battle.Test.RunSeconds(0.25);
        camera.ChangeView();
        battle.Test.RunSeconds(1);
        Assert.Equal(69.8f, battle.Test.Find("Eye").Rotation.X, 0.01f);
    }

    [Fact]
    public void The_front_line_lights_up_row_by_row()
    {
        using var battle = Open("first", board: 4);
        var (test, field) = (battle.Test, battle.Stage.Get<BattleField>());
        var tiles = field.GetTileBase;
        var line = test.Stage.Run(() => field.FrontTile(Actor.PLAYER, 2));
        test.RunSeconds(0.4);
        Assert.False(tiles.IsHighlighted(new(2, 4), TileLayerLevel.Field));
        test.RunSeconds(0.1);
        Assert.True(tiles.IsHighlighted(new(2, 4), TileLayerLevel.Field));
        Assert.False(tiles.IsHighlighted(new(2, 3), TileLayerLevel.Field));
        test.RunSeconds(1.6);
        Assert.False(line.IsDone);
        test.RunSeconds(0.1);
        Assert.True(line.IsDone);
        test.RunSeconds(0.6);
        Assert.False(tiles.IsHighlighted(new(2, 3), TileLayerLevel.Field));
    }

    [Fact]
    public void A_taunted_unit_can_only_strike_back()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var (own, enemy) = (battle.Me.board.First(unit => unit.actCnt > 0), battle.Manager.GetEnemyParams().Player.board[0]);
        var free = own.EnableRange().Where(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Select(entry => entry.Pos).ToArray();
        enemy.SetPosition(free[0]);
        enemy.AddState(StateId.Chohatsu, 9, 9, 0);

        battle.Test.Tap(GetNodeName(own.pos));

        var field = battle.Stage.Get<BattleField>();
        Assert.Equal([free[0]], battle.Game.data.board.boardData.Select(cell => cell.pos).Where(field.CheckMove));
        foreach (var cell in free)
            Assert.Equal(cell != free[0], battle.Test.Find(GetNodeName(cell)).Find("Closed") is not null);
    }

    [Theory]
    [InlineData("Chu Lancers", 1, "Break through!")]
    [InlineData("Chu Lancers", 4, null)]
    [InlineData("Chu Spearmen", 1, "Only riders break through")]
    [InlineData("Chu Spearmen", 4, null)]
    public void A_unit_that_can_reach_the_far_edge_shows_what_comes_of_it(string unit, int row, string? expected)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "{unit}" a{row + 1}
            enemy
              "Xiang Yu" e1
            """);
        battle.Test.Tap($"Field_0_{row}");
        Assert.Equal(expected, battle.Test.Texts.FirstOrDefault(text => text.Contains("reak through")));
    }

    [Theory]
    [InlineData("Chu Lancers", "rampage", "On a rampage: dies there")]
    [InlineData("Parthian Shots", "", "No card to draw: you lose")]
    [InlineData("Han Scouts", "", "No card to draw: you lose")]
    [InlineData("Han Scouts", "wound", "Break through!")]
    public void The_player_is_warned_when_breaking_through_could_only_do_harm(string unit, string state, string expected)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "{unit}" a2 {state}
            enemy
              "Xiang Yu" e1
            """);
        battle.Test.Tap("Field_0_1");
        Assert.Equal(expected, battle.Test.Texts.Single(text => text is "Break through!" or "On a rampage: dies there" or "No card to draw: you lose"));
        battle.Test.Tap("Field_0_0");
        Assert.True(battle.Test.Find("TapCursor/Words").Bounds.Top < battle.Test.Find("Field_0_0").Bounds.Top, "\"Tap again\" covers the warning beyond the edge.");
    }

    [Theory]
    [InlineData("Chu Lancers", 5, "", "Break through!")]
    [InlineData("Chu Spearmen", 5, "", "Only riders break through")]
    [InlineData("Chu Lancers", 5, "ambush", null)]
    [InlineData("Chu Spearmen", 6, "", null)] // just played there
    public void Breakthrough_signs_also_appear_for_opponents_but_not_from_ambush(string unit, int row, string state, string? expected)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
            enemy
              "Xiang Yu" e1
              "{unit}" a{row} {state}
            """);
        battle.Post(new OpTurnEnd(battle.Manager.GetMyParams().Player.uid));
        battle.Manager.game.AddTL(new(TL_Type.MOVE) { user = Actor.ENEMY, values = [new(battle.GetUnit(0, row - 1).qaUnit.Copy()) { move = new(0, 5) }] });
        battle.Stage.Get<BattleCommandManager>().Add(battle.Manager.game.GetResult());

        var texts = new List<string?>();
        while (texts.Count < 80)
        {
            battle.Test.RunSeconds(0.1);
            texts.Add(battle.Test.Texts.FirstOrDefault(text => text.Contains("reak through")));
        }
        Assert.Equal(expected, texts.Find(text => text is not null));
        Assert.Null(texts[^1]);
    }

    [Fact]
    public void A_unit_chosen_while_others_are_pushed_about_keeps_its_signs()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Chu Lancers" a2
              "Sun Bin" hand
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" d5
            """);
        battle.Post(new OpUseCard(battle.GetCard("Sun Bin").GetUID(), new(1, 5), null)); // he pulls the spears to their far edge
        battle.Test.RunSeconds(0.5);
        battle.Test.Tap("Field_0_1");
        battle.Test.RunSeconds(10);
        Assert.Contains("Break through!", battle.Test.Texts);
    }

    [Theory]
    [InlineData(6, 3, true)]
    [InlineData(6, 4, false)]
    [InlineData(5, 3, false)]
    public void On_large_fields_the_row_before_the_last_one_promises_a_point_and_gives_it(int rows, int row, bool isPaid)
    {
        using var battle = new ScenarioScreen($"""
            board 5x{rows}
            player
              "Liu Bang" c{rows}
              "Han Spearmen" a{row}
            enemy
              "Xiang Yu" e1
            """);
        var unit = battle.GetUnit(0, row - 1);
        battle.Test.Tap(GetNodeName(unit.GetCurrentPosition()));
        Assert.Equal(isPaid, battle.Test.Texts.Contains("Next turn +1"));

        battle.Post(new OpMove(unit.GetUID(), 0, row - 2));
        battle.Post(new OpTurnEnd(battle.Manager.GetMyParams().Player.uid));
        battle.Post(new OpTurnEnd(battle.Manager.GetEnemyParams().Player.uid));
        Assert.Equal(isPaid, battle.Manager.GetMyParams().Player.app.Contains((byte)PointSlot.Bonus));
    }

    [Theory]
    [InlineData("a5", true)]
    [InlineData("a4", false)]
    public void A_rider_is_offered_no_shot_if_it_must_fight_another_unit_first(string other, bool canShoot)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "Border Riders" b4
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" a2
              "Chu Spearmen" {other}
            """);
        battle.Test.Tap("Field_1_3");
        Assert.Equal(canShoot, battle.Stage.Get<BattleField>().CheckMove(new(0, 1)));
    }

    [Fact]
    public void A_leader_sees_that_the_far_row_is_closed()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c2
            enemy
              "Xiang Yu" e4
              "Chu Spearmen" c1
            """);
        battle.Test.Tap("Field_2_1");
        Assert.Equal(["Field_0_0", "Field_1_0", "Field_3_0", "Field_4_0"], GetClosedCells());
        battle.Test.Tap("Field_4_5");
        Assert.Empty(GetClosedCells());

        IEnumerable<string> GetClosedCells() =>
            battle.Test.Root.DescendantsAndSelf().Where(node => node is { Name: "mark-closed", ActiveInTree: true }).Select(node => node.Parent!.Name);
    }

    static InteractiveBattle Open(string player, int board)
    {
        var start = PracticeBattles.Create(1);
        (start.uid, start.boardId) = (player, board);
        return new(start);
    }
}
