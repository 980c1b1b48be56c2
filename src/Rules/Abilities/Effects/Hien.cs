namespace QaGameLib.BattleCore;

/// <summary>Summons a card for each copy of a certain other card that the side has on the board.</summary>
sealed class Hien : EffectBase
{
    public override void Excute()
    {
        var count = own.board.Count(unit => unit.sdata.ID == Value(0));
        for (var i = 0; i < count; i++)
            SummonOnRandomCell(Value(1));
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(Value(1));
}
