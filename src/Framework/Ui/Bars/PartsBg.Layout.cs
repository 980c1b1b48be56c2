namespace Morvesk;

partial class PartsBg
{
    readonly Node areas;
    readonly Backdrop plain;
    readonly Backdrop[] pictures;

    public PartsBg(Node node) : base(node, DrawingOrder.Background)
    {
        areas = node.Inset(0, 0, 0, 0, "Areas");
        pictures = [.. Enumerable.Range(1, 5).Select(number => new Backdrop(areas, "bg@v0", $"img_bg{number:000}"))];
        plain = new(node, "", "ground-plain");
    }
}
