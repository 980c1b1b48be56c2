namespace QaGameLib.BattleCore;

/// <summary>Moves the targets to the trash without killing them.</summary>
sealed class Destruction : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.ReturnTrash();
    }
}
