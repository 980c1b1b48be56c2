namespace Morvesk;

/// <summary>Lies on a cell and shows how much it is worth: the redder, the more.</summary>
sealed class DebugTile : Component
{
    readonly Image tile;

    public DebugTile(Node cell) : base(new Node("DebugTile", cell) { Size = new(0.8f) }) => tile = new(Node) { TakesInput = false };

    public void SetColor(int priority, int maxpriority)
    {
        var rest = 1 - priority / (float)maxpriority;
        tile.Tint = maxpriority == 0 ? Color.White : new(1, rest, rest);
    }

    public void ResetColor() => tile.Tint = Color.White;
}
