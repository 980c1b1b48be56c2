namespace Morvesk.Tests;

/// <summary>A row that gives itself the height of its entry.</summary>
sealed class SampleTallRow(Node list, Func<int, float> getHeight) : MovableScrollItem(new("Row", list) { Size = new(600, 250) })
{
    public int Entry { get; private set; } = -1;

    public override Task AwakeItem(int num)
    {
        Entry = num;
        Node.Size = Node.Size with { Y = getHeight(num) };
        return Task.CompletedTask;
    }
}
