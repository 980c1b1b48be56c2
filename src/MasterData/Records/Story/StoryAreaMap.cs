namespace staticdata;

/// <summary>An area of the story map.</summary>
public sealed class StoryAreaMap : IStaticData
{
    public int ID;
    public int icon_posx;
    public int icon_posy;
    public string symbol_name = ""; // area name
}
