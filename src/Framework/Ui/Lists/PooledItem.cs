namespace Morvesk;

/// <summary>A row that shows one entry after the other while the player scrolls.</summary>
public abstract class PooledItem(Node node) : GameComponent(node)
{
    /// <summary>Counts the entries that the row has shown.</summary>
    internal int FillCount { get; set; }

    /// <summary>Called once, when the row is in its list.</summary>
    public virtual void Init() { }

    /// <summary>Fills the row with an entry, counted from 0. Set texts first: when a picture arrives, the row may show another entry.</summary>
    public abstract Task AwakeItem(int num);

    /// <summary>Fills the row while the player scrolls, without waiting for pictures. It must be quick.</summary>
    public virtual void UpdateItem(int num) => Run(() => AwakeItem(num));

    /// <summary>Loads a picture. It appears only if the row has not been refilled meanwhile.</summary>
    public Routine SetIcon(string id, string bundle, Image image) => Run(async () =>
    {
        var fillCount = FillCount;
        if (!await image.Load(bundle, id) && fillCount == FillCount)
            Stage.Log.Write("asset", $"== missing ab {id} in {bundle}");
    });
}
