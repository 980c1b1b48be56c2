using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Data;
using SkiaSharp;
using Xunit;
using Card = staticdata.Card;
using Painting = Morvesk.Content.Art.Painting;

namespace Morvesk.Content.Tests.Art;

public class CardPictureTests
{
    [Theory]
    [InlineData("Guan Yu", true)]
    [InlineData("Guan Yu, the Just", true)]
    [InlineData("Lü Bu", true)]
    [InlineData("Guan Yu's Guard", false)]
    [InlineData("Guan", false)]
    [InlineData("", false)]
    public void Heroes_are_known_by_their_full_name(string card, bool isHero) => Assert.Equal(isHero, Heroes.Find(card) is not null);

    [Theory]
    [InlineData("Guan Yu", 201, false, Weapon.Glaive)]
    [InlineData("Guan Yu", 301, true, Weapon.Glaive)]
    [InlineData("Guan Yu", 401, true, Weapon.Bow)]
    [InlineData("Somebody", 301, true, null)]
    [InlineData("Somebody", 401, true, Weapon.Bow)]
    public void A_figure_rides_and_shoots_as_its_soldier_type_does(string name, int type, bool isMounted, Weapon? weapon)
    {
        var look = CardArtSelector.Choose(new Card { ID = 7, name = name, attribute = type, rarity = 2 }).Figure!;
        Assert.Equal(isMounted, look.Horse is not null);
        Assert.True(weapon is null || look.Weapon == weapon, $"holds a {look.Weapon}");
    }

    [Fact]
    public void The_same_card_looks_the_same_whatever_is_painted_beside_it()
    {
        var cards = Enumerable.Range(1, 24).Select(id => new Card { ID = id, name = $"Card {id}", attribute = 101 + id % 6 * 100, belonging = id % 5, rarity = id % 4 + 1 }).ToList();
        var sequential = cards.Select(HashPicture).ToList();
        var parallel = cards.AsParallel().AsOrdered().Select(HashPicture).ToList();
        Assert.Equal(sequential, parallel);
        Assert.Equal(cards.Count, sequential.Distinct().Count());
    }

    [Fact]
    public void Every_treasure_is_painted() =>
        Assert.All(Enum.GetValues<Treasure>(), treasure => Paint(canvas => TreasurePainter.Paint(canvas, new(0, 0, 300, 400), treasure, seed: 1)).Dispose());

    [Theory]
    [InlineData("Zhao Yun", Stance.Idle)]
    [InlineData("Zhao Yun", Stance.Death)]
    [InlineData("Huang Zhong", Stance.Skill)]
    public void A_figure_assembled_from_its_texture_looks_like_the_painted_one(string hero, Stance stance)
    {
        var look = Heroes.Find(hero)!;
        var pose = Poses.Of(look, stance);
        using var puppet = PuppetBuilder.Build(look);
        using var painted = Paint(canvas => puppet.Draw(canvas, pose));
        var atlas = PuppetAtlas.Bake(look, 0.5f);
        using var baked = Paint(canvas => Assemble(canvas, atlas, pose));

        var different = painted.Pixels.Zip(baked.Pixels).Count(pair => Math.Abs(pair.First.Alpha - pair.Second.Alpha) > 128);
        var covered = painted.Pixels.Count(pixel => pixel.Alpha > 128);
        Assert.True(covered > 10000 && different < covered / 100, $"{different} of {covered} pixels differ");
    }

    static string HashPicture(Card card)
    {
        using var pixels = new Painting("card", 150, 200, (canvas, box) => CardFace.Paint(canvas, box, CardArtSelector.Choose(card))).Paint();
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(pixels.GetPixelSpan()));
    }

    static SKBitmap Paint(Action<SKCanvas> draw) => new Painting("figure", 700, 700, (canvas, _) =>
    {
        canvas.Translate(350, 600);
        draw(canvas);
    }).Paint(0.5f);

    /// <summary>What the game's window does with quads.</summary>
    static void Assemble(SKCanvas canvas, PuppetAtlas atlas, Pose pose)
    {
        var joints = new List<SKMatrix>();
        foreach (var part in atlas.Parts)
        {
            var parent = part.Parent < 0 ? SKMatrix.CreateTranslation(pose.Shift.X, pose.Shift.Y) : joints[part.Parent];
            var joint = parent.MapPoint(part.Pivot);
            joints.Add((part.KeepsAngle ? SKMatrix.CreateTranslation(joint.X, joint.Y)
                    : parent.PreConcat(SKMatrix.CreateTranslation(part.Pivot.X, part.Pivot.Y)))
                .PreConcat(SKMatrix.CreateRotationDegrees(pose[part.Bone])));
        }
        using var image = SKImage.FromBitmap(atlas.Pixels);
        foreach (var (part, joint) in atlas.Parts.Zip(joints).OrderBy(pair => pair.First.Layer))
        {
            canvas.Save();
            canvas.Concat(joint);
            canvas.DrawImage(image, part.Source, SKRect.Create(part.Offset.X, part.Offset.Y, part.Source.Width / atlas.Scale, part.Source.Height / atlas.Scale),
                new SKSamplingOptions(SKFilterMode.Linear));
            canvas.Restore();
        }
    }
}
