namespace QaGameLib.BattleCore;

/// <summary>The states that the rules know exist, and end when they should.</summary>
static class StateRules
{
    // These do something when they are used, as often in a turn as "count" says.
    static readonly int[] Used = [StateId.Hunjin, StateId.DoubleAttack, StateId.Recovery, StateId.Volley];

    public static void Check(Examination data)
    {
        foreach (var state in data.SD.sd_AbilityContents)
        {
            data.Expect(state.count >= 1 || !Used.Contains(state.ID), state, "can never be used: its count is 0");
            // Cards change their cost, and feel the wind, wherever they are.
            var staysForGood = state.ID == StateId.Cost || StateId.IsArrowChange(state.ID);
            data.Expect(staysForGood != state.out_time.Contains(EndCode.LeavesField), state,
                staysForGood ? "must not end when a card leaves the board (out_time -1)" : "must end when a unit leaves the board (out_time -1)");
        }
        foreach (var filter in data.SD.sd_StateFilter)
            foreach (var id in filter.st)
                data.ExpectRow(data.Master.State(id), filter, "AbilityContents", id);
    }

    /// <summary>What a state needs of the effect that gives it. No death check follows, so none may take all health.</summary>
    public static void CheckGiven(Examination data, AbilityEffect effect, int state, int turns, int value)
    {
        switch (state)
        {
            case StateId.HealthUp or StateId.HealthBonus or StateId.Recovery:
                data.Expect(value >= 0, effect, $"lowers health by the state {state}; no one would notice if the unit died of it");
                data.Expect(state != StateId.HealthBonus || turns >= 99, effect, $"gives the state {state} for {turns} turns; it must last for good (99)");
                break;
            case StateId.Sacrifice:
                data.Expect(value >= 1, effect, "leaves the unit without health: the value of its state must be at least 1");
                break;
            case StateId.Volley:
                data.Expect(value >= 1, effect, $"gives {value} shots by its state; it must be at least 1");
                break;
            case StateId.OtherMoves:
                data.Expect(data.Master.Moves(value).Length > 0, effect, $"makes units move like the soldier type {value}, which cannot move");
                break;
            case StateId.OtherShots:
                data.Expect(data.Master.Shots(value).Length > 0, effect, $"makes units shoot like the soldier type {value}, which cannot shoot");
                break;
        }
    }
}
