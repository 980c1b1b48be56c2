using System.Reflection;

namespace Morvesk.Gallery;

/// <summary>All eases side by side: each lantern takes two seconds to get across.</summary>
static class TweenPage
{
    const float Way = 330, Height = 26;

    public static void Build(Node page)
    {
        var list = page.Parchment().Scroll(gap: 2);
        foreach (var field in typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            var row = list.Place(510, Height);
            row.Label(field.Name, 20).At(Anchor.Left);
            var lantern = row.Picture("points-lit", 24, Height).Node;
            lantern.Position = new(-90, 0);
            lantern.MoveX(-90 + Way, 2, (Ease)field.GetValue(null)!).Swing();
        }
    }
}
