namespace QaGameLib.BattleCore;

/// <summary>Adds or locks points for a side's next turn. It can also add them for one side at the expense of the other.</summary>
sealed class Hokyu2 : EffectBase
{
    const int OwnSide = 0, OtherSide = 1, Transfer = 2;

    public override void Excute()
    {
        var amount = Value(0);
        switch (Value(1))
        {
            case OwnSide:
                AdjustNextTurnPoints(own, amount);
                break;
            case OtherSide:
                AdjustNextTurnPoints(other, amount);
                break;
            case Transfer when amount >= 1:
                own.bonuspp += amount;
                other.bonuspp -= amount;
                break;
            case Transfer:
                own.lockpp += amount;
                other.lockpp -= amount;
                break;
        }
    }

    static void AdjustNextTurnPoints(QaPlayer side, int amount)
    {
        if (amount >= 1)
            side.bonuspp += amount;
        else
            side.lockpp -= amount;
    }
}
