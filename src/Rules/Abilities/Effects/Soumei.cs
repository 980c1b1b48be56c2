namespace QaGameLib.BattleCore;

/// <summary>Draws cards for either side: a fixed number, or one for each kill.</summary>
sealed class Soumei : EffectBase
{
    const int PerKill = -1;

    internal override int DeckSizeChange => Value(1) == 1 ? 0 : -Math.Max(0, Value(0));

    public override void Excute()
    {
        var side = Value(1) == 1 ? other : own;
        var count = Value(0) == PerKill ? abiBase.deads : Value(0);
        for (var i = 0; i < count; i++)
            side.CardDraw();
    }
}
