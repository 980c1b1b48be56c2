namespace Morvesk;

sealed class CommandDead(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (Units.FirstOrDefault() is { } unit)
        {
            UnitStatus.CheckResetUnit(unit);
            if (unit.IsModelVisible)
                await UnitActionPlayer.UnitDestroy(actor, unit);
        }
        BattleField.ClearRangeMark();
        await Seconds(0.25f);
    }
}
