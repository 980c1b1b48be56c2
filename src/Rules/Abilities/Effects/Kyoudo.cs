namespace QaGameLib.BattleCore;

/// <summary>Creates copies of a card: on the side's free cells, or for the opponent around the user.</summary>
sealed class Kyoudo : EffectBase
{
    const int PerKill = -1, PerDamage = -2;

    public override void Excute()
    {
        var pattern = master.Pattern(target.targetdata.posID);
        var count = Value(1) switch
        {
            PerKill => abiBase.deads,
            PerDamage => abiBase.damage,
            var number => number,
        };
        for (var i = 0; i < count; i++)
        {
            if (pattern == null)
                SummonOnRandomCell(Value(0));
            else
                SummonForOpponent(pattern);
        }
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(Value(0));

    void SummonForOpponent(Position[] pattern)
    {
        var card = data.CreateCard(Value(0), user.owner.Reverse());
        own.RandomPutBoard(card, [.. GetVisiblyFreeCells(pattern).Where(cell => data.board.IsMovePosition(cell, card))]);
    }
}
