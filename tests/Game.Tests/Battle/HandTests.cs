using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>What the player sees of the cards.</summary>
public sealed class HandTests
{
    [Theory]
    [InlineData(2, 6, true, -77.5f, 129.75f, 0.85f)]
    [InlineData(2, 6, false, -77.5f, 150.25f, -0.85f)]
    [InlineData(0, 9, true, -210, 123.25f, 4.6f)]
    [InlineData(9, 10, true, 108, 123.25f, -4.6f)]
    public void Cards_fan_out(int index, int count, bool isMine, float x, float y, float angle)
    {
        Assert.Equal(new Vector2(x, y), HandLayout.Position(index, count, isMine));
        Assert.Equal(angle, HandLayout.Angle(index, count, isMine));
    }

    [Theory]
    [InlineData(8, 32, 150)]
    [InlineData(0, 32, 1)]
    public void A_deck_is_as_high_as_its_number_of_cards(int left, int all, float height)
    {
        using var test = new TestStage();
        var pile = new DeckPile(test.Stage.Root);
        pile.Show(left, all);
        Assert.Equal(height, pile.Height);
    }

    [Fact]
    public void No_time_is_lost_after_the_last_card_leaves_the_hand()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var (hand, side) = (battle.Stage.Get<CanvasCardUI>(), battle.Game.data.myActor);
        while (hand.MyHand.Count > 1)
            battle.Test.Run(() => hand.RemoveUnit_NoEffect(hand.MyHand[0], side));

        Assert.InRange(MeasureSeconds(battle, () => hand.RemoveUnit(hand.MyHand[0], side)), 0.84, 0.87);
    }

    [Fact]
    public void A_card_that_is_drawn_into_a_full_hand_burns()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Qin Conscripts");
        var hand = battle.Stage.Get<CanvasCardUI>();
        // A turn brings one card at least, and nobody plays any.
        while (battle.Me.trash.Length == 0)
        {
            Assert.InRange(hand.MyHand.Count, 1, 9);
            battle.Test.Tap("Button_TurnEnd");
            battle.Test.RunSeconds(1);
            battle.WaitForTurn();
        }
        Assert.Equal(battle.Me.hand.Select(card => card.uid).Order(), hand.MyHand.Select(card => card.GetUID()).Order());
    }

    [Fact]
    public void No_card_is_shaded_while_the_first_player_is_exchanging_cards()
    {
        using var battle = new InteractiveBattle(PracticeBattles.Create(1));
        battle.Test.RunUntil(() => battle.Stage.Get<InitializeDraw>().CanAccept, 30);
        battle.Test.RunSeconds(2);
        Assert.Equal(battle.Game.data.myActor, battle.Game.data.turnPlayer);
        Assert.All(battle.Me.hand, card => Assert.False(battle.Test.Find(GetNodeName(card)).Find("Shade")!.ActiveInTree));
    }

    [Fact]
    public void Dragging_a_card_that_is_too_expensive_only_shows_the_reason()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("Zhou Yu");
        var card = battle.Me.hand.First(card => card.CheckUseCard() == Playability.TooExpensive);
        battle.Test.Press(GetNodeName(card));
        battle.Test.Move(new(0, 500));
        battle.Test.RunSeconds(0.3f);

        Assert.Contains("Not enough points", battle.Test.Texts);
        Assert.False(battle.Stage.Get<BattleField>().HasTargets);
        battle.Test.Release();
        Assert.Empty(battle.TakeNewOperations());
    }

    [Fact]
    public void The_outermost_card_of_a_full_hand_can_be_read_when_it_is_chosen()
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
            {string.Concat(Enumerable.Repeat("  \"Qin Conscripts\" hand\n", 9))}
            enemy
              "Xiang Yu" c1
            """);
        var card = battle.Stage.Get<CanvasCardUI>().MyHand[0];
        battle.Test.Tap(GetNodeName(card.qaUnit));
        battle.Test.RunSeconds(0.5);
        Assert.InRange(card.GetView().Face.DescendantsAndSelf()
            .Where(node => node.ActiveInTree && node.GetAllInChildren<Text>().Any()).Min(node => node.Bounds.Left), -320, 0);
    }

    [Fact]
    public void A_player_with_no_cell_left_for_a_card_is_told_so_until_somebody_makes_room()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Qin Conscripts" a6
              "Qin Conscripts" b6
              "Qin Conscripts" d6
              "Qin Conscripts" e6
              "Han Spearmen" hand
            enemy
              "Xiang Yu" c1
            """);
        var card = battle.GetCard("Han Spearmen");
        battle.Test.Tap(GetNodeName(card.qaUnit));
        battle.Test.RunSeconds(0.3);
        Assert.Contains("No room: move ahead", battle.Test.Texts);
        Assert.False(card.CheckUseCard());

        battle.Test.DragTo(GetNodeName(new Position(0, 5)), GetNodeName(new Position(0, 4)));
        battle.Test.RunSeconds(3);
        Assert.True(card.CheckUseCard());
        battle.Test.DragTo(GetNodeName(card.qaUnit), GetNodeName(new Position(0, 5)));
        battle.Test.RunSeconds(1);
        Assert.Equal(UNIT_STATUS.FIELD, card.qaUnit.status);
    }

    [Fact]
    public void A_treasure_is_played_from_its_large_card()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn("The Art of War");
        var card = battle.EndTurnsUntilPlayable("The Art of War");
        battle.Test.Tap(GetNodeName(card));
        battle.Test.RunSeconds(0.3f);
        battle.Test.Tap("Card_Departure");

        Assert.Equal(card.uid, Assert.IsType<OpUseCard>(Assert.Single(battle.TakeNewOperations())).u);
    }

    [Fact]
    public void A_card_taken_from_the_opponents_hand_stays_in_the_players()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Lord Xinling" hand
              "Han Spearmen" hand
            enemy
              "Xiang Yu" c1
              "Qin Conscripts" hand
            play "Lord Xinling" b6
            """);
        battle.Test.Run(() => battle.Stage.Get<CanvasCardUI>().UpdatePosition(battle.Manager.BattleData.enemyActor));

        Assert.Equal(HandLayout.Position(1, 2, isMine: true), battle.GetCard("Qin Conscripts").GetView().Node.Position);
    }

    [Fact]
    public void A_unit_for_which_the_opponents_hand_has_no_room_burns_in_full_view()
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, $"""
            game
            player points 9
              "Liu Bang" c6
              "Retreat Banner" hand
            enemy
              "Xiang Yu" c1
              "Han Spearmen" c3
            {string.Concat(Enumerable.Repeat("  \"Qin Conscripts\" hand\n", 9))}
            play "Retreat Banner" on c3
            """);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<UnitView>()
            .Any(card => card.Unit.GetCardData().name == "Han Spearmen" && card.Face.ActiveInTree), 30);
    }

    [Theory]
    [InlineData("Jiang Wei", """
        player
          "Liu Bang" c6
          "Jiang Wei" hand
          "Qin Conscripts" hand
        enemy points 9
          "Xiang Yu" c1
          "Xu Chu" hand
        end turn
        play "Xu Chu" b1
        """)]
    [InlineData("Han Spearmen", """
        player points 9
          "Liu Bang" c6
          "Han Spearmen" hand
          "Qin Conscripts" hand
        enemy
          "Xiang Yu" c1
          "Chu Spearmen" b6 5/5 ambush
        play "Han Spearmen" b6
        """)]
    public void A_unit_that_falls_in_a_duel_or_an_ambush_leaves_no_gap_in_the_hand(string name, string text)
    {
        using var battle = new ScenarioScreen(text);
        Assert.Equal(UNIT_STATUS.DESTROY, battle.GetCard(name).GetUnitStatus());
        Assert.Equal([battle.GetCard("Qin Conscripts")], battle.Stage.Get<CanvasCardUI>().MyHand);
    }

    static double MeasureSeconds(InteractiveBattle battle, Func<Task> movement)
    {
        var start = battle.Stage.Clock.Now;
        battle.Test.Run(movement);
        return battle.Stage.Clock.Now - start;
    }
}
