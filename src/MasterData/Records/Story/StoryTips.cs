namespace staticdata;

/// <summary>Explains a keyword of the adventure scenes.</summary>
public sealed class StoryTips : IStaticData
{
    public int ID;
    public string description = "";
    public string description_eng = "";
    public string kanji = ""; // the keyword
    public string setsumei = ""; // explanation
    public string tag = "";
    public int tips_id; // key of the tip
    public string yomi = ""; // pronunciation of the keyword
}
