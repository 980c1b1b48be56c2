namespace staticdata;

/// <summary>What an ability does: an effect kind with its parameters.</summary>
public sealed class AbilityEffect : IStaticData
{
    public int ID;
    public string asset = "";
    public int effect; // effect kind
    public int[] value = []; // parameters; their meaning depends on the kind
}
