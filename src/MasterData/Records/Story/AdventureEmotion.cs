namespace staticdata;

/// <summary>An emote picture of the adventure scenes, in two layers with masks.</summary>
public sealed class AdventureEmotion : IStaticData
{
    public int ID;
    public string back = "";
    public int back_mask_1; // not 0: on
    public int back_mask_2; // not 0: on
    public string front = "";
    public int front_mask_1; // not 0: on
    public int front_mask_2; // not 0: on
    public int version; // of the asset bundle
}
