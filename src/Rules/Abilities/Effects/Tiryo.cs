namespace QaGameLib.BattleCore;

/// <summary>Heals the targets and ends a kind of states on them.</summary>
sealed class Tiryo : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
        {
            manager.AddTL(new(TL_Type.ABILITY)
            {
                user = unit.owner,
                what = effect.ID,
                values = [new(unit) { hpUp = unit.Heal(Value(0)) }],
            });
            unit.EndStates(Value(1), record: true);
        }
    }
}
