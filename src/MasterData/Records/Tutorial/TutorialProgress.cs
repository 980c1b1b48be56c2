namespace staticdata;

/// <summary>The order of the tutorial steps.</summary>
public sealed class TutorialProgress : IStaticData
{
    public int ID;
    public int next;
}
