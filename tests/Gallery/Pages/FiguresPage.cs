namespace Morvesk.Gallery;

/// <summary>All figures, one by one.</summary>
static class FiguresPage
{
    public static void Build(Node page) => _ = new UnitManager(page);
}
