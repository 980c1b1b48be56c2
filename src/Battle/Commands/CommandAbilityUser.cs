namespace Morvesk;

/// <summary>Names the triggered ability, and points at its unit.</summary>
sealed class CommandAbilityUser(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        // A unit in ambush must not be named.
        if (param != 0 && Units.FirstOrDefault() is { IsHiddenEnemy: false } unit)
        {
            if (unit.IsModelVisible && !unit.ShownRecord.Hukuhei())
            {
                DraggingUnit.ActiveCursor = true;
                DraggingUnit.UpdateCursorPos(unit);
            }
            if (Data.Ability.GetAbility(param) is { ui_visible: 1 } ability)
                AbilityStatus.SetAbilityData(unit, ability);
        }
        await Seconds(0.5f);
        DraggingUnit.ActiveCursor = false;
    }
}
