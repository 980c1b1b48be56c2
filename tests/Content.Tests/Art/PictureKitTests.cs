using Morvesk.Content.Art;
using SkiaSharp;
using Xunit;

namespace Morvesk.Content.Tests.Art;

public class PictureKitTests
{
    [Theory]
    [InlineData("button-gold", 280, 92)]
    [InlineData("button-gold@420x100", 420, 100)]
    [InlineData("icon-horse-archer@32", 32, 32)]
    public void A_name_may_carry_the_wanted_size(string name, int width, int height)
    {
        using var pixels = PictureKit.Find(name)!.Paint();
        Assert.Equal((width, height), (pixels.Width, pixels.Height));
    }

    [Theory]
    [InlineData("no-such-thing")]
    [InlineData("button-gold@")]
    [InlineData("button-gold@0x92")]
    [InlineData("button-gold@-5")]
    [InlineData("button-gold@1x2x3")]
    [InlineData("button-gold@10@20")]
    [InlineData("button-gold@99999x99999")]
    public void Other_names_find_nothing(string name) => Assert.Null(PictureKit.Find(name));

    [Fact]
    public void No_picture_is_empty_and_stretching_leaves_a_middle()
    {
        // A sign alone is empty where no font has it.
        var wrong = PictureKit.All.Where(picture => !picture.Name.StartsWith("glyph-")).AsParallel().Where(picture =>
        {
            using var pixels = picture.Paint(0.5f);
            var slice = picture.Slice;
            return pixels.Pixels.All(pixel => pixel.Alpha == 0) || slice.Left + slice.Right >= picture.Width || slice.Top + slice.Bottom >= picture.Height;
        });
        Assert.Empty(wrong.Select(picture => picture.Name));
    }

    [Fact]
    public void Every_picture_can_be_painted_again() => PictureKit.All.AsParallel().ForAll(picture =>
    {
        for (var i = 0; i < 2; i++)
            using (picture.Paint(0.1f)) { }
    });

    [Fact]
    public void The_borders_of_a_small_picture_do_not_overlap()
    {
        var slice = PictureKit.Find("button-flat@262x56")!.Slice;
        Assert.Equal(56, slice.Top + slice.Bottom, 0.01f);
        Assert.Equal(44, slice.Left);
    }

    [Fact]
    public void Shadows_and_rims_are_not_cut_off()
    {
        var candidates = PictureKit.All.Where(picture => picture.Name.Split('-')[0] is "icon" or "button" or "round" or "panel" or "dialog" or "row" or "seal" or "badge" or "stat");
        var cut = candidates.Where(picture => picture.Name is not ("panel-sheet" or "panel-inset")).AsParallel().Where(picture =>
        {
            using var pixels = picture.Paint();
            return GetEdgePixels(pixels).Max(pixel => pixel.Alpha) > 40;
        });
        Assert.Empty(cut.Select(picture => picture.Name));
    }

    static IEnumerable<SKColor> GetEdgePixels(SKBitmap pixels)
    {
        for (var x = 0; x < pixels.Width; x++)
        {
            yield return pixels.GetPixel(x, 0);
            yield return pixels.GetPixel(x, pixels.Height - 1);
        }
        for (var y = 0; y < pixels.Height; y++)
        {
            yield return pixels.GetPixel(0, y);
            yield return pixels.GetPixel(pixels.Width - 1, y);
        }
    }
}
