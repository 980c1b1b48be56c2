namespace Morvesk.Tests;

public sealed class PushButtonTests
{
    [Fact]
    public void A_button_in_another_style_and_size_does_not_vanish_under_the_finger()
    {
        using var test = GameStage.Start();
        test.Stage.Assets.Source = new SlowArt(test.Stage.Assets.Source!);
        var button = test.Root.DarkButton("Button", "Go");
        (button.Style, button.Width) = (ButtonStyle.Gold, 200);
        test.Frames();
        test.Until(() =>
        {
            Thread.Sleep(1);
            return !test.Stage.Assets.IsLoading;
        });

        test.Press("Button");
        Assert.NotNull(button.Node.Get<Image>()!.Sprite);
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
