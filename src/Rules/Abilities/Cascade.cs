namespace QaGameLib.BattleCore;

/// <summary>
/// Counts the abilities that one operation sets off. A card can call others that do the same as soon as they arrive or
/// die; without a limit that would never end. No honest operation comes near it.
/// </summary>
sealed class Cascade
{
    const int MostAbilities = 500, DeepestAbilities = 50;

    int fired, depth;

    public bool IsExhausted => fired >= MostAbilities || depth >= DeepestAbilities;

    public void Begin() => fired = depth = 0;

    public void Enter()
    {
        fired++;
        depth++;
    }

    public void Leave() => depth--;
}
