using Morvesk.Arena.Scenarios;
using Morvesk.Content.Data.Writing;

namespace Morvesk.Rules.Tests;

/// <summary>What every state that acts can rely on.</summary>
public class StateTests
{
    [Theory]
    [InlineData("Spears", "STATE_MOVE DEAD")]
    [InlineData("Swords", "")]
    [InlineData("Leader", "STATE_MOVE DEAD")] // its guard, who takes the damage
    public void A_state_acts_only_on_its_occasion_and_removes_the_units_it_kills(string bearer, string expected)
    {
        var scenario = new Scenario("""
            player
              Leader c6 2/1
              Spears b4 1/1
              Swords d4 1/9
              Riders e5 1/1 guard
            enemy
              Rival c1
            """);
        var unit = scenario.Find(bearer);
        // Takes the place of the state that the rules ask at the end of a turn.
        var record = scenario.Battle.master.State(StateId.Recovery)!;
        unit.states.Add(new Poison().ApplyTo(unit, record, turns: 99, uses: 99, value: 1));
        scenario.Battle.PostOperation(new OpTurnEnd("player"));

        var records = scenario.Battle.GetTimelines().Select(record => record.type).Where(type => type is TL_Type.STATE_MOVE or TL_Type.DEAD);
        Assert.Equal(expected, string.Join(' ', records));
    }

    [Fact]
    public void Every_state_that_does_more_than_exist_is_listed()
    {
        var listed = Words.AllStates.Select(state => StateFactory.Get(state.Number).GetType()).ToHashSet();
        Assert.All(typeof(QaState).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(QaState)) && !type.IsAbstract), type =>
            Assert.True(listed.Contains(type), $"No unit ever bears {type.Name}: give it a line in StateFactory and a word in Words.States."));
    }

    sealed class Poison : QaState
    {
        protected override bool CanAct => unit.HPLocal() < 5;

        protected override void Act(QaValue value) => value.hpDown = unit.Damage(variable);
    }
}
