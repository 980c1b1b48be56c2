namespace QaGameLib.BattleCore;

/// <summary>Two of the targets fight each other, whatever their side.</summary>
sealed class Kyoshoku : EffectBase
{
    public override void Excute()
    {
        if (data.Shuffle(TargetsOnBoard()) is not [var attacker, ..] targets)
            return;
        // A pattern can match the same unit twice.
        var others = Array.FindAll(targets, unit => unit != attacker);
        if (others.Length > 0)
            attacker.KyoshokuAttack(data.Shuffle(others)[0]);
    }
}
