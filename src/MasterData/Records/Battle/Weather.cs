namespace staticdata;

/// <summary>One link of a weather chain.</summary>
public sealed class Weather : IStaticData, IEffects
{
    public int ID;
    public int[] effects = []; // AbilityEffect ids; none = the chain ends here
    public string icon = "";
    public string model = "";
    public string name = "";
    public int next; // next link of the chain; its own ID ends the chain
    public int stype; // SoldierFilter id
    public string text = "";
    public int trigger;

    public int Target => -1;
    public int[] Effects => effects;
}
