namespace staticdata;

/// <summary>The targets of an ability.</summary>
public sealed class AbilityTarget : IStaticData
{
    public int ID;
    public string icon = ""; // shown beside the ability; empty = none
    public int opt_num; // maximum number of targets
    public int posID; // AbilityPos id
    public int state; // above 1: StateFilter id; bearers of its states are left out
    public int stype; // above 0: SoldierFilter id of the only types affected; above 100 the user is excluded too
    public int target; // target kind
}
