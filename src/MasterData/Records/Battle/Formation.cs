namespace staticdata;

/// <summary>One link of a formation chain.</summary>
public sealed class Formation : IStaticData, IEffects
{
    public int ID;
    public string cutscene = "";
    public int detail_id; // AbilityList id
    public int[] effects = []; // AbilityEffect ids
    public int fposID; // group of the FormationPos shapes that make up the formation
    public string[] fpos_c = []; // war banner of each cell of the shape
    public string icon = "";
    public string name = "";
    public string name_eng = "";
    public int next; // next link of the chain; its own ID ends the chain
    public int target_id; // AbilityTarget id
    public string text = "";
    public string text_eng = "";
    public string title_eng = ""; // shown in the cutscene
    public int ver;

    public int Target => target_id;
    public int[] Effects => effects;
}
