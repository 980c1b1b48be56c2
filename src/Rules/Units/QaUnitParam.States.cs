namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    /// <summary>Gives the unit a state; what it already carries decides whether this adds up, replaces or ends it.</summary>
    public void AddState(int stateId, int turn, int count, int value)
    {
        if (states.Find(stateId) is { } carried && carried.Absorb(value))
            return;
        if (manager.master.State(stateId) is { } contents)
            states.Add(StateFactory.Find(stateId).BeginOn(this, contents, turn, count, value));
    }

    /// <summary>Uses a state once. True when a living unit carries it, even if its uses for this turn are spent.</summary>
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

    /// <summary>Ends every state that master data end on this occasion.</summary>
    public void EndStates(int endCode, bool record)
    {
        foreach (var state in states)
            if (state.IsNegativeId(endCode))
                StateDelete(state.ID, record);
    }
}
