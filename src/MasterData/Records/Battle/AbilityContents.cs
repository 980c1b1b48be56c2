namespace staticdata;

/// <summary>A state that a unit can bear.</summary>
public sealed class AbilityContents : IStaticData
{
    public int ID;
    public string asset = "";
    public string contents = "";
    public int count; // uses per turn
    public string effect = ""; // effect shown while the state lasts
    public string icon = "";
    public string name = "";
    public int[] out_time = []; // what ends the state early; empty = nothing does
    public int priority; // display priority
    public string state_text = ""; // shown when the state is added; empty = none
    public int visible; // 1 = shown on the unit and in the battle log
}
