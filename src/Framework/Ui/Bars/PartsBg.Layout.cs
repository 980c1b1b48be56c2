namespace Morvesk;

partial class PartsBg
{
    readonly Node pictureParent;
    readonly Backdrop plainBackdrop;
    readonly Backdrop[] pictures;

    public PartsBg(Node node) : base(node, DrawingOrder.Background)
    {
        pictureParent = node.Inset(0, 0, 0, 0, "Areas");
        pictures = [.. Enumerable.Range(1, 5).Select(number => new Backdrop(pictureParent, "bg@v0", $"img_bg{number:000}"))];
        plainBackdrop = new(node, "", "ground-plain");
    }
}
