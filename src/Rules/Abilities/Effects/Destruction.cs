namespace QaGameLib.BattleCore;

/// <summary>The targets go to the trash without dying.</summary>
sealed class Destruction : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.ReturnTrash();
    }
}
