namespace QaGameLib.BattleCore;

/// <summary>The targets charge along their row.</summary>
sealed class Toppu3 : Toppu2
{
    protected override Position Offset => new(Value(0), 0);
}
