namespace QaGameLib.BattleCore;

/// <summary>Moves the card itself to the opponent's deck or hand, where it gets another effect.</summary>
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
            SwitchTo(next);
    }
}
