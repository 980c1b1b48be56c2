namespace QaGameLib.BattleCore;

/// <summary>Draws cards for either side: a fixed number, or one for each kill.</summary>
sealed class Soumei : EffectBase
{
    const int AsManyAsKilled = -1;

    internal override int OwnDeckGrowth => Value(1) == 1 ? 0 : -Math.Max(0, Value(0));

    public override void Excute()
    {
        var side = Value(1) == 1 ? other : own;
        var count = Value(0) == AsManyAsKilled ? abiBase.deads : Value(0);
        for (var i = 0; i < count; i++)
            side.CardDraw();
    }
}
