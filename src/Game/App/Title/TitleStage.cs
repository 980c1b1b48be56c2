namespace Morvesk;

static class TitleStage
{
    /// <summary>Puts the painted stage and the name of the game behind a screen. They stay from the title until the home screen comes.</summary>
    public static void BeforeTitleStage(this Node screen)
    {
        var size = WindowArea.LargestCanvas;
        screen.Picture("title-stage", size.X, size.Y);
        screen.Picture("title-name", 620, 300).At(Anchor.Top, 0, -140);
    }
}
