namespace Morvesk.Tests;

public sealed class ImageTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly Image image;

    public ImageTests() => image = new(new Node("Picture", test.Root));

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_figure_turns_only_when_it_faces_the_wrong_way()
    {
        var card = test.Stage.SD.sd_Card[0];
        var figure = test.Run(() => card.LoadCutinAsync(test.Stage.ABLoader))!;
        image.SetTextures(figure);
        image.ToRight(1);
        Assert.Equal(figure, image.Sprite);
        image.ToRight(2);
        image.ToRight(2);
        Assert.Equal(figure.Mirrored, image.Sprite);
    }

    [Fact]
    public void A_missing_file_leaves_a_picture_as_it_was_but_hides_an_icon()
    {
        var found = test.Run(() => test.Stage.ABLoader.LoadAssetAsync<Sprite>("seal-news", ""));
        image.SetGrayScaleTextures(found);
        image.SetTextures(null);
        Assert.Equal((found, true), (image.Sprite, image.IsGrey));
        image.SetSprites(null);
        Assert.False(image.Enabled);
    }
}
