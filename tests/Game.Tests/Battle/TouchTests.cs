using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>Every gesture means one operation at most, the one that the player sees coming.</summary>
public sealed class TouchTests
{
    [Fact]
    public void A_card_goes_where_it_is_dropped()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var card = battle.Me.hand.First(card => !card.IsSpell() && card.CheckUseCard() == Playability.Playable && !card.SelectAbilities().Any());
        var cell = battle.Me.PutSpaces()[^1];

        battle.Test.DragTo(GetNodeName(card), GetNodeName(cell));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal((card.uid, cell), (played.u, played.p));
    }

    [Fact]
    public void A_unit_goes_where_the_second_tap_on_the_same_cell_says()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var unit = battle.Me.board.First(unit => unit.actCnt > 0);
        var cells = unit.EnableRange().Where(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Select(entry => entry.Pos).ToArray();

        battle.Test.Tap(GetNodeName(unit.pos));
        battle.Test.Tap(GetNodeName(cells[0]));
        battle.Test.Tap(GetNodeName(cells[1]));
        Assert.Empty(battle.TakeNewOperations());
        battle.Test.Tap(GetNodeName(cells[1]));

        var moved = Assert.IsType<OpMove>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal((unit.uid, cells[1]), (moved.u, moved.p));
    }

    [Theory]
    [InlineData("Han Spearmen")]
    [InlineData("Thunder-Fire")] // asks for a cell
    public void The_second_of_two_quick_taps_on_a_cell_may_hit_its_frame(string name)
    {
        using var battle = new ScenarioScreen($"""
            player points 9
              "Liu Bang" e6
              "{name}" hand
            enemy
              "Xiang Yu" e1
            """);
        battle.Test.Tap("HandB/Face");
        battle.Test.RunSeconds(0.5);
        if (battle.Stage.Get<DraggingUnit>().LargeCard is not null)
            battle.Test.Tap("Card_Departure");
        battle.Test.RunSeconds(0.5);
        var cell = battle.Stage.Get<BattleField>().GetBattleFiledPosition(new(1, 5));
        foreach (var x in (float[])[0.93f, 0.98f])
            TapAt(battle, battle.Stage.Get<CameraUtil>().Get3DTo2DPoint(cell + new Vector3(x, 0, 0)));
        Assert.IsType<OpUseCard>(battle.Manager.game.GetAllOperations()[^1]);
    }

    [Fact]
    public void A_tap_on_the_numbers_of_a_unit_means_the_unit_and_not_the_hat_in_front_of_them()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" a6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" a1
              "Chu Lancers" c5
            """);
        var unit = battle.GetUnit(2, 3);
        TapAt(battle, unit.GetView().Status.AttackNumberPosition);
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
        using var battle = new ScenarioScreen(CreateCrowd(new Random(seed), rows));
        foreach (var unit in battle.Manager.GetMyParams().unitparams.Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD))
        {
            var numbers = unit.GetView().Status.Node.GetAllInChildren<Text>().Select(number => number.Node.Bounds.Center).ToArray();
            var sign = (numbers[0] + numbers[^1]) / 2;
            var cell = battle.Test.Find(GetNodeName(unit.GetCurrentPosition())).Bounds.Center;
            foreach (var point in (Vector2[])[.. numbers, sign, GetHeadPoint(battle, unit), cell])
            {
                battle.Test.Send(Input.Press(battle.Stage.Window.ToPixels(point)));
                battle.Test.Move(new(0, 70), frames: 3);
                Assert.Equal(unit, battle.Stage.Get<DraggingUnit>().GetUnitParams);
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
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" a6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" a1
            """);
        var (unit, cell) = (battle.GetUnit(2, 3), battle.Stage.Get<BattleField>().GetBattleFiledPosition(new(2, 3)));
        var edge = battle.Stage.Get<CameraUtil>().Get3DTo2DPoint(cell + new Vector3(x, 0, z));
        battle.Test.Send(Input.Press(battle.Stage.Window.ToPixels(edge)));
        battle.Test.Move(new(0, 60));
        Assert.Equal(unit, battle.Stage.Get<DraggingUnit>().GetUnitParams);
    }

    [Fact]
    public void A_touch_on_another_unit_while_one_is_chosen_means_the_unit_and_not_the_lit_cell_behind_it()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" a6
              "Han Spearmen" b4
              "Chu Spearmen" c5
            enemy
              "Xiang Yu" a1
            """);
        var (chosen, other) = (battle.GetUnit(1, 3), battle.GetUnit(2, 4));
        battle.Test.Tap("Field_1_3");
        Assert.Equal(chosen, battle.Manager.selectedunitparam);
        Assert.True(battle.Stage.Get<BattleField>().CheckMove(new(2, 3)));
        TapAt(battle, GetHeadPoint(battle, other, RiderHeadHeight));
        Assert.Equal(other, battle.Manager.selectedunitparam);
        Assert.DoesNotContain(battle.Manager.game.GetAllOperations(), static operation => operation is OpMove);
    }

    [Theory]
    [InlineData("Guan Yu", "b2", "b1")] // behind the enemy is the sky
    [InlineData("Guan Yu", "b4", "b3")] // behind the enemy is a cell that nobody wants
    [InlineData("Chu Lancers", "b2", "a2")] // in front is the notice that the far row can be broken through
    public void A_unit_dropped_on_the_head_of_an_enemy_strikes_it(string attacker, string from, string to)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" e6
              "{attacker}" {from}
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" {to}
            """);
        var target = battle.GetCard("Chu Spearmen");
        battle.Test.Press(GetNodeName(battle.GetCard(attacker).GetCurrentPosition()));
        battle.Test.Move(GetHeadPoint(battle, target) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(target.GetCurrentPosition(), Assert.IsType<OpMove>(battle.Manager.game.GetAllOperations()[^1]).p);
    }

    [Fact]
    public void A_hat_does_not_betray_a_unit_in_ambush_behind_it()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" e6
              "Chu Lancers" b3
              "Han Spearmen" c4
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" c3 ambush
            """);
        battle.Test.Press(GetNodeName(new Position(1, 2)));
        battle.Test.Move(GetHeadPoint(battle, battle.GetCard("Han Spearmen"), RiderHeadHeight) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(new Position(2, 2), Assert.IsType<OpMove>(battle.Manager.game.GetAllOperations()[^1]).p);
    }

    [Fact]
    public void The_panel_of_a_unit_lets_a_finger_through_to_the_figure_of_a_target()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" e6
              "Repeating Crossbows" c4
            enemy
              "Xiang Yu" d1
              "Chu Spearmen" c2
            """);
        battle.Test.Tap("Field_2_3");
        battle.Test.RunSeconds(0.5);
        var head = GetHeadPoint(battle, battle.GetUnit(2, 1));
        battle.Test.Find("UnitStatus").Position = head;
        TapAt(battle, head);
        Assert.True(battle.Stage.Get<DraggingUnit>().CheckTapPoint(new(2, 1)));
    }

    [Fact]
    public void The_marks_on_a_units_targets_go_out_with_its_lights_when_the_turn_ends()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Yunmeng Hunters" b4
            enemy
              "Xiang Yu" d1
              "Chu Spearmen" b2
            """);
        var mark = battle.GetUnit(1, 1).GetView().Status.Node.DescendantsAndSelf().Single(node => node.Name == "HitMark");
        battle.Test.Tap(GetNodeName(new Position(1, 3)));
        Assert.True(mark.Active);
        battle.Post(new OpTurnEnd(battle.Manager.GetMyParams().Player.uid));
        battle.Test.RunSeconds(1);
        Assert.False(mark.Active);
    }

    [Theory]
    [InlineData("Xiang Yu", false)]
    [InlineData("Repeating Crossbows", true)]
    public void A_close_up_clears_the_lights_of_an_inspected_unit_but_not_of_a_chosen_one(string tapped, bool isChosen)
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" b4
              "Repeating Crossbows" d5
            enemy
              "Xiang Yu" d2
              "Chu Spearmen" b3
            """, stage => stage.LocalStore.SetSetting(new() { battle = 1 }));
        var (unit, tiles) = (battle.GetCard(tapped), battle.Stage.Get<BattleField>().GetTileBase);
        battle.Post(new OpMove(battle.GetCard("Han Spearmen").GetUID(), 1, 2));
        battle.Test.Tap(GetNodeName(unit.GetCurrentPosition()));
        Assert.True(IsHighlighted());
        battle.Test.RunUntil(() => battle.Stage.Get<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand(), 30);
        Assert.Equal((isChosen, isChosen), (IsHighlighted(), battle.Manager.selectedunitparam == unit));

        bool IsHighlighted() => tiles.IsHighlighted(unit.GetCurrentPosition(), TileLayerLevel.SelectUnit);
    }

    [Fact]
    public void A_trembling_finger_taps_all_the_same()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var unit = battle.Me.board.First(unit => unit.actCnt > 0);
        var cell = GetNodeName(unit.EnableRange().First(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Pos);
        foreach (var tapped in new[] { GetNodeName(unit.pos), cell, cell })
        {
            battle.Test.Press(tapped);
            battle.Test.Move(new(16, 0), frames: 2);
            battle.Test.Release();
        }
        Assert.IsType<OpMove>(Assert.Single(battle.TakeNewOperations()));
    }

    [Fact]
    public void A_mounted_archer_dropped_on_an_enemy_rides_to_where_it_can_shoot()
    {
        var start = PracticeBattles.Create(1, "Border Riders");
        start.decks[0].unit = [new() { buid = start.decks[0].deck[5].buid, pos_x = 0, pos_y = 3 }];
        start.decks[1].unit = [new() { buid = start.decks[1].deck[5].buid, pos_x = 0, pos_y = 0 }];
        using var battle = InteractiveBattle.PlayToFirstTurn(start);
        var archer = battle.Me.board.Single(unit => unit.pos == new Position(0, 3));
        var shot = archer.EnableRange().First(entry => entry.Pos == new Position(0, 0) && entry.status == RANGE_STATUS.ENABLE);
        Assert.Equal(RANGE_TYPE.MOVE_INDIRECT_ATTACK, shot.type);

        battle.Test.DragTo(GetNodeName(archer.pos), GetNodeName(shot.Pos));

        var fired = Assert.IsType<OpIndirectAttack>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal((archer.uid, shot.MovePos), (fired.u, fired.p));
    }

    [Fact]
    public void Nothing_happens_on_a_cell_that_a_friend_holds()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Test.DragTo(GetNodeName(battle.Me.board[0].pos), GetNodeName(battle.Me.board[1].pos));
        Assert.Empty(battle.TakeNewOperations());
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
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" a2
              "Han Spearmen" b3
              "Chu Lancers" d5
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" d4
            """);
        battle.Test.DragTo(from, to);
        battle.Test.RunSeconds(0.5);
        Assert.Equal(reason, battle.Stage.Root.GetAllInChildren<RefusalNote>().Single().Node.GetAllInChildren<Text>().Single().Value);
    }

    [Fact]
    public void A_tap_on_what_lies_on_the_board_says_what_it_does()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" a6
            enemy
              "Xiang Yu" e1
            ground
              4 b3
            """);
        battle.Test.Tap("Field_1_2");
        battle.Test.RunSeconds(0.5);
        Assert.Contains(battle.Test.Texts, static text => text.StartsWith("Marsh: Whoever starts a turn in it"));
    }

    [Theory]
    [InlineData(0.5, true)]
    [InlineData(3, false)]
    public void A_tap_that_comes_a_moment_too_early_still_counts(double seconds, bool counts)
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Stage.Get<GameLock>().SetMask();
        battle.Test.Tap("Button_Formation");
        battle.Test.RunSeconds(seconds);
        Assert.False(battle.Stage.Get<FormationWindow>().IsWindowActive);

        battle.Stage.Get<GameLock>().ReleaseMask();
        battle.Test.RunSeconds(0.5);
        Assert.Equal(counts, battle.Stage.Get<FormationWindow>().IsWindowActive);
    }

    [Theory]
    [InlineData("Button_Formation")]
    [InlineData("HandB/Face")]
    public void A_tap_on_a_button_that_is_still_to_appear_does_not_end_the_turn(string opener)
    {
        using var battle = new ScenarioScreen("""
            player points 10
              "Zhuge Liang" c6
              "War Drum" hand
            enemy
              "Xiang Yu" c1
            """);
        battle.Stage.Get<GameLock>().SetMask();
        battle.Test.Tap(opener);
        battle.Test.Tap("Button_TurnEnd"); // the other button will be in front of it
        battle.Stage.Get<GameLock>().ReleaseMask();
        battle.Test.RunSeconds(0.5);
        battle.Test.Tap("Button_TurnEnd"); // by now it is
        Assert.DoesNotContain(battle.Manager.game.GetAllOperations(), static operation => operation is OpTurnEnd);
    }

    [Fact]
    public void Ending_the_turn_counts_once_an_earlier_tap_has_expired()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Stage.Get<GameLock>().SetMask();
        battle.Test.Tap("Button_Formation");
        for (var tap = 0; tap < 2; tap++)
        {
            battle.Test.RunSeconds(1.5);
            battle.Test.Tap("Button_TurnEnd");
        }
        battle.Stage.Get<GameLock>().ReleaseMask();
        Assert.Contains(battle.TakeNewOperations(), static operation => operation is OpTurnEnd);
    }

    [Fact]
    public void Tapping_to_end_the_turn_more_than_once_keeps_the_last_tap()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Stage.Get<GameLock>().SetMask();
        for (var tap = 0; tap < 2; tap++)
        {
            battle.Test.Tap("Button_TurnEnd");
            battle.Test.RunSeconds(1.5);
        }
        battle.Stage.Get<GameLock>().ReleaseMask();
        Assert.Contains(battle.TakeNewOperations(), static operation => operation is OpTurnEnd);
    }

    [Fact]
    public void A_tap_that_is_over_within_one_long_frame_counts_like_any_other()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Stage.Get<GameLock>().SetMask();
        var point = battle.Stage.Window.ToPixels(battle.Test.Find("Button_Formation").Bounds.Center);
        battle.Stage.Inputs.Add(Input.Press(point));
        battle.Test.Send(Input.Release(point));
        battle.Test.Tap("Button_TurnEnd"); // the window's button will be in front of it
        battle.Stage.Get<GameLock>().ReleaseMask();
        Assert.DoesNotContain(battle.TakeNewOperations(), static operation => operation is OpTurnEnd);
        Assert.True(battle.Stage.Get<FormationWindow>().IsWindowActive);
    }

    [Fact]
    public void Ending_the_turn_while_a_rider_returns_from_breaking_through_ends_it_once()
    {
        using var battle = StartBreakthrough();
        battle.Test.RunUntil(() => battle.Test.Root.Find("GameLock")!.Active);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.Tap("Button_TurnEnd");
        Assert.Equal(0, CountTurnEnds());
        battle.Test.RunSeconds(3);
        Assert.Equal(1, CountTurnEnds());

        int CountTurnEnds() => battle.Manager.game.GetAllOperations().Count(operation => operation is OpTurnEnd end && end.pid == battle.Manager.GetMyParams().Player.uid);
    }

    [Fact]
    public void Nobody_ends_a_turn_before_seeing_it_begin()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var (gameLock, button) = (battle.Test.Root.Find("GameLock")!, battle.Test.Root.Find("Button_TurnEnd")!);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.RunUntil(() => !button.Active);
        battle.Test.RunUntil(() => button.Active, 120);
        battle.Test.RunSeconds(1);
        Assert.True(gameLock.Active);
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
        using var battle = StartBreakthrough();
        Open();
        battle.Test.RunSeconds(0.5);
        var point = battle.Test.Find(button).Bounds.Center;
        battle.Test.Tap(button);
        battle.Test.RunUntil(() => battle.Test.Root.Find("GameLock")!.Active);
        TapAt(battle, point);
        Open();
        battle.Test.RunSeconds(3);
        Assert.True(battle.Test.Find(button).ActiveInTree);

        void Open()
        {
            if (button == "Button_TargetAccept")
                battle.Stage.Get<TargetUI>().OpenTargetUI([battle.GetCard("Han Spearmen")], 1, 0, SelectType.Card);
            else
                battle.Stage.Instance<DialogManager>().SetCommon("BATTLE_NOGAME");
        }
    }

    [Theory]
    [InlineData("Chu Lancers", false)]
    [InlineData("Chu Lancers", true)]
    [InlineData("Border Riders", false)] // they bring a new card, for which the others make room
    public void A_card_that_is_dragged_while_the_screen_is_locked_is_played_when_it_opens(string rider, bool isHeldUntilUnlock)
    {
        using var battle = StartBreakthrough(rider);
        var card = battle.GetCard("Guan Yu");
        var gameLock = battle.Test.Root.Find("GameLock")!;
        battle.Test.RunUntil(() => gameLock.Active);
        battle.Stage.Get<CutsceneAnimator>().StartCutscene(CutsceneName.TurnChange); // its ribbon lies over the cell
        battle.Test.Press(GetNodeName(card.qaUnit));
        battle.Test.Move(battle.Test.Find("Field_2_3").Bounds.Center - battle.Stage.Pointer.Point);
        if (isHeldUntilUnlock)
        {
            battle.Test.RunUntil(() => !gameLock.Active);
            battle.Test.RunSeconds(0.2);
        }
        battle.Test.Release();
        battle.Test.RunUntil(() => !gameLock.Active);
        battle.Test.RunSeconds(2);
        var played = Assert.Single(battle.Manager.game.GetAllOperations().OfType<OpUseCard>());
        Assert.Equal((card.GetUID(), new Position(2, 3)), (played.u, played.p));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // then the key opens the menu
    public void The_Back_key_takes_back_what_was_begun_while_the_screen_is_locked(bool isHeld)
    {
        using var battle = StartBreakthrough();
        var test = battle.Test;
        var gameLock = test.Root.Find("GameLock")!;
        test.RunUntil(() => gameLock.Active);
        test.Press(GetNodeName(battle.GetCard("Guan Yu").qaUnit));
        test.Move(test.Find("Field_2_3").Bounds.Center - battle.Stage.Pointer.Point);
        if (!isHeld)
            test.Release();
        test.Back();
        test.RunSeconds(0.5);
        Assert.Equal(isHeld ? SceneName.SceneGame : SceneName.SceneGameMenu, test.Screen?.SceneID);
        if (isHeld)
            test.Release();
        else
            test.Back();
        Assert.True(gameLock.Active);
        test.RunUntil(() => !gameLock.Active);
        test.RunSeconds(1);
        Assert.Empty(battle.Manager.game.GetAllOperations().OfType<OpUseCard>());
    }

    [Theory]
    [InlineData("c4", true)]
    [InlineData("b1", false)] // where no card may be put
    public void What_is_dropped_while_the_screen_is_locked_counts_when_it_opens(string cell, bool isPlayed)
    {
        using var battle = StartBreakthrough();
        var card = battle.GetCard("Han Spearmen");
        battle.Test.Press(GetNodeName(card.qaUnit));
        battle.Test.Move(battle.Test.Find(GetNodeName(new Position(cell[0] - 'a', cell[1] - '1'))).Bounds.Center - battle.Stage.Pointer.Point);
        var gameLock = battle.Test.Root.Find("GameLock")!;
        battle.Test.RunUntil(() => gameLock.Active);
        battle.Test.Release();
        Assert.Equal(UNIT_STATUS.HAND, card.GetUnitStatus());
        battle.Test.RunUntil(() => !gameLock.Active);
        battle.Test.RunSeconds(1);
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
        using var battle = new ScenarioScreen("""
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
        var name = held.StartsWith("Field") ? held : GetNodeName(battle.GetCard(held).qaUnit);
        var operations = battle.Manager.game.GetAllOperations().Count;
        if (isDragged)
        {
            test.Press(name);
            test.Move(test.Find(target).Bounds.Center - battle.Stage.Pointer.Point);
            test.RunSeconds(0.5);
        }
        else
        {
            test.Tap(name);
            test.Tap(target);
        }

        test.Back();
        if (isDragged)
            test.Release();
        test.RunSeconds(1);

        Assert.Equal(operations, battle.Manager.game.GetAllOperations().Count);
        Assert.Equal(SceneName.SceneGame, test.Screen?.SceneID);
        Assert.Null(battle.Manager.selectedunitparam);
        Assert.False(battle.Stage.Get<BattleField>().HasTargets);
        Assert.False(battle.Stage.Get<TargetUI>().TapActive);
        Assert.False(battle.Stage.Get<CanvasForecastUI>().IsVisible);

        test.DragTo(name, target);
        Assert.Equal(operations + 1, battle.Manager.game.GetAllOperations().Count);
    }

    [Fact]
    public void A_card_tapped_too_early_is_raised_when_the_turn_begins()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.RunSeconds(4); // then the opponent plays a card
        var card = battle.Me.hand.Where(card => !card.IsSpell()).MinBy(card => card.cost)!;
        battle.Test.Tap(GetNodeName(card));
        battle.WaitForTurn();
        Assert.True(battle.Stage.Get<BattleField>().HasTargets);
        Assert.True(battle.Test.Find(GetNodeName(card) + "/Face").Scale.X > 1.1f);
    }

    [Fact]
    public void A_treasure_can_also_be_played_by_taps()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Retreat Banner");
        var card = battle.EndTurnsUntilPlayable("Retreat Banner");
        var target = battle.Game.data.otherPlayer.board.First(unit => !unit.Hukuhei() && unit.role != UNIT_ROLE.LEADER);

        battle.Test.Tap(GetNodeName(card));
        battle.Test.RunSeconds(1);
        battle.Test.Tap("Card_Departure");
        battle.Test.Tap(GetNodeName(target.pos));

        Assert.Equal([(short)target.uid], Assert.IsType<OpUseCard>(Assert.Single(battle.TakeNewOperations())).tgs!.us);
    }

    [Fact]
    public void A_target_can_be_tapped_where_somebody_else_stands_in_front_of_it()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c5
              "Retreat Banner" hand
            enemy
              "Xiang Yu" a1
              "Chu Spearmen" c4
            """);
        battle.Test.Tap(GetNodeName(battle.GetCard("Retreat Banner").qaUnit));
        battle.Test.Tap("Card_Departure");
        var cell = battle.Test.Find(GetNodeName(new Position(2, 3))).Bounds;
        battle.Test.Send(Input.Press(battle.Stage.Window.ToPixels(cell.Center - new Vector2(0, cell.Height / 4))));
        battle.Test.Release();
        Assert.IsType<OpUseCard>(battle.Manager.game.GetAllOperations()[^1]);
    }

    [Fact]
    public void A_treasure_is_meant_for_the_unit_on_which_it_is_dropped()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Retreat Banner");
        var card = battle.EndTurnsUntilPlayable("Retreat Banner");
        var target = battle.Game.data.otherPlayer.board.First(unit => !unit.Hukuhei() && unit.role != UNIT_ROLE.LEADER);

        battle.Test.DragTo(GetNodeName(card), GetNodeName(target.pos));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal((card.uid, Position.Default), (played.u, played.p));
        Assert.Equal([(short)target.uid], played.tgs!.us);
    }

    [Fact]
    public void A_treasure_held_over_the_board_fades_in_the_hand()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Retreat Banner");
        var card = GetNodeName(battle.EndTurnsUntilPlayable("Retreat Banner"));
        battle.Test.Press(card);
        while (!battle.Stage.Get<TargetUI>().TapActive)
            battle.Test.Move(new(0, 40), frames: 1);
        battle.Test.RunSeconds(1);
        Assert.True(battle.Test.Find(card + "/Face").Get<Group>()!.Opacity < 0.5f);
    }

    [Theory]
    [InlineData("c3", false)]
    [InlineData("e3", true)]
    public void Something_is_left_to_do_while_somebody_can_still_strike(string enemy, bool isDone)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" a6 tired
              "Han Spearmen" c4 tired
            enemy
              "Xiang Yu" a1
              "Chu Spearmen" {enemy}
            """);
        battle.GetUnit(2, 3).qaUnit.atkCnt = 1;
        Assert.Equal(isDone, battle.Manager.CheckTurnAction());
    }

    [Fact]
    public void If_there_are_fewer_targets_than_a_card_allows_all_of_them_must_be_chosen()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Mozi", "Qin Conscripts");
        battle.Test.DragTo(GetNodeName(battle.EndTurnsUntilPlayable("Qin Conscripts")), GetNodeName(battle.Me.PutSpaces()[^1]));
        var card = battle.EndTurnsUntilPlayable("Mozi");
        var targets = card.SelectAbilities().Single().Targets();
        Assert.Equal(2, targets.Length);
        battle.TakeNewOperations();

        battle.Test.DragTo(GetNodeName(card), GetNodeName(battle.Me.PutSpaces()[^1]));
        battle.Test.Tap(GetNodeName(targets[0].pos));
        Assert.Empty(battle.TakeNewOperations());
        battle.Test.Tap(GetNodeName(targets[1].pos));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal(targets.Select(unit => (short)unit.uid), played.tgs!.us);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_beside_the_targets_or_the_Back_key_leaves_the_card_in_the_hand(bool byKey)
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Retreat Banner");
        var card = battle.EndTurnsUntilPlayable("Retreat Banner");

        battle.Test.DragTo(GetNodeName(card), GetNodeName(battle.Me.PutSpaces()[^1]));
        Assert.True(battle.Stage.Get<TargetUI>().TapActive);
        if (byKey)
            battle.Test.Back();
        else
            battle.Test.Tap("TargetUI_Mask");

        Assert.Equal(SceneName.SceneGame, battle.Test.Screen?.SceneID);
        Assert.False(battle.Stage.Get<TargetUI>().TapActive);
        Assert.Empty(battle.TakeNewOperations());
        Assert.Contains(card, battle.Me.hand);
    }

    [Fact]
    public void Revealed_cards_in_the_lower_row_are_discarded()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("The Art of War");
        battle.Test.DragTo(GetNodeName(battle.EndTurnsUntilPlayable("The Art of War")), GetNodeName(new Position(2, 2)));
        Assert.IsType<OpUseCard>(Assert.Single(battle.TakeNewOperations()));
        battle.Test.RunUntil(() => battle.Stage.Get<TargetUI>().TapActive);
        battle.Test.RunSeconds(1);
        var shown = battle.Game.data.allCards.Where(card => card.status == UNIT_STATUS.SELECT).ToArray();

        Assert.Equal("Cards to discard: 0", battle.Test.Texts.Single(text => text.StartsWith("Cards to discard")));

        // There, back with a trembling finger, and there again.
        battle.Test.Drag(GetNodeName(shown[0]), new(0, -110));
        battle.Test.Drag(GetNodeName(shown[0]), new(0, -16));
        Assert.Contains("Cards to discard: 0", battle.Test.Texts);
        battle.Test.Drag(GetNodeName(shown[0]), new(0, -110));
        Assert.Contains(battle.Test.Texts, text => text.StartsWith("Look at the top 2 cards"));
        battle.Test.Tap("Button_TargetAccept");

        Assert.IsType<OpTargetSelect>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal([UNIT_STATUS.DESTROY, UNIT_STATUS.HAND], shown.Select(card => card.status));
    }

    [Fact]
    public void The_Back_key_does_not_dismiss_a_skills_question_while_a_card_is_held()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("The Art of War");
        var card = battle.EndTurnsUntilPlayable("The Art of War");
        battle.Test.DragTo(GetNodeName(card), GetNodeName(new Position(2, 2)));
        battle.Test.Press(GetNodeName(battle.Me.hand[0]));
        battle.Test.Move(battle.Test.Find("Field_2_3").Bounds.Center - battle.Stage.Pointer.Point);
        battle.Test.RunUntil(() => battle.Stage.Get<TargetUI>().TapActive);

        battle.Test.Back();
        Assert.True(battle.Stage.Get<TargetUI>().TapActive);
    }

    [Fact]
    public void A_player_who_ends_the_turn_before_being_asked_is_not_asked_any_more()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("The Art of War");
        battle.Test.DragTo(GetNodeName(battle.EndTurnsUntilPlayable("The Art of War")), GetNodeName(new Position(2, 2)));
        battle.Test.Tap("Button_TurnEnd");
        Assert.Contains(battle.TakeNewOperations(), operation => operation is OpTurnEnd);

        var commands = battle.Stage.Get<BattleCommandManager>();
        battle.Test.RunUntil(() =>
        {
            Assert.False(battle.Stage.Get<TargetUI>().TapActive);
            return battle.Game.data.turnPlayer == battle.Game.data.myActor && commands.IsEmpty && commands.EndCommand();
        }, 60);
        Assert.Equal(battle.Me.hand.Select(card => card.uid).Order(), battle.Stage.Get<CanvasCardUI>().MyHand.Select(card => card.GetUID()).Order());
        Assert.DoesNotContain(battle.Stage.Get<CanvasCardUI>().MyHand, card => card.GetView().Node.Find("Back")!.ActiveInTree);
    }

    [Fact]
    public void Revealed_cards_disappear_when_the_opponent_gives_up()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("The Art of War");
        battle.Test.DragTo(GetNodeName(battle.EndTurnsUntilPlayable("The Art of War")), GetNodeName(new Position(2, 2)));
        battle.Test.RunUntil(() => battle.Stage.Get<TargetUI>().TapActive);
        battle.Stage.Get<BattleOperationCore>().OperationCore(new OpRetire(battle.Manager.BattleData.enemyActor, 0));
        battle.Test.RunUntil(() => battle.Manager.CheckFinishGame() && !battle.Stage.Get<TargetUI>().TapActive);

        Assert.DoesNotContain(battle.Stage.Root.GetAllInChildren<UnitView>(),
            card => card.Unit.GetUnitStatus() == UNIT_STATUS.SELECT && card.Node.ActiveInTree);
    }

    [Fact]
    public void When_time_runs_out_no_card_is_put_away_and_the_turn_ends()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("The Art of War");
        battle.Test.DragTo(GetNodeName(battle.EndTurnsUntilPlayable("The Art of War")), GetNodeName(new Position(2, 2)));
        battle.Test.RunUntil(() => battle.Stage.Get<TargetUI>().TapActive);
        battle.Test.RunSeconds(1);
        var shown = battle.Game.data.allCards.Where(card => card.status == UNIT_STATUS.SELECT).ToArray();
        battle.Test.Tap(GetNodeName(shown[0]));

        battle.Manager.TurnStart(battle.Game.data.myActor);
        battle.Test.RunUntil(() => battle.Game.GetAllOperations()[^1] is OpTurnEnd, 95);

        Assert.All(shown, card => Assert.Equal(UNIT_STATUS.HAND, card.status));
    }

    /// <summary>A rider is on its way over the far edge. While it returns to the deck the screen is locked.</summary>
    static ScenarioScreen StartBreakthrough(string rider = "Chu Lancers")
    {
        var battle = new ScenarioScreen($"""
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
        battle.Post(new OpMove(battle.GetUnit(1, 1).GetUID(), 1, 0));
        return battle;
    }

    /// <summary>In units of the board, above the feet: the face of somebody on foot, and that of a rider.</summary>
    const float HeadHeight = 0.95f, RiderHeadHeight = 1.3f;

    static Vector2 GetHeadPoint(ScenarioScreen battle, UnitParams unit, float height = HeadHeight) => battle.GetPointAbove(unit, height);

    /// <summary>Both sides anywhere on a board, and hardly a cell free.</summary>
    static string CreateCrowd(Random random, int rows)
    {
        var cells = (from x in "abcde" from y in Enumerable.Range(1, rows) select $"{x}{y}").ToArray();
        random.Shuffle(cells);
        return $"""
            board 5x{rows}
            player
              "Liu Bang" {cells[0]}
            {ListSoldiers(cells[2..10])}
            enemy
              "Xiang Yu" {cells[1]}
            {ListSoldiers(cells[10..18])}
            """;

        static string ListSoldiers(string[] cells) => string.Join('\n', cells.Select(cell => $"""  "Han Spearmen" {cell}"""));
    }

    static void TapAt(ScenarioScreen battle, Vector2 point)
    {
        var finger = battle.Stage.Window.ToPixels(point);
        battle.Test.Send(Input.Press(finger));
        battle.Test.Send(Input.Release(finger));
    }
}
