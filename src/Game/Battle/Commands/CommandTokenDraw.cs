namespace Morvesk;

sealed class CommandTokenDraw(Node node) : TokenCommand(node)
{
    protected override async Task Play(UnitParams unit, UnitValue value)
    {
        await UnitActionPlayer.DrawCard(unit, actor);
        GameManager.UpdateCost(actor);
        DeckNumUI.UpdateDeckData();
    }
}
