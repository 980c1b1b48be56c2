using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Units receive a state.</summary>
sealed class CommandStateAdd(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        await LoadStateIcons();
        var state = FindStateData(param);
        foreach (var value in unitValue)
        {
            if (value is not { unit: { } unit, value.units: { } record })
                continue;
            if (record.states.Any(each => each.contents.visible == 1))
            {
                if (state is { state_text.Length: > 0 })
                    unit.ViewStateText(state);
                unit.StateActive(true, value);
            }
            unit.UpdateParam(record);
            if (unit.IsHiddenEnemy)
                unit.ViewModel(false);
        }
    }
}
