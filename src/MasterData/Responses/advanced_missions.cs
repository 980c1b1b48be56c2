namespace Morvesk;

/// <summary>A mission that the last battle advanced.</summary>
public sealed class advanced_missions
{
    public int mission_id;
    public int progress;
    public bool is_achieved;
}
