namespace staticdata;

/// <summary>A point of the story map.</summary>
public sealed class StoryMap : IStaticData
{
    public int ID;
    public string gra_id = ""; // picture of the area name
    public int icon_posx;
    public int icon_posy;
    public int posx;
    public int posy;
}
