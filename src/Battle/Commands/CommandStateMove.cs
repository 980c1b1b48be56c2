using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A state takes effect: poison hurts, a blessing heals.</summary>
sealed class CommandStateMove(Node node) : EffectCommand(node)
{
    protected override (string, string)? TimelineAsset => FindStateData(param) is { } state ? (state.AssetBundleDirector(), state.asset) : null;

    public override async Task LogCoroutineCommand()
    {
        if (param is -1 or 0)
            ShowHealthChanges();
        await base.LogCoroutineCommand();
    }

    /// <summary>Shows only the changes, since there is no timeline.</summary>
    void ShowHealthChanges()
    {
        foreach (var value in unitValue)
        {
            if (value.unit is not { IsHiddenEnemy: false } unit || unit.GetUnitStatus() != UNIT_STATUS.FIELD)
                continue;
            if (value.value.hpDown is { } loss)
            {
                SoundManager.PlaySE(SE.Damage);
                DamageView.CreateDamage(loss, unit);
                UnitActionController.BoardDamage(unit);
                unit.DamageScale();
            }
            if (value.value.hpUp is { } gain)
            {
                BuffView.CreateBuff(gain, unit, true);
                unit.DamageScale();
            }
        }
    }
}
