namespace Morvesk;

/// <summary>An amount with the icon of its kind.</summary>
public sealed class PartsCost : GameComponent
{
    readonly Image image;
    readonly Text text;

    public PartsCost(Node parent, float width = 150) : base(parent.Box(width, 38, "Cost"))
    {
        var counter = Node.Panel("counter", Ground.Kind.Lacquer);
        image = counter.Picture(34, 34).At(Anchor.Left, 2);
        text = counter.Label("", 22).FitWidth(width - 54).At(Anchor.Right, -14, 1);
    }

    /// <summary>Shows an amount, and waits for its icon.</summary>
    public Task InitializeAsync(int type, int id, int num)
    {
        UpdateCost(num);
        return Data.Item.SetCostIcon(type, id, image);
    }

    public void UpdateCost(int num) => text.Value = num.FormatAmount();
}
