namespace staticdata;

/// <summary>Damage of burning cells by the turns left.</summary>
public sealed class FireTable : IStaticData
{
    public int ID;
    public int[] damage = []; // by the damage column of the object
}
