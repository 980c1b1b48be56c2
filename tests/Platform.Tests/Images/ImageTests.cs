using System.Numerics;
using SkiaSharp;

namespace Morvesk.Platform.Tests;

public sealed class ImageTests : IDisposable
{
    readonly TestStage test = new();
    readonly Picture picture = Picture.Paint(40, 40, canvas => canvas.Clear(new SKColor(200, 100, 50, 128)));
    readonly Image image;

    public ImageTests() => image = new(new("image", test.Root) { Size = new(80, 40) }) { Sprite = new(picture) };

    public void Dispose()
    {
        test.Dispose();
        picture.Dispose();
    }

    [Theory]
    [InlineData(Fill.FromLeft, 0.25f, -40, -20, 20, 40, 0, 0, 0.25f, 1)]
    [InlineData(Fill.FromRight, 0.25f, 20, -20, 20, 40, 0.75f, 0, 1, 1)]
    [InlineData(Fill.FromBottom, 0.25f, -40, -20, 80, 10, 0, 0.75f, 1, 1)]
    [InlineData(Fill.FromTop, 0.25f, -40, 10, 80, 10, 0, 0, 1, 0.25f)]
    [InlineData(Fill.FromLeft, 7, -40, -20, 80, 40, 0, 0, 1, 1)]
    public void A_filled_image_shows_its_share_unstretched(
        Fill fill, float amount, float x, float y, float width, float height, float fromX, float fromY, float toX, float toY)
    {
        (image.Fill, image.FillAmount) = (fill, amount);
        var corners = Draw();
        Assert.Equal((new(x, y + height, 0), new Vector2(fromX, fromY)), (corners[0].Position, corners[0].Texture));
        Assert.Equal((new(x + width, y, 0), new Vector2(toX, toY)), (corners[2].Position, corners[2].Texture));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.125f, 40, 20)]
    [InlineData(0.25f, 40, 0)]
    [InlineData(0.5f, 0, -20)]
    [InlineData(0.75f, -40, 0)]
    [InlineData(0.9999f, 0, 20)]
    public void A_dial_runs_clockwise_from_the_top(float amount, float handX, float handY)
    {
        (image.Fill, image.FillAmount) = (Fill.Clockwise, amount);
        var corners = Draw();
        var triangles = test.Stage.DrawList.Indices.ToArray().Chunk(3);
        var area = triangles.Sum(t => Vector3.Cross(corners[t[1]].Position - corners[t[0]].Position, corners[t[2]].Position - corners[t[0]].Position).Length() / 2);
        Assert.Equal(amount * 80 * 40, area, 1f);
        if (amount > 0)
            Assert.Equal(0, Vector3.Distance(new(handX, handY, 0), corners[^1].Position), 0.1f);
    }

    [Fact]
    public void A_gauge_with_borders_is_cut_and_not_squeezed()
    {
        image.Sprite = new(picture) { Border = new(10) };
        image.FillAmount = 0.5f;
        Assert.Equal([-40, -30, 0], Draw().Select(corner => corner.Position.X).Distinct().Order());
    }

    [Fact]
    public void Tiles_keep_their_size_and_end_with_the_image()
    {
        (image.IsTiled, image.Node.Size) = (true, new(100, 60));
        var corners = Draw();
        Assert.Equal(3 * 2 * 4, corners.Length);
        Assert.Equal((new(50, -30, 0), new Vector2(0.5f)), (corners[^2].Position, corners[^2].Texture));
    }

    [Fact]
    public void Grey_pictures_keep_brightness_and_opacity_and_follow_their_original()
    {
        image.IsGrey = true;
        Assert.Equal(new(118, 118, 118, 128), GetPixel());

        picture.Bitmap.Erase(SKColors.White);
        picture.MarkChanged();
        Assert.Equal(SKColors.White, GetPixel());

        SKColor GetPixel()
        {
            Draw();
            return test.Stage.DrawList.Batches[0].Picture!.Bitmap.GetPixel(20, 20);
        }
    }

    [Fact]
    public void A_half_size_picture_keeps_its_clear_edge()
    {
        using var framed = Picture.Paint(16, 16, canvas => canvas.DrawRect(2, 2, 12, 12, new() { Color = SKColors.Red }));
        Assert.Equal([0, 255, 255, 0], new[] { 0, 1, 6, 7 }.Select(x => (int)framed.Half.Bitmap.GetPixel(x, 4).Alpha));
    }

    [Fact]
    public void Pixels_that_were_let_go_come_back_when_they_are_wanted()
    {
        picture.ReleasePixels();
        var colour = picture.Bitmap.GetPixel(5, 5); // nobody else has them yet
        picture.Texture = new UploadedPicture(colour);
        picture.ReleasePixels();
        Assert.Equal(colour, picture.Half.Bitmap.GetPixel(5, 5));
        Assert.Equal((picture.Bitmap.Width, picture.Bitmap.Height), (picture.Width, picture.Height));
    }

    Vertex[] Draw()
    {
        test.RunFrames();
        return test.Stage.DrawList.Vertices.ToArray();
    }

    sealed class UploadedPicture(SKColor colour) : IUploadedPicture
    {
        public void CopyTo(SKBitmap target) => target.Erase(colour);

        public void Dispose() { }
    }
}
