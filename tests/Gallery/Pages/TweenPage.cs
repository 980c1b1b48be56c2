using System.Reflection;

namespace Morvesk.Gallery;

/// <summary>All eases side by side: each lantern takes two seconds to get across.</summary>
static class TweenPage
{
    const float Distance = 330, Height = 26;

    public static void Build(Node page)
    {
        var list = page.Parchment().ScrollList(gap: 2);
        foreach (var field in typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            var row = list.Box(510, Height);
            row.Label(field.Name, 20).At(Anchor.Left);
            var lantern = row.Picture("points-lit", 24, Height).Node;
            lantern.Position = new(-90, 0);
            lantern.MoveX(-90 + Distance, 2, (Ease)field.GetValue(null)!).PingPong();
        }
    }
}
