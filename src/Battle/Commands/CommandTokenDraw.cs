namespace Morvesk;

sealed class CommandTokenDraw(Node node) : TokenCommand(node)
{
    protected override Task Play(UnitParams unit, UnitValue value) => UnitActionPlayer.DrawCard(unit, actor);
}
