namespace QaGameLib.BattleCore;

/// <summary>Returns random dead cards among the targets to the hand.</summary>
sealed class Hangon : EffectBase
{
    public override void Excute()
    {
        for (var i = 0; i < Value(0); i++)
        {
            var dead = Array.FindAll(abiBase._targets, card => card.status == UNIT_STATUS.DESTROY);
            if (dead.Length == 0)
                return;
            dead[data.Random10000() % dead.Length].ReturnHand();
        }
    }
}
