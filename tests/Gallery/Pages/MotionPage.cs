namespace Morvesk.Gallery;

/// <summary>Things that move by themselves, come in together, or are uncovered.</summary>
static class MotionPage
{
    public static void Build(Node page)
    {
        AddLoops(page.Top(150).Board().Row(40));

        var slides = page.Top(110).Tray().Row();
        Node[][] groups = [.. Enumerable.Range(0, 4).Select(_ => new[] { slides.Box(120, 80).Icon("cards", 80).Node })];
        var slide = new TweenSlideAnimation(slides, groups);
        slide.Initialize();

        var group = page.Top(110).Tray().Row();
        _ = new CustomTweenController(group)
        {
            customtween = [.. Enumerable.Range(0, 4).Select(_ => CreateEntrance(group.Box(120, 80).Icon("star", 80).Node))], waitframes = [0, 0.3f, 0.6f, 0.9f],
        };

        var picture = page.Top(260).Box(560, 240);
        picture.Picture("ground-camp", 560, 240);
        var mask = new TextureCutoutMask(picture);
        mask.RangeSet(0);

        var rest = page.RemainingSpace();
        var blurred = rest.Box(180, 180).At(Anchor.Left, 20);
        var blur = new TextureBlur(blurred) { virtical = 5, horizontal = 5 };
        _ = new Background(rest.Box(300, 180).At(Anchor.Right, -20), "icon-jade-ring@64");
        page.Run(async () =>
        {
            blur.target = await page.Stage.Assets.Load<Sprite>("", "seal-story@180x180");
            await Seconds(0.5f);
            await slide.In();
            while (true)
            {
                await mask.FadeIn(1);
                await Seconds(1);
                await mask.FadeOut(1);
            }
        });
    }

    static CustomTween CreateEntrance(Node node) => new(node) { canvasgroup = new(node), posS = new(0, -40), scaleS = 0.5f, frames = 0.4f };

    static void AddLoops(Node row)
    {
        _ = new DoNew(AddIcon("present"));
        _ = new DoPositionX(AddIcon("next")) { pingpong = true };
        var ring = AddIcon("jade-ring");
        _ = new DoScale(ring) { canvasgroup = new(ring) };
        _ = new DoRotation(AddIcon("settings"));
        _ = new Rotate_Z(AddIcon("timer")) { RotateSpeed = 30 };
        var bell = AddIcon("star");
        var wiggle = new WiggleUI(bell) { Wiggle_Intensity = 8, Scale_X = true, Scale_Y = true };
        new Button(new HitArea(bell).Node).Clicked += wiggle.PlayWiggle;
        wiggle.PlayWiggle();

        Node AddIcon(string icon) => row.Box(60, 60).Icon(icon, 60).Node;
    }
}
