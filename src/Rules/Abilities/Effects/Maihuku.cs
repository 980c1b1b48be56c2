namespace QaGameLib.BattleCore;

/// <summary>The card itself slips into the other side's deck or hand, where it will do something else.</summary>
sealed class Maihuku : EffectBase
{
    const int ToDeck = 1, ToHand = 2;

    public override void Excute()
    {
        switch (Value(0))
        {
            case ToHand:
                user.owner = user.owner.Reverse();
                user.ReturnHand();
                break;
            case ToDeck:
                user.owner = user.owner.Reverse();
                user.ReturnDeck(false);
                own.Shuffle();
                break;
            default:
                return;
        }
        if (master.Effect(Value(1)) is { } next)
            TurnInto(next);
    }
}
