namespace Morvesk;

/// <summary>A row that shows one entry after the other while the player scrolls.</summary>
public abstract class PooledItem(Node node) : GameComponent(node)
{
    /// <summary>Counts the entries that it has shown.</summary>
    internal int Fillings { get; set; }

    /// <summary>Once, when it stands in its list.</summary>
    public virtual void Init() { }

    /// <summary>Fills it for an entry, counted from 0. Texts come first: when a picture arrives, it may show another entry.</summary>
    public abstract Task AwakeItem(int num);

    /// <summary>The same while the player scrolls, when nobody waits for pictures. It must be quick.</summary>
    public virtual void UpdateItem(int num) => Run(() => AwakeItem(num));

    /// <summary>Loads a picture. It appears only if the row has not been filled anew meanwhile.</summary>
    public Routine SetIcon(string id, string bundle, Image image) => Run(async () =>
    {
        var filling = Fillings;
        if (!await image.Load(bundle, id) && filling == Fillings)
            Stage.Log.Write("asset", $"== missing ab {id} in {bundle}");
    });
}
