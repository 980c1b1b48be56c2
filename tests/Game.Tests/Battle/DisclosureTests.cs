using Morvesk.Gallery;
using QaGameLib.BattleCore;
using R3;

namespace Morvesk.Tests;

/// <summary>What a player is told while something happens: no more than is true, and no more than they can see.</summary>
public sealed class DisclosureTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_guard_shows_its_own_loss(bool hasCloseUps)
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c5 3/9
              "Shield Brothers" a6 2/4 guard armour=1
            enemy
              "Xiang Yu" c1
              "Qin Conscripts" c4 2/9
            """, stage => stage.LocalStore.SetSetting(new() { battle = hasCloseUps ? 1 : 0 }));
        var guard = battle.GetUnit(0, 5);
        var losses = new HashSet<string>();
        battle.Post(new OpMove(battle.GetUnit(2, 4).GetUID(), 2, 3));
        battle.Test.RunUntil(() =>
        {
            losses.UnionWith(battle.Test.Texts.Where(static text => text.StartsWith('-')));
            return IsIdle(battle);
        }, 30);
        Assert.Equal((3, 3), (guard.qaUnit.HP(), guard.NowHP));
        Assert.Contains("-1", losses);
        Assert.DoesNotContain("-2", losses);
    }

    [Fact]
    public void Cards_are_counted_as_they_come()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Zhang Liang" hand
              "Han Spearmen" deck
              "Han Spearmen" deck
              "Han Spearmen" deck
            enemy
              "Xiang Yu" c1
            """);
        var counts = new List<int>();
        battle.Post(new OpUseCard(battle.GetCard("Zhang Liang").GetUID(), new(0, 5), null));
        battle.Test.RunUntil(() =>
        {
            var count = battle.Manager.GetHandNum(battle.Manager.BattleData.myActor);
            if (counts.Count == 0 || counts[^1] != count)
                counts.Add(count);
            return IsIdle(battle);
        }, 30);
        Assert.Equal([1, 0, 1, 2], counts);
    }

    [Theory]
    [InlineData("Dian Wei", "play \"The Art of War\"\nchoose \"Dian Wei\"")] // from the top of the deck, where the next one is thrown away
    [InlineData("Tunnel Diggers", "play \"Retreat Banner\" on c3")] // out of ambush
    public void The_log_does_not_name_a_card_that_only_the_opponent_has_seen(string card, string moves)
    {
        var (battle, log) = OpenWithLog($"""
            player
              "Liu Bang" c6
              "Han Spearmen" deck
            enemy points 9
              "Xiang Yu" c1
              "Tunnel Diggers" c3 ambush
              "The Art of War" hand
              "Retreat Banner" hand
              "Dian Wei" deck
              "Dian Wei" deck
              "Dian Wei" deck
              "Dian Wei" deck
              "Dian Wei" deck

            end turn
            {moves}
            """);
        using (battle)
        {
            Assert.Single(log, static line => line.text == "A card joined the hand.");
            Assert.DoesNotContain(log, line => line.text.Contains(card) || battle.Manager.GetAllUnitParamID(line.uid)?.GetCardData().name == card);
        }
    }

    [Fact]
    public void The_log_says_why_a_unit_turned_back_at_the_far_edge()
    {
        var (battle, log) = OpenWithLog("""
            player
              "Liu Bang" c6
              "Han Spearmen" a2
              "Chu Lancers" b3
            enemy
              "Xiang Yu" e1

            move "Chu Lancers" b2
            move "Han Spearmen" a1
            """);
        using (battle)
            Assert.Equal(["Han Spearmen turned back. Only riders break through."], log.Select(static line => line.text));
    }

    [Fact]
    public void Only_the_opponents_moves_are_shown_faster()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        var (clock, data) = (battle.Stage.Clock, battle.Manager.BattleData);
        Assert.Equal(1, clock.Speed);
        battle.Test.Tap("Button_TurnEnd");
        battle.Test.RunUntil(() => data.turnPlayer == data.enemyActor);
        battle.Test.RunFrames(2);
        Assert.Equal((1, 1.5f), (clock.Scale, clock.Speed));
        battle.WaitForTurn();
        Assert.Equal(1, clock.Speed);
    }

    static (ScenarioScreen, List<BattleLog>) OpenWithLog(string text)
    {
        var log = new List<BattleLog>();
        return (new(text, stage => stage.Run(async () =>
        {
            await Wait.Until(() => stage.Root.GetAllInChildren<ScenarioBattle>().Any());
            stage.Get<BattleLoopManager>().ObservableBattleLog().Subscribe(log.AddRange);
        })), log);
    }

    static bool IsIdle(ScenarioScreen battle) => battle.Stage.Get<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand();
}
