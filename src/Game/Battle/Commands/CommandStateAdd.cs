using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Units receive a state.</summary>
sealed class CommandStateAdd(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        await LoadStateIcons();
        var state = StateOf(param);
        foreach (var value in unitValue)
        {
            if (value is not { unit: { } unit, value.units: { } record })
                continue;
            if (record.Keigo())
                unit.AddStateEffect(StateId.Keigo, "BodyGuard", false);
            TurnForward(unit);
            if (unit.qaUnit.states.Any(each => each.contents.visible == 1))
            {
                if (state is { state_text.Length: > 0 })
                    unit.ViewStateText(state);
                unit.StateActive(true, value);
            }
            unit.UpdateParam(record);
            if (unit.IsHidden)
                unit.ViewModel(false);
        }
    }
}
