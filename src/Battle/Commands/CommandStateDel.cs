using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A state ends. Units leaving an ambush become visible.</summary>
sealed class CommandStateDel(Node node) : BattleCommandBase(node)
{
    const string Shield = "shield";

    public override Task LogCoroutineCommand()
    {
        foreach (var value in unitValue)
        {
            if (value is not { unit: { } unit, value.units: { } record })
                continue;
            if (param == StateId.Otate)
                BreakShield(unit);
            unit.StateActive(record.states.Count > 0, value);
            if (record.status == UNIT_STATUS.FIELD && !record.Hukuhei())
                unit.ViewModel(true);
            unit.UpdateParam(record);
        }
        return Task.CompletedTask;
    }

    void BreakShield(UnitParams unit)
    {
        if (GameManager.TryMarkShieldBroken())
            SoundManager.PlaySE(SE.Shield);
        unit.AddStateEffect(param, Shield, true);
        _ = Run(async () =>
        {
            await Seconds(1);
            unit.DestroyStateEffect(param);
        });
    }
}
