namespace Morvesk;

/// <summary>What lies on a cell comes, wears off or goes.</summary>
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
