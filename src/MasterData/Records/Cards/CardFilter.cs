namespace staticdata;

/// <summary>One group of choices in the filter of the card lists.</summary>
public sealed class CardFilter : IStaticData
{
    public int ID;
    public string buttonname = ""; // label of the filter button
    public int[] filter = []; // values that the group offers
    public string[] message = [];
    public string name = "";
    public int other; // index of the entry for all values beyond the filter; -1 = none
}
