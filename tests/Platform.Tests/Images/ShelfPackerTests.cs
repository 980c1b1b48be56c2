namespace Morvesk.Platform.Tests;

public sealed class ShelfPackerTests
{
    [Fact]
    public void Pictures_never_overlap_and_their_room_is_used_again()
    {
        var packer = new ShelfPacker(256, 256);
        var random = new Random(1);
        var placed = new List<Rect>();
        var refused = 0;
        for (var i = 0; i < 5000; i++)
        {
            var (width, height) = (random.Next(4, 60), random.Next(4, 60));
            if (packer.Reserve(width, height) is var (x, y))
            {
                var area = new Rect(x, y, width, height);
                Assert.True(area.Right <= 256 && area.Top <= 256);
                Assert.All(placed, other => Assert.True(other.Intersect(area).IsEmpty));
                placed.Add(area);
                continue;
            }
            refused++;
            foreach (var old in placed.Where(_ => random.Next(3) > 0).ToArray())
                Release(old);
        }
        Assert.InRange(refused, 1, 1000);

        foreach (var old in placed.ToArray())
            Release(old);
        Assert.Equal((0, 0), packer.Reserve(256, 256));

        void Release(Rect area)
        {
            placed.Remove(area);
            packer.Release((int)area.X, (int)area.Y, (int)area.Width);
        }
    }

    [Fact]
    public void Neighbouring_free_places_become_one()
    {
        var packer = new ShelfPacker(90, 30);
        var positions = Enumerable.Range(0, 3).Select(_ => packer.Reserve(30, 30)!.Value).ToArray();
        packer.Release(positions[0].X, positions[0].Y, 30);
        packer.Release(positions[1].X, positions[1].Y, 30);
        Assert.Equal((0, 0), packer.Reserve(60, 30));
    }

    [Fact]
    public void A_low_picture_stands_on_a_high_shelf_only_where_that_is_allowed()
    {
        var packer = new ShelfPacker(60, 30);
        packer.Reserve(30, 30);
        Assert.Null(packer.Reserve(30, 10));
        Assert.Equal((30, 0), packer.Reserve(30, 10, allowWaste: true));
    }
}
