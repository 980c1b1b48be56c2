namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    /// <summary>Gives the unit a state. Depending on the states that it has, this can add to, replace or end one of them.</summary>
    public void AddState(int stateId, int turn, int count, int value)
    {
        if (states.Find(stateId) is { } existing && existing.TryReapply(value))
            return;
        if (manager.master.State(stateId) is { } contents)
            states.Add(StateFactory.Get(stateId).ApplyTo(this, contents, turn, count, value));
    }

    /// <summary>Uses a state once. Returns true if a living unit has it, even if it is used up for this turn.</summary>
    public bool StateExcute(int stateId)
    {
        if (!states.Has(stateId) || isdead)
            return false;
        states.Find(stateId)!.Effect();
        return true;
    }

    public void StateDelete(int stateId, bool enableTimeLine) => states.Find(stateId)?.Delete(enableTimeLine);

    /// <summary>Reports a state that the unit has just got.</summary>
    public void DebugAddStateLog(int stateId) =>
        manager.AddTL(new(TL_Type.STATE_ADD) { user = owner, what = stateId, values = [new(Copy())] });

    /// <summary>Ends all states that the master data end on this event.</summary>
    public void EndStates(int endCode, bool record)
    {
        foreach (var state in states)
            if (state.IsNegativeId(endCode))
                StateDelete(state.ID, record);
    }
}
