namespace staticdata;

/// <summary>Glossary entry of an ability or a formation.</summary>
public sealed class AbilityList : IStaticData
{
    public int ID;
    public string description = "";
    public string name = "";
}
