namespace QaGameLib.BattleCore;

/// <summary>
/// Limits the number of abilities that one operation can trigger. Cards can summon others that do the same, which would otherwise never end. No
/// normal operation comes near the limit.
/// </summary>
sealed class Cascade
{
    const int MaxAbilities = 500, MaxDepth = 50;

    int fired, depth;

    public bool IsExhausted => fired >= MaxAbilities || depth >= MaxDepth;

    public void Begin() => fired = depth = 0;

    public void Enter()
    {
        fired++;
        depth++;
    }

    public void Leave() => depth--;
}
