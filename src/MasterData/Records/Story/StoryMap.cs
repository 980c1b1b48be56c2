namespace staticdata;

/// <summary>A land or a river of the story map.</summary>
public sealed class StoryMap : IStaticData
{
    public int ID;
    public string gra_id = ""; // name of the land or river
    public int icon_posx;
    public int icon_posy;
    public int posx;
    public int posy;
}
