using System.Numerics;
using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>A card of the hand, large in the middle.</summary>
public class CenterCardTests
{
    [Theory]
    [InlineData("Guan Yu", "Send out", "When played | When it attacks | Zhang Fei 5 | Attack up")]
    [InlineData("Zhongli Mo", "Send out", "When played | When played (picture)")]
    [InlineData("War Drum", "Play", null)]
    [InlineData("Fire Jars", "Play", "When played | When played (picture) | Oil fire")]
    public void It_shows_page_by_page_what_a_card_does_and_offers_to_play_it(string name, string button, string? pages)
    {
        using var battle = new ScenarioScreen($"""
            player points 10
              "Zhuge Liang" c6
              "{name}" hand
            enemy
              "Xiang Yu" c1
            """);
        var card = battle.GetCard(name);
        for (var taps = card.IsSpell ? 1 : 2; taps > 0; taps--)
        {
            battle.Test.Tap(GetNodeName(card.qaUnit));
            battle.Test.RunSeconds(0.3);
        }

        Assert.Contains(button, battle.Test.Find("Card_Departure").GetAllInChildren<Text>().Select(text => text.Value));
        // A treasure has a price, but neither attack nor health.
        Assert.Equal(card.IsSpell ? 1 : 3, battle.Test.Find("CenterCard/Card").GetAllInChildren<Text>().Count(text => text.IsActive));
        if (pages is not null)
            Assert.Equal(pages, string.Join(" | ", CardPage.Of(card.qaUnit, battle.Manager.game.master).Select(Describe)));
    }

    [Theory]
    [InlineData("Retreat Banner", 1)]
    [InlineData("Han Spearmen", 2)]
    public void A_card_read_during_the_opponents_turn_can_be_played_from_there_once_it_is_affordable(string name, int taps)
    {
        using var battle = new ScenarioScreen($"""
            player points 1
              "Liu Bang" c6
              "{name}" hand
            enemy
              "Xiang Yu" d1
              "Chu Spearmen" b3
            """);
        for (; taps > 0; taps--)
            battle.Test.Tap(GetNodeName(battle.GetCard(name).qaUnit));
        battle.Test.RunSeconds(0.5);
        Assert.Null(battle.Test.Root.DescendantsAndSelf().FirstOrDefault(node => node is { Name: "Card_Departure", ActiveInTree: true }));

        var commands = battle.Stage.Get<BattleCommandManager>();
        battle.Post(new OpTurnEnd(battle.Manager.GetMyParams().Player.uid));
        battle.Test.RunUntil(() => battle.Manager.game.data.currentTurn == 2 && commands.IsEmpty && commands.EndCommand(), 30);
        battle.Test.Tap("Card_Departure");

        Assert.True(battle.Stage.Get<TargetUI>().TapActive || battle.Stage.Get<BattleField>().HasTargets);
    }

    [Theory]
    [InlineData("War Drum", 1, false)]
    [InlineData("War Drum", 1, true)] // another card is drawn meanwhile
    [InlineData("Han Spearmen", 2, false)]
    public void A_double_tap_on_its_button_does_not_also_end_the_turn(string name, int taps, bool isLocked)
    {
        using var battle = Deal(name);
        for (; taps > 0; taps--)
            battle.Test.Tap(GetNodeName(battle.GetCard(name).qaUnit));
        battle.Test.RunSeconds(0.5);
        if (isLocked)
            battle.Stage.Run(Lock);
        battle.DoubleTap(battle.Test.Find("Button_TurnEnd").Bounds.Center);
        battle.Test.RunSeconds(1);
        Assert.Null(battle.Stage.Get<DraggingUnit>().LargeCard);
        Assert.DoesNotContain(battle.Manager.game.GetAllOperations(), static operation => operation is OpTurnEnd);

        async Task Lock()
        {
            await Wait.RealSeconds(0.08f);
            battle.Stage.Get<GameLock>().SetMask();
            await Wait.RealSeconds(0.5f);
            battle.Stage.Get<GameLock>().ReleaseMask();
        }
    }

    [Theory]
    [InlineData(-130, 30, false)] // the leader stands behind it
    [InlineData(-60, -30, false)]
    [InlineData(0, 30, true)] // behind it is a cell that quick players may mean
    public void A_double_tap_on_Send_out_asks_for_a_cell(float x, float y, bool isCellTapped)
    {
        using var battle = Deal("Han Spearmen");
        var card = battle.GetCard("Han Spearmen");
        battle.DoubleTap(battle.Test.Find("HandB/Face").Bounds.Center);
        battle.Test.RunSeconds(0.5);
        battle.DoubleTap(battle.Test.Find("Card_Departure").Bounds.Center + new Vector2(x, y));
        Assert.Equal((card, true), (battle.Manager.selectedunitparam, battle.Stage.Get<BattleField>().HasTargets));
        Assert.Equal(isCellTapped, battle.Stage.Get<DraggingUnit>().TapCursorActive);
    }

    [Theory]
    [InlineData(-130, 30)] // the leader stands behind it
    [InlineData(0, -30)] // a tap there would cancel
    public void A_double_tap_on_Play_leaves_the_choice_of_a_target_to_the_player(float x, float y)
    {
        using var battle = Deal("Medicine Gourd");
        battle.Test.Tap("HandB/Face");
        battle.Test.RunSeconds(0.5);
        battle.DoubleTap(battle.Test.Find("Card_Departure").Bounds.Center + new Vector2(x, y));
        Assert.Equal((true, UNIT_STATUS.HAND), (battle.Stage.Get<TargetUI>().TapActive, battle.GetCard("Medicine Gourd").GetUnitStatus()));
    }

    [Fact]
    public void A_double_tap_on_Back_does_not_also_open_the_leaders_lines()
    {
        using var battle = Deal("War Drum");
        battle.Test.Tap("HandB/Face");
        battle.Test.RunSeconds(0.5);
        var behind = battle.Test.Find("EmotionArea").Bounds.Center;
        battle.DoubleTap(new(behind.X + 20, battle.Test.Find("Card_Cancel").Bounds.Bottom + 20));
        battle.Test.RunSeconds(0.5);
        Assert.Null(battle.Stage.Get<DraggingUnit>().LargeCard);
        Assert.Equal(SceneName.SceneGame, battle.Test.Screen!.SceneID);
    }

    static ScenarioScreen Deal(string card) => new($"""
        player points 10
          "Liu Bang" c6
          "{card}" hand
        enemy
          "Xiang Yu" c1
        """);

    static string Describe(CardPage page) => $"{page.Name}{(page.Card is { } other ? $" {other.cost}" : "")}{(page.Text is "" ? " (picture)" : "")}";
}
