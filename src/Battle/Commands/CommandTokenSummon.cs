namespace Morvesk;

sealed class CommandTokenSummon(Node node) : TokenCommand(node)
{
    protected override async Task Play(UnitParams unit, UnitValue value)
    {
        await UnitActionPlayer.UnitSummon(unit, value.value.move ?? unit.GetCurrentPosition(), actor);
        if (unit.IsModelVisible)
            unit.View.Unfold();
    }
}
