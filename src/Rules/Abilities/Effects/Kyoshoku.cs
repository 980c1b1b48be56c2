namespace QaGameLib.BattleCore;

/// <summary>Two of the targets fight each other, whatever their side.</summary>
sealed class Kyoshoku : EffectBase
{
    public override void Excute()
    {
        if (data.Shuffle(Targets()) is not [var attacker, .. var others] || others.Length == 0)
            return;
        attacker.KyoshokuAttack(data.Shuffle(others)[0]);
    }
}
