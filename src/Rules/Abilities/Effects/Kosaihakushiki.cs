namespace QaGameLib.BattleCore;

/// <summary>Gives each target a random state from a list, permanently.</summary>
sealed class Kosaihakushiki : EffectBase
{
    const int Permanent = 99, SingleUseEffect = 1000;

    public override void Excute()
    {
        int[] ids = [.. effect.value.Where(id => id != 0)];
        if (ids.Length == 0)
            return;
        foreach (var unit in Targets())
        {
            Report(ToValues([unit]));
            var state = data.Shuffle([.. ids])[0];
            GiveState(unit, state, Permanent, effect.ID == SingleUseEffect ? 1 : Permanent, 0);
            Report(TL_Type.STATE_ADD, state, ToValues([unit]));
        }
    }

    public override IEnumerable<IStaticData> Dependency() => States(effect.value);
}
