namespace QaGameLib.BattleCore;

/// <summary>Assassination of one card, if it is among the targets.</summary>
sealed class Ansatsu2 : Ansatsu
{
    protected override QaUnitParam[] GetVictims() => [.. Targets().Where(unit => unit.sdata.ID == Value(0)).Take(1)];
}
