using Morvesk.Content.Art.Basics;
using Morvesk.Content.Data;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using RoomRx;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>What surrounds the board.</summary>
public sealed class HudTests
{
    [Theory]
    [InlineData(6, 6, false, "white")]
    [InlineData(3, 6, false, "pale red")]
    [InlineData(7, 6, false, "green")]
    [InlineData(2, 3, true, "green")]
    [InlineData(4, 3, true, "pale red")]
    public void Numbers_show_by_their_colour_whether_a_change_is_good(int value, int printed, bool isCost, string colour)
    {
        using var test = new TestStage();
        var text = new Text(new Node("Number", test.Stage.Root));
        UnitParamHelper.SetTextColor(text, value, printed, isCost);
        Assert.Equal(colour, text.Tint switch { var tint when tint == Color.White => "white", var tint when tint.G > tint.R => "green", _ => "pale red" });
    }

    [Fact]
    public void Points_are_shown_in_numbers_and_sparkle_when_they_are_spent()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var (hud, side) = (battle.Stage.Get<CanvasUI>(), battle.Game.data.myActor);

        hud.UpdatePP(CreateSlots(3, 3, 4, 1, 2), 5, side, use: false);
        Assert.Contains("<color=#00ff00>3</color><size=24>/ 5</size>", battle.Test.Texts);

        hud.UpdatePP(CreateSlots(3, 3, 3), 3, side, use: false);
        battle.Test.RunSeconds(6);
        hud.UpdatePP(CreateSlots(1, 1, 3), 3, side, use: true);
        Assert.Equal(2, battle.Stage.Root.DescendantsAndSelf().Count(node => node.Name == "point-spent"));
    }

    [Fact]
    public void The_cards_are_counted_before_their_numbers_are_first_seen()
    {
        using var battle = new InteractiveBattle(PracticeBattles.Create(1));
        battle.Test.RunUntil(() => battle.Stage.Get<InitializeDraw>().CanMarkCards, 30);
        battle.Test.RunSeconds(2);
        battle.Test.Tap("Button_InitializeDrawAccept");
        var panel = battle.Stage.Get<GameUI>().uiB;
        battle.Test.RunUntil(() => panel.Get<Group>()!.Opacity > 0, 30);

        var numbers = panel.DescendantsAndSelf().SelectMany(node => node.GetAllInChildren<Text>()).Select(text => text.Value).ToArray();
        Assert.Contains($"{battle.Me.hand.Length}", numbers);
        Assert.Contains($"{battle.Me.deck.Length}", numbers);
    }

    [Fact]
    public void A_turn_ends_once_however_often_the_button_is_pressed()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        for (var i = 0; i < 3; i++)
            battle.Stage.Get<CanvasEndButton>().EndTurn();
        Assert.Single(battle.TakeNewOperations(), operation => operation is OpTurnEnd end && end.pid == battle.Me.uid);
    }

    [Fact]
    public void A_turn_whose_time_is_up_ends_by_itself_and_closes_open_windows()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Manager.TurnStart(battle.Game.data.myActor);
        battle.Test.RunSeconds(GameManager.TURN_TIME_SEC - 1);
        battle.Test.Tap("Button_Formation");
        Assert.Empty(battle.TakeNewOperations());

        battle.Test.RunSeconds(2);
        Assert.Single(battle.TakeNewOperations(), operation => operation is OpTurnEnd end && end.pid == battle.Me.uid);
        Assert.False(battle.Stage.Get<FormationWindow>().IsWindowActive);
    }

    [Fact]
    public void A_turn_whose_time_is_up_waits_for_what_is_still_on_its_way()
    {
        var connection = new ScriptedConnection();
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" c1
            """, stage =>
        {
            var room = stage.Instance<RoomServiceManager>();
            room.CreateClient = () => connection;
            room.SetRoomServiceSetting(new());
            stage.Run(async () =>
            {
                await room.ConnectAsync();
                connection.Receive(new RoomEntered("room", 1, 1, [], [new(1, "", [])]));
            });
        });
        var (test, manager) = (battle.Test, battle.Manager);
        manager.TurnStart(manager.game.data.myActor);

        test.DragTo(GetNodeName(new Position(2, 3)), GetNodeName(new Position(2, 2)));
        var move = Assert.Single(GetSentCalls());
        test.RunSeconds(GameManager.TURN_TIME_SEC + 5);
        // The move was sent again meanwhile.
        Assert.All(GetSentCalls(), call => Assert.Equal((int)OP_TYPE.MOVE, call.Arguments[2].Number));

        connection.Receive(new RoomCalled(1, manager.GetMyParams().Player.uid, move));
        test.RunUntil(() => GetSentCalls().Last().Arguments[2].Number == (int)OP_TYPE.TURN_END);

        IEnumerable<RoomCall> GetSentCalls() => connection.SentCalls.Where(call => call.Name == RoomCall.ReceiveLog && call.ToAll);
    }

    [Fact]
    public void No_time_runs_for_a_turn_that_was_ended_while_it_began()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Stage.BattleSettings.battle_type = BattleKind.RANK_MATCHI;
        var (data, gameLock) = (battle.Manager.BattleData, battle.Test.Root.Find("GameLock")!);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.RunUntil(() => data.turnPlayer != data.myActor);
        battle.Test.RunUntil(() => data.turnPlayer == data.myActor && !gameLock.Active, 60);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.RunUntil(() => data.turnPlayer != data.myActor);
        battle.Test.RunFrames();
        Assert.False(battle.Test.Root.Find("TurnBoard")!.Find("Time")!.Active);
    }

    [Fact]
    public void The_shade_behind_the_last_card_is_gone_when_its_banner_comes()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Game.AddTL(new(TL_Type.DECK_OUT) { user = battle.Game.data.myActor });
        battle.Stage.Get<BattleCommandManager>().Add(battle.Game.GetResult());
        battle.Test.RunSeconds(1);
        Assert.Equal(0, battle.Stage.Get<GameUI>().Node.Find("Mask")!.Get<Image>()!.Tint.A);
    }

    [Fact]
    public void A_complete_formation_can_be_called_once()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Qin Conscripts");
        var shape = battle.Me.leader.formations[0].coordinates[0];
        // The members come from the row behind.
        foreach (var gap in shape.Range().Where(cell => battle.Me.board.All(unit => unit.pos != cell)).ToArray())
        {
            var behind = new Position(gap.x, gap.y + 1);
            if (battle.Me.board.All(unit => unit.pos != behind))
                battle.Test.DragTo(GetNodeName(battle.EndTurnsUntilPlayable("Qin Conscripts")), GetNodeName(behind));
            battle.EndTurnAndWait();
            battle.Test.DragTo(GetNodeName(behind), GetNodeName(gap));
            battle.WaitForTurn();
        }
        battle.Test.RunSeconds(3);
        battle.TakeNewOperations();

        battle.Test.Tap("Button_Formation");
        battle.Test.RunSeconds(0.5);
        battle.Test.Tap("Button_DoFormation");
        var called = Assert.IsType<OpFormation>(Assert.Single(battle.TakeNewOperations()));
        Assert.Equal((shape.uid, shape.fid, shape.id), (called.uid, called.fid, called.fpid));

        battle.WaitForTurn();
        battle.Test.RunSeconds(2);
        battle.Test.Tap("Button_Formation");
        battle.Test.RunSeconds(0.5);
        battle.Test.Tap("SelectFormation");
        Assert.Contains("Done", battle.Test.Texts);

        battle.Stage.Get<UnitStatus>().SetUnitParams(battle.Manager.GetMyLeader());
        var name = battle.Me.leader.formations[0].sdata.name;
        Assert.Contains(battle.Stage.Root.GetAllInChildren<UISkill>().SelectMany(skill => skill.Node.GetAllInChildren<Text>()),
            text => text.Value == name && text.Tint.A < 1);
    }

    [Fact]
    public void Everything_that_a_card_can_do_can_be_read_without_scrolling()
    {
        using var data = GameStage.Start();
        var names = data.Stage.SD.sd_Card.Where(card => card.ability.Length > 0).Select(card => card.name).Distinct();
        foreach (var hand in names.Chunk(8))
        {
            using var battle = new ScenarioScreen($"""
                player points 10
                  "Zhuge Liang" c6
                {string.Join('\n', hand.Select(name => $"  \"{name}\" hand"))}
                enemy
                  "Xiang Yu" c1
                """);
            Assert.All(hand, name =>
            {
                battle.Stage.Get<UnitStatus>().SetUnitParams(battle.GetCard(name));
                battle.Test.RunFrames(2);
                var skills = battle.Test.Find("UnitViewport").Get<ScrollView>()!;
                Assert.InRange(skills.Content.Size.Y, 1, skills.Node.Size.Y * Math.Max(1, Lettering.GetWidthRatioToReference()) + 0.5f);
            });
        }
    }

    [Fact]
    public void The_button_keeps_its_words_until_it_has_faded_even_right_after_the_lightning()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var button = battle.Stage.Get<CanvasEndButton>();
        button.Thunder();
        battle.Test.RunSeconds(0.4);
        button.ViewTurnEnd(false, battle.Game.data.myActor);
        battle.Test.RunSeconds(0.4);
        Assert.Contains("End turn", battle.Test.Texts);
        battle.Test.RunSeconds(0.2);
        Assert.DoesNotContain("End turn", battle.Test.Texts);
    }

    [Fact]
    public void The_screen_brightens_after_the_opponents_turn_even_if_they_reconnect_then()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
            enemy
              "Xiang Yu" c1
            """, stage => stage.BattleSettings.Multi());
        var (rooms, client, commands) = (battle.Stage.Instance<RoomServiceManager>(), new FakeRoomClient(new(2, "Mei", [])), battle.Stage.Get<BattleCommandManager>());
        rooms.CreateClient = () => client;
        rooms.SetRoomServiceSetting(new());
        battle.Test.Run(() => rooms.CreateRoomAsync([]));
        commands.Played += (record, _) =>
        {
            if (record != TL_Type.TURN_END)
                return;
            client.Receive(new PlayerDisconnected(2));
            client.Receive(new PlayerReconnected(2));
        };
        var dark = battle.Stage.Get<GameUI>().Node.GetAllInChildren<Image>().Single(image => image.Node.Size.Y == 260);

        foreach (var side in (Actor[])[Actor.PLAYER, Actor.ENEMY])
        {
            battle.Post(new OpTurnEnd(battle.Manager.game.data.players[side].uid));
            battle.Test.RunUntil(() => commands.IsEmpty && commands.EndCommand(), 30);
            battle.Test.RunSeconds(1);
            Assert.Equal(side == Actor.PLAYER, dark.Tint.A > 0);
        }
    }

    [Theory]
    [InlineData("Shield Brothers", "Takes all damage that its leader would take.")]
    [InlineData("Xiao He", "Brings you that many more points at the start of your turns.")]
    [InlineData("Han Scouts", "Unseen until it fights, forms up or is hurt.")]
    [InlineData("Fire Archers", "At the end of every turn it hurts whoever stands in it")]
    public void A_card_explains_the_states_and_the_ground_that_it_mentions(string card, string meaning)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "{card}" hand
            enemy
              "Xiang Yu" c1
            """);
        battle.Stage.Get<UnitStatus>().SetUnitParams(battle.GetCard(card));
        Assert.Contains(battle.Test.Texts, text => text.Contains(meaning));
    }

    [Theory]
    [InlineData("hold", "it neither moves nor attacks, but strikes back.")]
    [InlineData("armour=2", "Armour 2")]
    public void A_unit_explains_what_its_states_do(string state, string meaning)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "Han Scouts" c4 {state}
            enemy
              "Xiang Yu" c1
            """);
        battle.Stage.Get<UnitStatus>().SetUnitParams(battle.GetUnit(2, 3));
        Assert.Contains(battle.Test.Texts, text => text.Contains(meaning));
    }

    [Theory]
    [InlineData("", "Hold · 1½ rounds left")]
    [InlineData("end turn", "Hold · 1 round left")]
    [InlineData("end turn\nend turn", "Hold · 1 turn left")]
    public void A_unit_shows_how_long_a_state_still_lasts(string turns, string name)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "Han Spearmen" c4 hold*3 shield
            enemy
              "Xiang Yu" c1

            {turns}
            """);
        battle.Stage.Get<UnitStatus>().SetUnitParams(battle.GetUnit(2, 3));
        Assert.Contains(name, battle.Test.Texts);
        Assert.Contains("Shield", battle.Test.Texts);
    }

    [Theory]
    [InlineData("Fill every lit cell.", "c6", "b5", "")]
    [InlineData("No room for its shape.", "a6", "a5", "")]
    [InlineData("Confusion forbids it.", "c6 confusion", "b5", "c5")]
    [InlineData("Stone takes no part.", "c6", "b5 stone", "c5")]
    [InlineData("Once per battle.", "c6", "b5", "c5")]
    public void A_formation_says_what_keeps_it_from_being_called_and_that_it_can_be_called_once(string reason, string leader, string first, string second)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" {leader}
              "Han Spearmen" {first}
              "Qin Conscripts" {(second.Length > 0 ? second : "hand")}
            enemy
              "Xiang Yu" c1
            """);
        battle.Test.Tap("Button_Formation");
        battle.Test.RunSeconds(0.5);
        Assert.Contains(reason, battle.Test.Texts);
    }

    [Fact]
    public void A_formation_that_is_read_while_the_opponent_plays_is_shown_on_the_board_as_soon_as_it_can_be_called()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.RunSeconds(2);
        battle.Test.Tap("Button_Formation");
        battle.WaitForTurn();

        Assert.True(battle.Stage.Get<FormationWindow>().IsWindowActive);
        var tiles = battle.Stage.Get<BattleField>().GetTileBase;
        Assert.Equal(
            battle.Me.leader.formations[0].coordinates[0].Range().ToHashSet(),
            battle.Game.data.board.boardData.Select(cell => cell.pos).Where(cell => tiles.IsHighlighted(cell, TileLayerLevel.SelectUnit)).ToHashSet());
    }

    [Fact]
    public void The_panel_of_a_unit_shows_every_blow_once_it_has_been_seen()
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Liu Bang" a6
              "Han Spearmen" c5
            enemy
              "Xiang Yu" c1
              "Han Spearmen" c4
            end turn
            move c4 c5
            """);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(), 30);
        var battle = test.Stage.Get<GameManager>();
        test.RunUntil(() => battle.BattleData.turnPlayer != battle.BattleData.myActor, 30);
        test.Tap(GetNodeName(new Position(2, 4)));
        test.RunUntil(() => test.Texts.Contains("Reach"));
        Assert.Equal("4", GetHealth());

        test.RunUntil(() => GetHealth() == "2", 30);
        Assert.Equal(2, battle.GetAllUnitsPos(new(2, 4))!.NowHP);

        string GetHealth() => test.Find("UnitStatus").DescendantsAndSelf().SelectMany(node => node.GetAllInChildren<Text>())
            .Last(text => text.Value.Length == 1).Value;
    }

    [Fact]
    public void The_panel_of_a_unit_makes_way_when_it_walks()
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Liu Bang" c6
              "Han Spearmen" a4
              "Han Spearmen" b4
            enemy
              "Xiang Yu" c1
              "Xu Chu" c3
              "Chu Spearmen" e2
              "Chu Spearmen" a2
            end turn
            move e2 e3
            move c3 d4
            move a2 a3
            """);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(), 30);
        var battle = test.Stage.Get<GameManager>();
        test.RunUntil(() => battle.GetAllUnitsPos(new(4, 2)) is not null, 30);
        test.Tap(GetNodeName(new Position(2, 2)));
        test.RunSeconds(0.3);
        Assert.False(IsCellCovered(2, 2));

        test.RunUntil(() => battle.GetAllUnitsPos(new(0, 2)) is not null, 30);
        Assert.False(IsCellCovered(3, 3));

        bool IsCellCovered(int x, int y) => test.Find("UnitStatus").Bounds.Contains(test.Find(GetNodeName(new Position(x, y))).Bounds.Center);
    }

    [Theory]
    [InlineData(1, "UnitStatus")]
    [InlineData(2, "CenterCard")]
    public void A_card_that_burns_while_it_is_read_is_no_longer_explained(int taps, string panel)
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Liu Bang" c6
              "Han Spearmen" hand
            enemy
              "Xiang Yu" c1
              "Raiders of Pengcheng" a5
              "Chu Spearmen" e2
            end turn
            move e2 e3
            move a5 a6
            """);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(), 30);
        var battle = test.Stage.Get<GameManager>();
        test.RunUntil(() => battle.GetAllUnitsPos(new(4, 2)) is not null, 30);
        var card = battle.GetMyParams().unitparams.Single(unit => unit.GetUnitStatus() == UNIT_STATUS.HAND);
        for (; taps > 0; taps--)
        {
            test.Tap(GetNodeName(card.qaUnit));
            test.RunSeconds(0.3);
        }
        Assert.True(IsVisible());

        test.RunUntil(() => card.GetUnitStatus() == UNIT_STATUS.DESTROY && !card.GetView().Node.Active, 30);
        test.RunSeconds(0.5);
        Assert.False(IsVisible());

        bool IsVisible() => test.Root.DescendantsAndSelf().Any(node => node.Name == panel && node.ActiveInTree);
    }

    [Theory]
    [InlineData("HandB/Face", "CenterCard")]
    [InlineData("Button_Formation", "FormationWindow")]
    [InlineData("Button_BattleLog", "BattleLogVeil")]
    [InlineData("EmotionArea", "SceneGameEmotion")]
    public void A_double_tap_does_not_close_what_it_opens(string element, string opened)
    {
        using var battle = new ScenarioScreen("""
            player points 10
              "Zhuge Liang" c6
              "War Drum" hand
            enemy
              "Xiang Yu" c1
            """);
        battle.DoubleTap(battle.Test.Find(element).Bounds.Center);
        battle.Test.RunSeconds(0.5);
        Assert.True(battle.Test.Root.Find(opened) is { ActiveInTree: true });
    }

    [Fact]
    public void A_formation_called_before_its_window_has_come_up_does_not_end_the_turn()
    {
        using var battle = new ScenarioScreen("""
            player
              "Xiang Yu" c6
              "Chu Spearmen" c5
            enemy
              "Liu Bang" c1
            """);
        battle.Test.Tap("Button_Formation");
        battle.Test.Tap("Button_TurnEnd"); // lies where the window's own button will be
        battle.Test.RunSeconds(0.5);
        Assert.DoesNotContain(battle.Manager.game.GetAllOperations(), static operation => operation is OpTurnEnd);
    }

    [Fact]
    public void Back_closes_what_is_open_before_it_opens_the_menu()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var test = battle.Test;
        test.Tap("Button_BattleLog");
        test.RunSeconds(1);
        battle.Stage.Get<FormationWindow>().ViewFormationWindow(true);
        test.RunSeconds(1);

        test.Back();
        test.RunSeconds(1);
        Assert.False(battle.Stage.Get<BattleLogTableViewController>().IsOpen);
        Assert.True(battle.Stage.Get<FormationWindow>().IsWindowActive);
        test.Back();
        test.RunSeconds(1);
        Assert.False(battle.Stage.Get<FormationWindow>().IsWindowActive);
        test.Back();
        test.WaitFor(SceneName.SceneGameMenu);

        test.Tap("Button_Retire");
        test.WaitFor(SceneName.SceneGameMenuRetire);
        test.Tap("SceneGameMenuRetire/Button_Retire");
        test.RunSeconds(1);
        Assert.Equal(battle.Game.data.myActor, Assert.IsType<OpRetire>(Assert.Single(battle.TakeNewOperations())).user);
    }

    [Fact]
    public void A_story_battle_with_a_turn_limit_shows_it()
    {
        var start = PracticeBattles.Create(1);
        start.ruleId = (byte)Array.Find(GameData.Build().sd_GameRule, rule => rule.turn == 8)!.ID;
        using var battle = InteractiveBattle.PlayToFirstTurn(start);
        Assert.Contains("Turn 1 · Yours", battle.Test.Texts);
        battle.Stage.BattleSettings.battle_type = BattleKind.STORY;
        battle.EndTurnAndWait();
        Assert.Contains("Turn 2 of 8 · Yours", battle.Test.Texts);
    }

    [Fact]
    public void Settings_are_kept_though_the_battle_ends_behind_the_menu()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var test = battle.Test;
        test.Tap("Button_Menu");
        test.WaitFor(SceneName.SceneGameMenu);
        test.Tap("Button_Battle_On");
        battle.Stage.Get<BattleOperationCore>().OperationCore(new OpRetire(battle.Game.data.myActor, 0));
        test.WaitFor(SceneName.SceneGameResult);
        Assert.Equal(1, battle.Stage.LocalStore.GetSetting().battle);
    }

    static byte[] CreateSlots(params byte[] first) => [.. first, .. new byte[12 - first.Length]];
}
