namespace QaGameLib.BattleCore;

/// <summary>Checks that states that act can be used, and that all end when their unit leaves the board, unless they stay with the card.</summary>
static class StateRules
{
    public static void Check(ValidationContext data)
    {
        foreach (var state in data.SD.sd_AbilityContents)
        {
            var kind = StateFactory.Get(state.ID);
            data.Expect(state.count >= 1 || kind.ActivatesOn == StateTiming.Never, state, "can never be used: its count is 0");
            data.Expect(kind.StaysWithCard != state.out_time.Contains(EndCode.LeftBoard), state,
                kind.StaysWithCard ? "must not end when a card leaves the board (out_time -1)" : "must end when a unit leaves the board (out_time -1)");
        }
        foreach (var filter in data.SD.sd_StateFilter)
            foreach (var id in filter.st)
                data.ExpectRow(data.Master.State(id), filter, "AbilityContents", id);
    }
}
