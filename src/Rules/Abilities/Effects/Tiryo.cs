namespace QaGameLib.BattleCore;

/// <summary>Heals the targets and removes one kind of state.</summary>
sealed class Tiryo : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
        {
            var gain = unit.Heal(Value(0));
            manager.AddTL(new(TL_Type.ABILITY)
            {
                user = unit.owner,
                what = effect.ID,
                values = [new(unit.Copy()) { hpUp = gain }],
            });
            unit.EndStates(Value(1), record: true);
        }
    }
}
