namespace QaGameLib.BattleCore;

/// <summary>Supplies: immediate bonus points for the user's side, the opponent or both.</summary>
sealed class Hokyu : EffectBase
{
    public override void Excute()
    {
        if (Value(1) is 0 or 2)
            own.AddPP(Value(0));
        if (Value(1) is 1 or 2)
            other.AddPP(Value(0));
    }
}
