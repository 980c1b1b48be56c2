namespace Morvesk;

/// <summary>Outcome of mixing treasures.</summary>
public sealed class card_mix : IDataPool
{
    public int success; // 1 = it worked
    public int new_id;
}
