namespace Morvesk;

sealed class CommandDead(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (Units.FirstOrDefault() is { } unit)
        {
            UnitStatus.CheckResetUnit(unit);
            if (unit.IsShown && unit.GetCurrentPosition() is { x: not -1, y: not -1 })
                await UnitActionPlayer.UnitDestroy(actor, unit);
        }
        DeckNumUI.UpdateDeckData();
        BattleField.ClearRangeMark();
        await Seconds(0.25f);
    }
}
