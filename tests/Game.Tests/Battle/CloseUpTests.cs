using Morvesk.Gallery;
using staticdata;

namespace Morvesk.Tests;

public sealed class CloseUpTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(2, 3, 3, 0, 8, 9)] // Chu Spearmen, unhurt
    [InlineData(2, 3, 3, 1, 8, 6)]
    [InlineData(3, 3, 3, 1, 6, 5)] // Black Steed Riders
    [InlineData(6, 5, 5, 0, 3, 4)] // Tower Ship
    [InlineData(1, 19, 5, 0, 3, 4)] // a leader who has been hurt before
    [InlineData(1, 10, 10, 0, 9, 10)]
    public void Soldiers_show_how_much_health_is_left(int kind, int printed, int healthBefore, int damage, int soldiers, int standing)
    {
        var size = TroopSize.Of(kind, printed, healthBefore, damage);
        Assert.Equal((soldiers, standing), (size.Soldiers, Enumerable.Range(0, size.Soldiers + 1).Count(figure => figure < size.Standing)));
    }

    [Theory]
    [InlineData("Chu Spearmen", "Chu Lancers", false, true, 2)]
    [InlineData("Chu Lancers", "Chu Spearmen", false, false, 1)]
    [InlineData("Siege Bow", "Chu Spearmen", true, false, 3)]
    [InlineData("Siege Bow", "Zhongli Mo", true, true, 5)]
    [InlineData("Zhongli Mo", "Chu Spearmen", true, false, 6)]
    [InlineData("Zhongli Mo", "Zhongli Mo", true, true, 7)]
    [InlineData("Zhongli Mo", "Siege Bow", true, true, 8)]
    public void The_course_of_a_fight_follows_the_weapons(string attacker, string target, bool isRanged, bool hasCounterattack, int type) =>
        Assert.Equal(type, FightClips.GetAttackType(GetModel(attacker), GetModel(target), isRanged, hasCounterattack));

    [Fact]
    public void The_players_unit_is_shown_below_even_when_the_opponent_attacks()
    {
        var scene = Open();
        var fight = test.Stage.Run(() => scene.Fight(isOwnAttack: false, "Black Steed Riders", "Chu Spearmen", damage: 1, counterDamage: 1, isRanged: false));
        test.RunSeconds(1);
        Assert.Equal("Chu Spearmen", test.Root.Find("PlaqueOwn")!.GetAllInChildren<Text>().First().Value);
        Assert.Equal("Black Steed Riders", test.Root.Find("PlaqueOther")!.GetAllInChildren<Text>().First().Value);
        test.RunUntil(() => fight.IsDone);
    }

    [Fact]
    public void Spears_are_seen_to_strike_first_at_riders_that_attack_them()
    {
        test.Stage.Assets.Source = new StickFigures(test.Stage.Assets.Source!);
        test.Stage.LocalStore.SetSetting(new() { battle = 1 });
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Liu Bang" c6
              "Black Steed Riders" d4
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" d3

            move d4 d3
            """);
        test.RunUntil(() => test.Root.Find("PlaqueOwn") is not null, 20);
        test.RunUntil(() => GetHealth("PlaqueOwn") == "1", 2);
        Assert.Equal("3", GetHealth("PlaqueOther"));
        test.RunUntil(() => GetHealth("PlaqueOther") == "0", 2);

        string GetHealth(string plaque) => test.Root.Find(plaque)!.GetAllInChildren<Text>().Last().Value;
    }

    [Fact]
    public void An_archer_who_rides_at_an_enemy_fights_hand_to_hand()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Li Guang" b4
            enemy
              "Xiang Yu" c1
              "Chu Lancers" b3

            move b4 b3
            """);
        Assert.Contains($"effect {SE.MeleeHit}", battle.Test.Sounds);
        Assert.DoesNotContain($"effect {SE.ShotHit}", battle.Test.Sounds);
    }

    [Fact]
    public void A_unit_that_cannot_strike_back_adds_no_blow_and_no_time()
    {
        var scene = Open();
        var startTime = test.Stage.Clock.Now;
        test.Run(() => scene.Fight(isOwnAttack: true, "Chu Spearmen", "Black Steed Riders", damage: 99, counterDamage: null, isRanged: false));
        Assert.Equal(2.1, test.Stage.Clock.Now - startTime, 0.2);
        // The one blow is heard once more when the board shows it.
        Assert.Equal(2, test.Sounds.Count(static sound => sound == $"effect {SE.MeleeHit}"));
    }

    [Fact]
    public void A_tap_ends_a_fight_at_once_and_the_battle_is_back()
    {
        var fight = Fight(damage: 1);
        test.RunSeconds(0.2);
        test.Tap("FormationSkip");
        test.RunFrames(2);
        Assert.True(fight.IsDone);
        AssertBattleRestored();
    }

    [Fact]
    public void A_leaders_last_fight_cannot_be_skipped_and_takes_four_seconds()
    {
        var fight = Fight(damage: 99);
        test.RunSeconds(1);
        Assert.False(IsVisible("FormationSkip"));
        Assert.False(fight.IsDone);
        test.RunUntil(() => fight.IsDone, 3);
        Assert.Contains($"effect {SE.LeaderDeath}", test.Sounds);
        AssertBattleRestored();
    }

    [Fact]
    public void A_battle_is_fought_to_its_end_with_all_fights_in_close_up()
    {
        using var battle = new InteractiveBattle(PracticeBattles.Create(2));
        battle.Stage.Assets.Source = new StickFigures(battle.Stage.Assets.Source!);
        battle.Stage.LocalStore.SetSetting(new() { battle = 1 });
        battle.Finish();
        Assert.InRange(battle.Test.Sounds.Count(sound => sound == $"effect {SE.TroopClash}"), 2, int.MaxValue);
    }

    [Fact]
    public void Fights_leave_nothing_on_the_stage()
    {
        var scene = Open();
        test.Run(() => scene.Fight(isOwnAttack: true, "Chu Spearmen", "Chu Lancers", damage: 1, counterDamage: 1, isRanged: false));
        var before = Count(test.Root);
        for (var i = 0; i < 5; i++)
            test.Run(() => scene.Fight(isOwnAttack: i % 2 == 0, "Chu Spearmen", "Chu Lancers", damage: 1, counterDamage: 1, isRanged: false));
        Assert.Equal(before, Count(test.Root));

        static int Count(Node node) => 1 + node.Children.Sum(Count);
    }

    /// <summary>A faster game does not load faster, so real seconds count as well.</summary>
    [Theory]
    [InlineData(30, 1)]
    [InlineData(60, 1)]
    [InlineData(60, 8)]
    public void A_scene_that_never_ends_is_cut_short(int rate, float speed)
    {
        using var game = GameStage.Start(allowErrors: true);
        game.FrameRate = rate;
        game.Define(nameof(CloseUpScene), static node => new CloseUpScene(node));
        game.SetScene(nameof(CloseUpScene));
        game.Stage.Clock.Scale = speed;
        var startTime = game.Stage.Clock.RealNow;
        var scene = game.Stage.Run(() => game.Stage.Get<CloseUp>().Play("Endless", static _ => Wait.Until(static () => false)));
        game.RunUntil(() => scene.IsDone, 12);
        Assert.Equal(10, game.Stage.Clock.RealNow - startTime, 0.1);
    }

    [Theory]
    [InlineData("Xu Chu", "Guan Yu", 5.9)]
    [InlineData("Xu Chu", null, 3.6)]
    [InlineData(null, "Xu Chu", 3.6)]
    public void A_duel_ends_in_time_even_when_nobody_answers(string? own, string? other, double seconds)
    {
        var scene = Open();
        // Twice, since the second one must not remember the first.
        for (var i = 0; i < 2; i++)
        {
            var startTime = test.Stage.Clock.Now;
            test.Run(() => scene.Duel(own, other, isOwnChallenge: own is not null, isOwnDead: other is not null, isOtherDead: false));
            Assert.Equal(seconds, test.Stage.Clock.Now - startTime, 0.2);
        }
        AssertBattleRestored();
    }

    [Fact]
    public void A_challenger_whom_nobody_answers_has_the_last_word()
    {
        var scene = Open();
        var duel = test.Stage.Run(() => scene.Duel(null, "Xu Chu", isOwnChallenge: false));
        var message = Array.Find(test.Stage.SD.sd_CardMessage, row => row.name == "Xu Chu")!;
        test.RunSeconds(1);
        Assert.Contains(message.Message_duel, test.Texts);
        test.RunSeconds(1.5);
        Assert.Contains(message.Message_duelWin, test.Texts);
        test.RunUntil(() => duel.IsDone);
    }

    [Fact]
    public void An_ambush_is_over_soon()
    {
        Open();
        var startTime = test.Stage.Clock.Now;
        test.Run(() => test.Stage.Get<AbilityBattleManager>().PlayHukuhei());
        Assert.Equal(1.9, test.Stage.Clock.Now - startTime, 0.2);
    }

    Routine Fight(int damage)
    {
        var scene = Open();
        return test.Stage.Run(() => scene.Fight(isOwnAttack: true, "Xiang Yu", "Liu Bang", damage, counterDamage: 1, isRanged: false));
    }

    CloseUpScene Open()
    {
        test.Stage.Assets.Source = new StickFigures(test.Stage.Assets.Source!);
        test.Define(nameof(CloseUpScene), static node => new CloseUpScene(node));
        test.SetScene(nameof(CloseUpScene));
        test.Stage.Get<GameLock>().ReleaseMask();
        return (CloseUpScene)test.Screen!;
    }

    void AssertBattleRestored()
    {
        Assert.Null(test.Root.Find("Fight"));
        Assert.False(IsVisible("FormationSkip") || IsVisible("GameLock"));
        var layers = test.Stage.Get<BattleLayers>();
        Assert.All([layers.Background, layers.Board, layers.Signs, layers.Panels], static layer => Assert.Equal(1, layer.Get<Group>()!.Opacity));
    }

    bool IsVisible(string name) => test.Root.Find(name) is { Active: true };

    Model GetModel(string card) => Array.Find(test.Stage.SD.sd_Model, row => row.ID == Array.Find(test.Stage.SD.sd_Card, other => other.name == card)!.bushou_id)!;
}
