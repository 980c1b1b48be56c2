namespace Morvesk;

/// <summary>Dims the market behind a page of the shop, so that the goods stand out.</summary>
static class ShopVeil
{
    public static void AddBehind(Node page)
    {
        var veil = new Image(new Node("Veil", page.Parent!) { Size = WindowArea.MaxCanvasSize }) { Tint = Colours.Lacquer with { A = 0.6f }, TakesInput = false };
        veil.Node.MoveToBack();
    }
}
