namespace staticdata;

/// <summary>Whom an ability reaches.</summary>
public sealed class AbilityTarget : IStaticData
{
    public int ID;
    public string icon = ""; // shown beside the ability; empty = none
    public int opt_num; // most targets taken
    public int posID; // AbilityPos id
    public int state; // above 1: StateFilter id; bearers of its states are left out
    public int stype; // above 0: SoldierFilter id; only its soldier types. Above 100 the user is left out too
    public int target; // target kind
}
