namespace Morvesk.Platform;

/// <summary>A set of states, of which one is active at a time.</summary>
sealed class StateLayer
{
    public List<MachineState> States { get; } = [];

    public List<Exit> AnyStateExits { get; } = [];

    public MachineState? Find(string name)
    {
        foreach (var state in States)
        {
            if (state.Name == name)
                return state;
        }
        return null;
    }
}

sealed record Exit(string To, ExitCondition[] Conditions)
{
    public bool HasTrigger { get; } = Conditions.Any(condition => condition.Check == ExitCondition.Kind.Trigger);
}
