using Morvesk.Arena.Scenarios;

namespace Morvesk.Rules.Tests;

public class AbilityTests
{
    // Each side has a unit left and right, and one card in every other zone.
    const string Cards = """
        card Left spears 1/1
        card Right swords 1/1
        card Kept riders 1/1
        card Stacked archers 1/1
        card Lost engine 1/1
        card Left' spears 1/1
        card Right' swords 1/1
        card Kept' riders 1/1
        card Stacked' archers 1/1
        card Lost' engine 1/1

        """;

    const string Sides = """

        player
          Leader c6
          Left b5
          Right d5 ambush
          Kept hand
          Stacked deck
          Lost trash
          Caller hand
        enemy
          Rival c1 3/15
          Left' b3
          Right' d2
          Kept' hand
          Stacked' deck
          Lost' trash
        """;

    [Theory]
    [InlineData("1", "Caller")]
    [InlineData("2", "Rival")]
    [InlineData("3", "Leader")]
    [InlineData("4", "Right' Left'")]
    [InlineData("5", "Left Right Caller")]
    [InlineData("6", "Rival Right' Left'")]
    [InlineData("7", "Left Right Caller Leader")]
    [InlineData("10", "Stacked'")]
    [InlineData("11", "Stacked")]
    [InlineData("12", "Lost'")]
    [InlineData("13", "Lost")]
    [InlineData("14 take 2", "Right' Left'")]
    [InlineData("15 take 0", null)]
    [InlineData("18", "Kept'")]
    [InlineData("19", "Kept")]
    [InlineData("50", "Rival Right' Left' Left Right Caller Leader")]
    [InlineData("99 cells 0,-1 1,0 0,-3", "Left' Left Leader")]
    [InlineData("101 cells 0,-1 1,0 0,-3", "Left Leader")]
    [InlineData("103 cells 0,-1 0,-3 0,-3", "Left' Left'")]
    [InlineData("50 types spears swords", "Right' Left' Left Right Caller")]
    [InlineData("50 others spears swords", "Right' Left' Left Right")]
    [InlineData("7 without ambush", "Left Caller Leader")]
    public void A_target_rule_finds_its_targets(string rule, string? targets) =>
        Assert.Equal(targets, PlayAndFindTargets($"card Caller spears 1/1\n  CAME_ON {rule}: 1", "b6"));

    [Theory]
    [InlineData("8", "on Left' Right'", "Right' Left'")]
    [InlineData("9", "on Left Leader", "Left Leader")]
    [InlineData("52", "on Rival Left", "Rival Left")]
    [InlineData("8 without paralysis types spears", "on Right'", null)]
    [InlineData("202", "on b5 c6", "Left Leader")]
    [InlineData("202 cells 0,0 1,1 0,1", "on b5 a5", "Left Caller Leader")]
    [InlineData("212 cells 0,0 0,-1 0,-2", "on b5", "Left' Left")]
    [InlineData("213 cells 0,0 0,-1 0,-2", "on b5", "Left")]
    [InlineData("214 cells 0,0 0,-1 0,-2", "on b5", "Left'")]
    [InlineData("204", "on b3", null)]
    [InlineData("8", "", null)]
    public void A_player_chooses(string rule, string choice, string? targets) =>
        Assert.Equal(targets, PlayAndFindTargets($"card Caller spears 1/1\n  CAME_ON {rule} take 2: 1", $"b6 {choice}"));

    [Theory]
    [InlineData("1 6 0 3 3", true)] // three enemies on the field
    [InlineData("1 6 0 0 2", false)]
    [InlineData("1 7 Blades 2 2", true)] // the caller and a sword
    [InlineData("1 13 0 1 1", true)]
    [InlineData("1 0 0 13 13", true)] // every card of the battle
    [InlineData("2 1 1 20 99", true)] // own leader's health
    [InlineData("2 2 1 15 15", true)] // the other leader's
    [InlineData("2 2 2 3 3", true)] // the other leader's attack
    [InlineData("3 Blades", false)] // nobody set it off
    [InlineData("4 1 0 0", true)] // cards played before this one
    [InlineData("4 4 0 9", false)] // points left
    [InlineData("5 Brave", false)] // the caller carries none of these states
    [InlineData("6 Left 1 1", true)]
    [InlineData("6 Left' 1 1", false)]
    [InlineData("6 Left' 1 2", true)]
    [InlineData("6 Kept 2 1", true)]
    [InlineData("6 Lost 3 1", true)]
    [InlineData("6 Stacked 4 1", true)]
    [InlineData("6 Left 5 1", false)]
    [InlineData("7 0 1 1", true)]
    public void A_condition_holds(string condition, bool holds) => Assert.Equal(
        holds ? "Caller" : null,
        PlayAndFindTargets($"types Blades swords\nstates Brave charge guard\ncard Caller swords 1/1\n  CAME_ON 1 if {condition}: 1", "b6"));

    [Fact]
    public void A_hand_card_shows_the_cells_that_its_ability_reaches()
    {
        var scenario = new Scenario("""
            card Torch spears 1/1
              CAME_ON 103 cells 0,-1 1,-1: 16 1
            card Bow archers 1/1
              CAME_ON 212 cells 0,0 0,1: 16 1
            player
              Leader c6
              Torch hand
            enemy
              Rival c1
              Bow hand
            """);
        var (torch, bow) = (scenario.Find("Torch"), scenario.Find("Bow"));
        Assert.Equal([new(1, 4), new(2, 4)], torch.AbilityPosition(new(1, 5)));
        Assert.False(torch.HasAbilityRangeFieldTarget());
        // The other side looks the other way.
        Assert.Equal([new(1, 2), new(1, 1)], bow.AbilityPositionFieldTarget(new(1, 2)));
    }

    [Theory]
    [InlineData("2 guard 1 1 10000 0", "Guard")]
    [InlineData("17 -1 2 1", "Attack down Health up")]
    [InlineData("24 Spears", "Spears")]
    [InlineData("48 Three", "Spears Swords Riders")]
    [InlineData("48 Four", "")] // too many to show
    [InlineData("16 1", "")]
    public void A_listed_card_explains_what_its_abilities_and_formations_bring(string effect, string names)
    {
        var scenario = new Scenario($"""
            list Three Spears Swords Riders
            list Four Spears Swords Riders Archers
            card Sage spears 1/1
              CAME_ON 1 cells 0,1: {effect}
              formation 0,0 7: {effect}
            player
              Leader c6
              Sage hand
            enemy
              Rival c1
            """);
        var (card, master) = (scenario.Find("Sage").sdata, scenario.Battle.master);
        Assert.Equal(names, Names(card.Abilities(master)[0].Dependency()));
        Assert.Equal(names, Names(card.Formations(master)[0].Dependency()));

        static string Names(IStaticData[] records) =>
            string.Join(' ', records.Skip(1).Select(record => record is AbilityContents state ? state.name : ((Card)record).name));
    }

    [Fact]
    public void A_duel_tosses_a_coin_for_each_point_of_both_sides()
    {
        var scenario = new Scenario("""
            card Champion swords 9/9 group 1
              CAME_ON 1: 4 1 0
            card Rogue riders 1/1 group 2
            player
              Leader c6
              Champion hand
            enemy
              Rival c1
              Rogue hand

            end turn
            end turn
            """);
        Assert.Null(scenario.Run());
        var random = scenario.Battle.data.random;
        var expected = new Xorshift(0);
        // The board's layout, the ability's own roll, then 10 coins a side.
        for (var i = 0; i < 1 + 1 + 20; i++)
            expected.Next();
        scenario.Battle.PostOperation(new OpUseCard(scenario.Find("Champion").uid, new(1, 5), null));
        Assert.Equal(expected.Next(), random.Next());
    }

    /// <summary>Plays the caller. Returns whom its ability reached, or nothing if it did not fire or was not allowed.</summary>
    static string? PlayAndFindTargets(string caller, string play)
    {
        var scenario = new Scenario($"{Cards}{caller}{Sides}\n\nplay Caller {play}");
        if (scenario.Run() != null)
            return null;
        var record = scenario.Records.LastOrDefault(record => record.type == TL_Type.ABILITY);
        return record == null ? null : string.Join(' ', record.values.Select(value => value.units!.sdata.name));
    }
}
