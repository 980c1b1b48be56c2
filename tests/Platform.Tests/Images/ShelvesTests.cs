namespace Morvesk.Platform.Tests;

public sealed class ShelvesTests
{
    [Fact]
    public void Pictures_never_overlap_and_their_room_is_used_again()
    {
        var shelves = new Shelves(256, 256);
        var random = new Random(1);
        var placed = new List<Rect>();
        var refused = 0;
        for (var i = 0; i < 5000; i++)
        {
            var (width, height) = (random.Next(4, 60), random.Next(4, 60));
            if (shelves.Reserve(width, height) is var (x, y))
            {
                var place = new Rect(x, y, width, height);
                Assert.True(place.Right <= 256 && place.Top <= 256);
                Assert.All(placed, other => Assert.True(other.And(place).IsEmpty));
                placed.Add(place);
                continue;
            }
            refused++;
            foreach (var old in placed.Where(_ => random.Next(3) > 0).ToArray())
                Release(old);
        }
        Assert.InRange(refused, 1, 1000);

        foreach (var old in placed.ToArray())
            Release(old);
        Assert.Equal((0, 0), shelves.Reserve(256, 256));

        void Release(Rect place)
        {
            placed.Remove(place);
            shelves.Release((int)place.X, (int)place.Y, (int)place.Width);
        }
    }

    [Fact]
    public void Neighbouring_free_places_become_one()
    {
        var shelves = new Shelves(90, 30);
        var places = Enumerable.Range(0, 3).Select(_ => shelves.Reserve(30, 30)!.Value).ToArray();
        shelves.Release(places[0].X, places[0].Y, 30);
        shelves.Release(places[1].X, places[1].Y, 30);
        Assert.Equal((0, 0), shelves.Reserve(60, 30));
    }

    [Fact]
    public void A_low_picture_stands_on_a_high_shelf_only_where_that_is_allowed()
    {
        var shelves = new Shelves(60, 30);
        shelves.Reserve(30, 30);
        Assert.Null(shelves.Reserve(30, 10));
        Assert.Equal((30, 0), shelves.Reserve(30, 10, canWaste: true));
    }
}
