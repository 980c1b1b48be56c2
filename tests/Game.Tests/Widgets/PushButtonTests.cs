namespace Morvesk.Tests;

public sealed class PushButtonTests
{
    [Fact]
    public void No_part_of_a_button_vanishes_when_it_is_pressed_or_disabled()
    {
        using var test = GameStage.Start();
        test.Stage.Assets.Source = new SlowArt(test.Stage.Assets.Source!);
        var button = test.Root.DarkButton("Button", "Go", "check", () => { });
        // It has got another style and size since it was made.
        (button.Style, button.Width) = (ButtonStyle.Gold, 200);
        test.RunFrames();
        test.RunUntil(() =>
        {
            Thread.Sleep(1);
            return !test.Stage.Assets.IsLoading;
        });

        test.Press("Button");
        Assert.DoesNotContain(null, GetVisibleSprites());
        button.Interactable = false;
        test.RunFrames();
        Assert.DoesNotContain(null, GetVisibleSprites());

        IEnumerable<Sprite?> GetVisibleSprites() => button.Node.GetAllInChildren<Image>().Where(image => image.IsActive).Select(image => image.Sprite);
    }

    /// <summary>Every picture takes longer than a frame.</summary>
    sealed class SlowArt(IAssetSource art) : IAssetSource
    {
        public object? Load(string bundle, string name, Type type)
        {
            Thread.Sleep(20);
            return art.Load(bundle, name, type);
        }
    }
}
