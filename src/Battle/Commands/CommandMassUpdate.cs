namespace Morvesk;

/// <summary>Terrain on a cell appears, wears off or disappears.</summary>
sealed class CommandMassUpdate(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        foreach (var value in unitValue)
        {
            if (value.value.mass is { } cell)
                await BattleField.SetTerrain(cell);
        }
    }
}
