using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using static Morvesk.Tests.TouchedBattle;

namespace Morvesk.Tests;

/// <summary>Every gesture means one operation at most, the one that the player sees coming.</summary>
public sealed class TouchTests
{
    [Fact]
    public void A_card_goes_where_it_is_dropped()
    {
        using var battle = TouchedBattle.OfCards();
        var card = battle.Me.hand.First(card => !card.IsSpell() && card.CheckUseCard() == UseCheck.Playable && !card.SelectAbilities().Any());
        var cell = battle.Me.PutSpaces()[^1];

        battle.Test.DragTo(NameOf(card), NameOf(cell));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal((card.uid, cell), (played.u, played.p));
    }

    [Fact]
    public void A_unit_goes_where_the_second_tap_on_the_same_cell_says()
    {
        using var battle = TouchedBattle.OfCards();
        var unit = battle.Me.board.First(unit => unit.actCnt > 0);
        var cells = unit.EnableRange().Where(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Select(entry => entry.Pos).ToArray();

        battle.Test.Tap(NameOf(unit.pos));
        battle.Test.Tap(NameOf(cells[0]));
        battle.Test.Tap(NameOf(cells[1]));
        Assert.Empty(battle.Sent());
        battle.Test.Tap(NameOf(cells[1]));

        var moved = Assert.IsType<OpMove>(Assert.Single(battle.Sent()));
        Assert.Equal((unit.uid, cells[1]), (moved.u, moved.p));
    }

    [Fact]
    public void A_tap_on_the_numbers_of_a_unit_means_the_unit_and_not_the_hat_in_front_of_them()
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" a6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" a1
              "Chu Lancers" c5
            """);
        var unit = battle.On(2, 3);
        TapAt(battle, unit.Look().Status.AttackPoint);
        Assert.Equal(unit, battle.Manager.selectedunitparam);
    }

    /// <summary>Also in a crowd, where hats reach over the stands behind them.</summary>
    [Theory]
    [InlineData(1, 4)]
    [InlineData(2, 5)]
    [InlineData(3, 6)]
    [InlineData(4, 6)]
    public void A_unit_can_be_dragged_by_its_face_or_its_numbers_and_put_back(int seed, int rows)
    {
        using var battle = new WrittenScreen(Crowd(new Random(seed), rows));
        foreach (var unit in battle.Manager.GetMyParams().unitparams.Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD))
        {
            var numbers = unit.Look().Status.Node.GetAll<Text>().Select(number => number.Node.Bounds.Center).ToArray();
            var sign = (numbers[0] + numbers[^1]) / 2;
            var cell = battle.Test.Find(NameOf(unit.GetCurrentPosition())).Bounds.Center;
            foreach (var place in (Vector2[])[.. numbers, sign, HeadOf(battle, unit), cell])
            {
                battle.Test.Do(Input.Press(battle.Stage.Window.ToPixels(place)));
                battle.Test.Move(new(0, 70), frames: 3);
                Assert.Equal(unit, battle.Stage.One<DraggingUnit>().GetUnitParams);
                battle.Test.Move(new(0, -70), frames: 3);
                battle.Test.Release();
            }
        }
        Assert.DoesNotContain(battle.Manager.game.GetAllOperations(), static operation => operation is OpMove);
    }

    [Theory]
    [InlineData(0.97f, 0)]
    [InlineData(-0.97f, 0)]
    [InlineData(0, -0.97f)]
    public void A_drag_may_begin_on_the_line_between_two_cells(float x, float z)
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" a6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" a1
            """);
        var (unit, cell) = (battle.On(2, 3), battle.Stage.One<BattleField>().GetBattleFiledPosition(new(2, 3)));
        var edge = battle.Stage.One<CameraUtil>().Get3DTo2DPoint(cell + new Vector3(x, 0, z));
        battle.Test.Do(Input.Press(battle.Stage.Window.ToPixels(edge)));
        battle.Test.Move(new(0, 60));
        Assert.Equal(unit, battle.Stage.One<DraggingUnit>().GetUnitParams);
    }

    [Fact]
    public void A_touch_on_another_unit_while_one_is_chosen_means_the_unit_and_not_the_lit_cell_behind_it()
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" a6
              "Han Spearmen" b4
              "Chu Spearmen" c5
            enemy
              "Xiang Yu" a1
            """);
        var (chosen, other) = (battle.On(1, 3), battle.On(2, 4));
        battle.Test.Tap("Field_1_3");
        Assert.Equal(chosen, battle.Manager.selectedunitparam);
        Assert.True(battle.Stage.One<BattleField>().CheckMove(new(2, 3)));
        TapAt(battle, HeadOf(battle, other, Riding));
        Assert.Equal(other, battle.Manager.selectedunitparam);
        Assert.DoesNotContain(battle.Manager.game.GetAllOperations(), static operation => operation is OpMove);
    }

    [Theory]
    [InlineData("Guan Yu", "b2", "b1")] // behind the enemy is the sky
    [InlineData("Guan Yu", "b4", "b3")] // behind the enemy is a cell that nobody wants
    [InlineData("Chu Lancers", "b2", "a2")] // in front is the notice that the far row can be broken through
    public void A_unit_dropped_on_the_head_of_an_enemy_strikes_it(string attacker, string from, string to)
    {
        using var battle = new WrittenScreen($"""
            player
              "Liu Bang" e6
              "{attacker}" {from}
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" {to}
            """);
        var target = battle.Card("Chu Spearmen");
        battle.Test.Press(NameOf(battle.Card(attacker).GetCurrentPosition()));
        battle.Test.Move(HeadOf(battle, target) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(target.GetCurrentPosition(), Assert.IsType<OpMove>(battle.Manager.game.GetAllOperations()[^1]).p);
    }

    [Fact]
    public void A_hat_does_not_betray_a_unit_in_ambush_behind_it()
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" e6
              "Chu Lancers" b3
              "Han Spearmen" c4
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" c3 ambush
            """);
        battle.Test.Press(NameOf(new Position(1, 2)));
        battle.Test.Move(HeadOf(battle, battle.Card("Han Spearmen"), Riding) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(new Position(2, 2), Assert.IsType<OpMove>(battle.Manager.game.GetAllOperations()[^1]).p);
    }

    [Fact]
    public void The_panel_of_a_unit_lets_a_finger_through_to_the_figure_of_a_target()
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" e6
              "Repeating Crossbows" c4
            enemy
              "Xiang Yu" d1
              "Chu Spearmen" c2
            """);
        battle.Test.Tap("Field_2_3");
        battle.Test.Seconds(0.5);
        var head = HeadOf(battle, battle.On(2, 1));
        battle.Test.Find("UnitStatus").Position = head;
        TapAt(battle, head);
        Assert.True(battle.Stage.One<DraggingUnit>().CheckTapPoint(new(2, 1)));
    }

    [Fact]
    public void The_marks_on_a_units_targets_go_out_with_its_lights_when_the_turn_ends()
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" c6
              "Yunmeng Hunters" b4
            enemy
              "Xiang Yu" d1
              "Chu Spearmen" b2
            """);
        var mark = battle.On(1, 1).Look().Status.Node.AndBelow().Single(node => node.Name == "HitMark");
        battle.Test.Tap(NameOf(new Position(1, 3)));
        Assert.True(mark.Active);
        battle.Post(new OpTurnEnd(battle.Manager.GetMyParams().Player.uid));
        battle.Test.Seconds(1);
        Assert.False(mark.Active);
    }

    [Theory]
    [InlineData("Xiang Yu", false)]
    [InlineData("Repeating Crossbows", true)]
    public void A_close_up_clears_the_lights_of_an_inspected_unit_but_not_of_a_chosen_one(string tapped, bool isChosen)
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" b4
              "Repeating Crossbows" d5
            enemy
              "Xiang Yu" d2
              "Chu Spearmen" b3
            """, stage => stage.LocalStore.SetSetting(new() { battle = 1 }));
        var (unit, lights) = (battle.Card(tapped), battle.Stage.One<BattleField>().GetTileBase);
        battle.Post(new OpMove(battle.Card("Han Spearmen").GetUID(), 1, 2));
        battle.Test.Tap(NameOf(unit.GetCurrentPosition()));
        Assert.True(IsLit());
        battle.Test.Until(() => battle.Stage.One<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand(), 30);
        Assert.Equal((isChosen, isChosen), (IsLit(), battle.Manager.selectedunitparam == unit));

        bool IsLit() => lights.IsLit(unit.GetCurrentPosition(), TileLayerLevel.SelectUnit);
    }

    [Fact]
    public void A_trembling_finger_taps_all_the_same()
    {
        using var battle = TouchedBattle.OfCards();
        var unit = battle.Me.board.First(unit => unit.actCnt > 0);
        var cell = NameOf(unit.EnableRange().First(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Pos);
        foreach (var tapped in new[] { NameOf(unit.pos), cell, cell })
        {
            battle.Test.Press(tapped);
            battle.Test.Move(new(16, 0), frames: 2);
            battle.Test.Release();
        }
        Assert.IsType<OpMove>(Assert.Single(battle.Sent()));
    }

    [Fact]
    public void A_mounted_archer_dropped_on_an_enemy_rides_to_where_it_can_shoot()
    {
        var start = PracticeBattles.Start(1, "Border Riders");
        start.decks[0].unit = [new() { buid = start.decks[0].deck[5].buid, pos_x = 0, pos_y = 3 }];
        start.decks[1].unit = [new() { buid = start.decks[1].deck[5].buid, pos_x = 0, pos_y = 0 }];
        using var battle = TouchedBattle.From(start);
        var archer = battle.Me.board.Single(unit => unit.pos == new Position(0, 3));
        var shot = archer.EnableRange().First(entry => entry.Pos == new Position(0, 0) && entry.status == RANGE_STATUS.ENABLE);
        Assert.Equal(RANGE_TYPE.MOVE_INDIRECT_ATTACK, shot.type);

        battle.Test.DragTo(NameOf(archer.pos), NameOf(shot.Pos));

        var fired = Assert.IsType<OpIndirectAttack>(Assert.Single(battle.Sent()));
        Assert.Equal((archer.uid, shot.MovePos), (fired.u, fired.p));
    }

    [Fact]
    public void Nothing_happens_on_a_cell_that_a_friend_holds()
    {
        using var battle = TouchedBattle.OfCards();
        battle.Test.DragTo(NameOf(battle.Me.board[0].pos), NameOf(battle.Me.board[1].pos));
        Assert.Empty(battle.Sent());
    }

    [Theory]
    [InlineData("Field_0_1", "Field_0_0", "Leaders stay off this row")]
    [InlineData("Field_0_1", "Field_2_3", "Out of reach")]
    [InlineData("Field_1_2", "Field_0_1", "That place is taken")]
    [InlineData("Field_1_2", "Field_4_0", "Out of reach")]
    [InlineData("Field_3_4", "Field_3_2", "The way is blocked")]
    [InlineData("Field_1_2", "Field_1_2", "")]
    [InlineData("Field_1_2", "Field_1_1", "")] // there it goes
    public void A_unit_that_cannot_go_where_it_is_dropped_says_why(string from, string to, string reason)
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" a2
              "Han Spearmen" b3
              "Chu Lancers" d5
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" d4
            """);
        battle.Test.DragTo(from, to);
        battle.Test.Seconds(0.5);
        Assert.Equal(reason, battle.Stage.Root.GetAll<RefusalNote>().Single().Node.GetAll<Text>().Single().Value);
    }

    [Fact]
    public void A_tap_on_what_lies_on_the_board_says_what_it_does()
    {
        using var battle = new WrittenScreen("""
            player
              "Liu Bang" a6
            enemy
              "Xiang Yu" e1
            ground
              4 b3
            """);
        battle.Test.Tap("Field_1_2");
        battle.Test.Seconds(0.5);
        Assert.Contains(battle.Test.Texts, static text => text.StartsWith("Marsh: Whoever starts a turn in it"));
    }

    [Theory]
    [InlineData(0.5, true)]
    [InlineData(3, false)]
    public void A_tap_that_comes_a_moment_too_early_still_counts(double seconds, bool counts)
    {
        using var battle = TouchedBattle.OfCards();
        battle.Stage.One<GameLock>().SetMask();
        battle.Test.Tap("Button_Formation");
        battle.Test.Seconds(seconds);
        Assert.False(battle.Stage.One<FormationWindow>().IsWindowActive);

        battle.Stage.One<GameLock>().ReleaseMask();
        battle.Test.Seconds(0.5);
        Assert.Equal(counts, battle.Stage.One<FormationWindow>().IsWindowActive);
    }

    [Fact]
    public void Ending_the_turn_while_a_rider_returns_from_breaking_through_ends_it_once()
    {
        using var battle = BreakThrough();
        battle.Test.Until(() => battle.Test.Root.Find("GameLock")!.Active);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.Tap("Button_TurnEnd");
        Assert.Equal(0, Ends());
        battle.Test.Seconds(3);
        Assert.Equal(1, Ends());

        int Ends() => battle.Manager.game.GetAllOperations().Count(operation => operation is OpTurnEnd end && end.pid == battle.Manager.GetMyParams().Player.uid);
    }

    [Fact]
    public void Nobody_ends_a_turn_before_seeing_it_begin()
    {
        using var battle = TouchedBattle.OfCards();
        var (pane, button) = (battle.Test.Root.Find("GameLock")!, battle.Test.Root.Find("Button_TurnEnd")!);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.Until(() => !button.Active);
        battle.Test.Until(() => button.Active, 120);
        battle.Test.Seconds(1);
        Assert.True(pane.Active);
        battle.Test.Tap("Button_TurnEnd");
        battle.WaitForTurn();
        Assert.Equal(battle.Game.data.myActor, battle.Game.data.turnPlayer);
        Assert.Equal(2, battle.Me.turn);
    }

    [Theory]
    [InlineData("Button_TargetAccept")]
    [InlineData("Button_C")]
    public void A_tap_made_too_early_does_not_hit_a_window_that_opens_meanwhile(string button)
    {
        using var battle = BreakThrough();
        Open();
        battle.Test.Seconds(0.5);
        var place = battle.Test.Find(button).Bounds.Center;
        battle.Test.Tap(button);
        battle.Test.Until(() => battle.Test.Root.Find("GameLock")!.Active);
        TapAt(battle, place);
        Open();
        battle.Test.Seconds(3);
        Assert.True(battle.Test.Find(button).ActiveInTree);

        void Open()
        {
            if (button == "Button_TargetAccept")
                battle.Stage.One<TargetUI>().OpenTargetUI([battle.Card("Han Spearmen")], 1, 0, SelectType.Card);
            else
                battle.Stage.Instance<DialogManager>().SetCommon("BATTLE_NOGAME");
        }
    }

    [Theory]
    [InlineData("Chu Lancers", false)]
    [InlineData("Chu Lancers", true)]
    [InlineData("Border Riders", false)] // they bring a new card, for which the others make room
    public void A_card_that_is_dragged_while_the_screen_is_locked_is_played_when_it_opens(string rider, bool isHeldUntilThen)
    {
        using var battle = BreakThrough(rider);
        var card = battle.Card("Guan Yu");
        var pane = battle.Test.Root.Find("GameLock")!;
        battle.Test.Until(() => pane.Active);
        battle.Test.Press(NameOf(card.qaUnit));
        battle.Test.Move(battle.Test.Find("Field_2_3").Bounds.Center - battle.Stage.Pointer.Point);
        if (isHeldUntilThen)
        {
            battle.Test.Until(() => !pane.Active);
            battle.Test.Seconds(0.2);
        }
        battle.Test.Release();
        battle.Test.Until(() => !pane.Active);
        battle.Test.Seconds(2);
        var played = Assert.Single(battle.Manager.game.GetAllOperations().OfType<OpUseCard>());
        Assert.Equal((card.GetUID(), new Position(2, 3)), (played.u, played.p));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // then the key opens the menu
    public void The_Back_key_takes_back_what_was_begun_while_the_screen_is_locked(bool isHeld)
    {
        using var battle = BreakThrough();
        var test = battle.Test;
        var pane = test.Root.Find("GameLock")!;
        test.Until(() => pane.Active);
        test.Press(NameOf(battle.Card("Guan Yu").qaUnit));
        test.Move(test.Find("Field_2_3").Bounds.Center - battle.Stage.Pointer.Point);
        if (!isHeld)
            test.Release();
        test.Back();
        test.Seconds(0.5);
        Assert.Equal(isHeld ? SceneName.SceneGame : SceneName.SceneGameMenu, test.Screen?.SceneID);
        if (isHeld)
            test.Release();
        else
            test.Back();
        Assert.True(pane.Active);
        test.Until(() => !pane.Active);
        test.Seconds(1);
        Assert.Empty(battle.Manager.game.GetAllOperations().OfType<OpUseCard>());
    }

    [Theory]
    [InlineData("c4", true)]
    [InlineData("b1", false)] // where no card may be put
    public void What_is_dropped_while_the_screen_is_locked_counts_when_it_opens(string cell, bool isPlayed)
    {
        using var battle = BreakThrough();
        var card = battle.Card("Han Spearmen");
        battle.Test.Press(NameOf(card.qaUnit));
        battle.Test.Move(battle.Test.Find(NameOf(new Position(cell[0] - 'a', cell[1] - '1'))).Bounds.Center - battle.Stage.Pointer.Point);
        var pane = battle.Test.Root.Find("GameLock")!;
        battle.Test.Until(() => pane.Active);
        battle.Test.Release();
        Assert.Equal(UNIT_STATUS.HAND, card.GetUnitStatus());
        battle.Test.Until(() => !pane.Active);
        battle.Test.Seconds(1);
        Assert.Equal(isPlayed ? 1 : 0, battle.Manager.game.GetAllOperations().Count(operation => operation is OpUseCard));
    }

    [Theory]
    [InlineData("Field_2_3", "Field_2_2", true)] // an enemy
    [InlineData("Field_2_3", "Field_2_2", false)]
    [InlineData("Han Swordsmen", "Field_1_4", true)]
    [InlineData("Han Swordsmen", "Field_1_4", false)]
    [InlineData("Retreat Banner", "Field_2_2", true)]
    public void The_Back_key_puts_back_what_is_held_over_a_target(string held, string target, bool isDragged)
    {
        using var battle = new WrittenScreen("""
            player points 9
              "Liu Bang" a6
              "Han Spearmen" c4
              "Han Swordsmen" hand
              "Retreat Banner" hand
            enemy
              "Xiang Yu" a1
              "Chu Spearmen" c3
            """);
        var test = battle.Test;
        var name = held.StartsWith("Field") ? held : NameOf(battle.Card(held).qaUnit);
        var operations = battle.Manager.game.GetAllOperations().Count;
        if (isDragged)
        {
            test.Press(name);
            test.Move(test.Find(target).Bounds.Center - battle.Stage.Pointer.Point);
            test.Seconds(0.5);
        }
        else
        {
            test.Tap(name);
            test.Tap(target);
        }

        test.Back();
        if (isDragged)
            test.Release();
        test.Seconds(1);

        Assert.Equal(operations, battle.Manager.game.GetAllOperations().Count);
        Assert.Equal(SceneName.SceneGame, test.Screen?.SceneID);
        Assert.Null(battle.Manager.selectedunitparam);
        Assert.False(battle.Stage.One<BattleField>().HasTargets);
        Assert.False(battle.Stage.One<TargetUI>().TapActive);
        Assert.False(battle.Stage.One<CanvasForecastUI>().IsAsking);

        test.DragTo(name, target);
        Assert.Equal(operations + 1, battle.Manager.game.GetAllOperations().Count);
    }

    [Fact]
    public void A_card_tapped_too_early_is_raised_when_the_turn_begins()
    {
        using var battle = TouchedBattle.OfCards();
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.Seconds(4); // then the opponent plays a card
        var card = battle.Me.hand.Where(card => !card.IsSpell()).MinBy(card => card.cost)!;
        battle.Test.Tap(NameOf(card));
        battle.WaitForTurn();
        Assert.True(battle.Stage.One<BattleField>().HasTargets);
        Assert.True(battle.Test.Find(NameOf(card) + "/Face").Scale.X > 1.1f);
    }

    [Fact]
    public void A_treasure_can_also_be_played_by_taps()
    {
        using var battle = TouchedBattle.OfCards("Retreat Banner");
        var card = battle.WaitFor("Retreat Banner");
        var target = battle.Game.data.otherPlayer.board.First(unit => !unit.Hukuhei() && unit.role != UNIT_ROLE.LEADER);

        battle.Test.Tap(NameOf(card));
        battle.Test.Seconds(1);
        battle.Test.Tap("Card_Departure");
        battle.Test.Tap(NameOf(target.pos));

        Assert.Equal([(short)target.uid], Assert.IsType<OpUseCard>(Assert.Single(battle.Sent())).tgs!.us);
    }

    [Fact]
    public void A_target_can_be_tapped_where_somebody_else_stands_in_front_of_it()
    {
        using var battle = new WrittenScreen("""
            player points 9
              "Liu Bang" c5
              "Retreat Banner" hand
            enemy
              "Xiang Yu" a1
              "Chu Spearmen" c4
            """);
        battle.Test.Tap(NameOf(battle.Card("Retreat Banner").qaUnit));
        battle.Test.Tap("Card_Departure");
        var cell = battle.Test.Find(NameOf(new Position(2, 3))).Bounds;
        battle.Test.Do(Input.Press(battle.Stage.Window.ToPixels(cell.Center - new Vector2(0, cell.Height / 4))));
        battle.Test.Release();
        Assert.IsType<OpUseCard>(battle.Manager.game.GetAllOperations()[^1]);
    }

    [Fact]
    public void A_treasure_is_meant_for_the_unit_on_which_it_is_dropped()
    {
        using var battle = TouchedBattle.OfCards("Retreat Banner");
        var card = battle.WaitFor("Retreat Banner");
        var target = battle.Game.data.otherPlayer.board.First(unit => !unit.Hukuhei() && unit.role != UNIT_ROLE.LEADER);

        battle.Test.DragTo(NameOf(card), NameOf(target.pos));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal((card.uid, Position.Default), (played.u, played.p));
        Assert.Equal([(short)target.uid], played.tgs!.us);
    }

    [Fact]
    public void A_treasure_held_over_the_board_fades_in_the_hand()
    {
        using var battle = TouchedBattle.OfCards("Retreat Banner");
        var card = NameOf(battle.WaitFor("Retreat Banner"));
        battle.Test.Press(card);
        while (!battle.Stage.One<TargetUI>().TapActive)
            battle.Test.Move(new(0, 40), frames: 1);
        battle.Test.Seconds(1);
        Assert.True(battle.Test.Find(card + "/Face").Get<Group>()!.Opacity < 0.5f);
    }

    [Theory]
    [InlineData("c3", false)]
    [InlineData("e3", true)]
    public void Something_is_left_to_do_while_somebody_can_still_strike(string enemy, bool isDone)
    {
        using var battle = new WrittenScreen($"""
            player
              "Liu Bang" a6 tired
              "Han Spearmen" c4 tired
            enemy
              "Xiang Yu" a1
              "Chu Spearmen" {enemy}
            """);
        battle.On(2, 3).qaUnit.atkCnt = 1;
        Assert.Equal(isDone, battle.Manager.CheckTurnAction());
    }

    [Fact]
    public void If_there_are_fewer_targets_than_a_card_allows_all_of_them_must_be_chosen()
    {
        using var battle = TouchedBattle.OfCards("Mozi", "Qin Conscripts");
        battle.Test.DragTo(NameOf(battle.WaitFor("Qin Conscripts")), NameOf(battle.Me.PutSpaces()[^1]));
        var card = battle.WaitFor("Mozi");
        var offered = card.SelectAbilities().Single().Targets();
        Assert.Equal(2, offered.Length);
        battle.Sent();

        battle.Test.DragTo(NameOf(card), NameOf(battle.Me.PutSpaces()[^1]));
        battle.Test.Tap(NameOf(offered[0].pos));
        Assert.Empty(battle.Sent());
        battle.Test.Tap(NameOf(offered[1].pos));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal(offered.Select(unit => (short)unit.uid), played.tgs!.us);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_beside_the_targets_or_the_Back_key_leaves_the_card_in_the_hand(bool byKey)
    {
        using var battle = TouchedBattle.OfCards("Retreat Banner");
        var card = battle.WaitFor("Retreat Banner");

        battle.Test.DragTo(NameOf(card), NameOf(battle.Me.PutSpaces()[^1]));
        Assert.True(battle.Stage.One<TargetUI>().TapActive);
        if (byKey)
            battle.Test.Back();
        else
            battle.Test.Tap("TargetUI_Mask");

        Assert.Equal(SceneName.SceneGame, battle.Test.Screen?.SceneID);
        Assert.False(battle.Stage.One<TargetUI>().TapActive);
        Assert.Empty(battle.Sent());
        Assert.Contains(card, battle.Me.hand);
    }

    [Fact]
    public void Revealed_cards_in_the_lower_row_are_discarded()
    {
        using var battle = TouchedBattle.OfCards("The Art of War");
        battle.Test.DragTo(NameOf(battle.WaitFor("The Art of War")), NameOf(new Position(2, 2)));
        Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        battle.Test.Until(() => battle.Stage.One<TargetUI>().TapActive);
        battle.Test.Seconds(1);
        var shown = battle.Game.data.allCards.Where(card => card.status == UNIT_STATUS.SELECT).ToArray();

        Assert.Equal("Cards to discard: 0", battle.Test.Texts.Single(text => text.StartsWith("Cards to discard")));

        // There, back with a trembling finger, and there again.
        battle.Test.Drag(NameOf(shown[0]), new(0, -110));
        battle.Test.Drag(NameOf(shown[0]), new(0, -16));
        Assert.Contains("Cards to discard: 0", battle.Test.Texts);
        battle.Test.Drag(NameOf(shown[0]), new(0, -110));
        Assert.Contains(battle.Test.Texts, text => text.StartsWith("Look at the top 2 cards"));
        battle.Test.Tap("Button_TargetAccept");

        Assert.IsType<OpTargetSelect>(Assert.Single(battle.Sent()));
        Assert.Equal([UNIT_STATUS.DESTROY, UNIT_STATUS.HAND], shown.Select(card => card.status));
    }

    [Fact]
    public void The_Back_key_does_not_dismiss_a_skills_question_while_a_card_is_held()
    {
        using var battle = TouchedBattle.OfCards("The Art of War");
        var card = battle.WaitFor("The Art of War");
        battle.Test.DragTo(NameOf(card), NameOf(new Position(2, 2)));
        battle.Test.Press(NameOf(battle.Me.hand[0]));
        battle.Test.Move(battle.Test.Find("Field_2_3").Bounds.Center - battle.Stage.Pointer.Point);
        battle.Test.Until(() => battle.Stage.One<TargetUI>().TapActive);

        battle.Test.Back();
        Assert.True(battle.Stage.One<TargetUI>().TapActive);
    }

    [Fact]
    public void A_player_who_ends_the_turn_before_being_asked_is_not_asked_any_more()
    {
        using var battle = TouchedBattle.OfCards("The Art of War");
        battle.Test.DragTo(NameOf(battle.WaitFor("The Art of War")), NameOf(new Position(2, 2)));
        battle.Test.Tap("Button_TurnEnd");
        Assert.Contains(battle.Sent(), operation => operation is OpTurnEnd);

        var commands = battle.Stage.One<BattleCommandManager>();
        battle.Test.Until(() =>
        {
            Assert.False(battle.Stage.One<TargetUI>().TapActive);
            return battle.Game.data.turnPlayer == battle.Game.data.myActor && commands.IsEmpty && commands.EndCommand();
        }, 60);
        Assert.Equal(battle.Me.hand.Select(card => card.uid).Order(), battle.Stage.One<CanvasCardUI>().GoUnitsB.Select(card => card.GetUID()).Order());
    }

    [Fact]
    public void Revealed_cards_disappear_when_the_opponent_gives_up()
    {
        using var battle = TouchedBattle.OfCards("The Art of War");
        battle.Test.DragTo(NameOf(battle.WaitFor("The Art of War")), NameOf(new Position(2, 2)));
        battle.Test.Until(() => battle.Stage.One<TargetUI>().TapActive);
        battle.Stage.One<BattleOperationCore>().OperationCore(new OpRetire(battle.Manager.BattleData.enemyActor, 0));
        battle.Test.Until(() => battle.Manager.CheckFinishGame() && !battle.Stage.One<TargetUI>().TapActive);

        Assert.DoesNotContain(battle.Stage.Root.GetAll<UnitView>(), card => card.Unit.GetUnitStatus() == UNIT_STATUS.SELECT && card.Node.ActiveInTree);
    }

    [Fact]
    public void When_time_runs_out_no_card_is_put_away_and_the_turn_ends()
    {
        using var battle = TouchedBattle.OfCards("The Art of War");
        battle.Test.DragTo(NameOf(battle.WaitFor("The Art of War")), NameOf(new Position(2, 2)));
        battle.Test.Until(() => battle.Stage.One<TargetUI>().TapActive);
        battle.Test.Seconds(1);
        var shown = battle.Game.data.allCards.Where(card => card.status == UNIT_STATUS.SELECT).ToArray();
        battle.Test.Tap(NameOf(shown[0]));

        battle.Manager.TurnStart(battle.Game.data.myActor);
        battle.Test.Until(() => battle.Game.GetAllOperations()[^1] is OpTurnEnd, 95);

        Assert.All(shown, card => Assert.Equal(UNIT_STATUS.HAND, card.status));
    }

    /// <summary>A rider is on its way over the far edge. While it returns to the deck the screen is locked.</summary>
    static WrittenScreen BreakThrough(string rider = "Chu Lancers")
    {
        var battle = new WrittenScreen($"""
            player points 9
              "Liu Bang" a4
              "{rider}" b2
              "Chu Lancers" deck
              "Han Spearmen" hand
              "Chu Spearmen" hand
              "Guan Yu" hand
            enemy
              "Xiang Yu" e1
            """);
        battle.Post(new OpMove(battle.On(1, 1).GetUID(), 1, 0));
        return battle;
    }

    /// <summary>In units of the board, above the feet: the face of somebody on foot, and that of a rider.</summary>
    const float Standing = 0.95f, Riding = 1.3f;

    static Vector2 HeadOf(WrittenScreen battle, UnitParams unit, float height = Standing) => battle.Above(unit, height);

    /// <summary>Both sides anywhere on a board, and hardly a cell free.</summary>
    static string Crowd(Random chances, int rows)
    {
        var cells = (from x in "abcde" from y in Enumerable.Range(1, rows) select $"{x}{y}").ToArray();
        chances.Shuffle(cells);
        return $"""
            board 5x{rows}
            player
              "Liu Bang" {cells[0]}
            {Soldiers(cells[2..10])}
            enemy
              "Xiang Yu" {cells[1]}
            {Soldiers(cells[10..18])}
            """;

        static string Soldiers(string[] cells) => string.Join('\n', cells.Select(cell => $"""  "Han Spearmen" {cell}"""));
    }

    static void TapAt(WrittenScreen battle, Vector2 point)
    {
        var finger = battle.Stage.Window.ToPixels(point);
        battle.Test.Do(Input.Press(finger));
        battle.Test.Do(Input.Release(finger));
    }
}
