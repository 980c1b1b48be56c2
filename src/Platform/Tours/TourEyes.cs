using System.Numerics;
using System.Text.RegularExpressions;

namespace Morvesk.Platform;

/// <summary>What a player can see and touch on a stage.</summary>
sealed partial class TourEyes(Stage stage)
{
    public bool Sees(TourTarget target) => target.IsText ? Texts.Any(text => text.Contains(target.Name)) : Find(target) is not null;

    public Node? Find(TourTarget element) => element.On(stage).FirstOrDefault(IsSeen);

    /// <summary>The element, if a tap on its centre would hit it.</summary>
    public Node? Reach(TourTarget element) => element.On(stage).FirstOrDefault(IsReached);

    public string Read(TourTarget element) => string.Join(' ', Find(element)!.GetAll<Text>().Where(text => text.IsActive).Select(Words));

    public string WhyNot(TourTarget element)
    {
        if (Find(element) is not { } seen)
            return $"{element} did not appear";
        var above = stage.Painting.Hit(seen.Bounds.Center)?.Node;
        return above is null ? $"{element} takes no taps" : $"{element} cannot be reached: {above} lies over it";
    }

    /// <summary>Includes buttons scrolled out of view in a list, so that none is forgotten.</summary>
    public string[] ButtonsIn(TourTarget group) => Find(group) is { } seen ? Names(ButtonsBelow(seen).Where(node => node.ActiveInTree)) : [];

    /// <summary>Describes what is on the screen instead, to help find the mistake.</summary>
    public string Describe()
    {
        return $"""
              scenes: {string.Join(", ", stage.Scenes.Loaded.Where(scene => scene.ActiveInTree).Select(scene => scene.Name))}
              can be tapped: {string.Join(", ", Names(ButtonsBelow(stage.Root).Where(IsReached)))}
              texts: {string.Join(" | ", Texts)}
            """;
    }

    static IEnumerable<Node> ButtonsBelow(Node top) => top.AndBelow().Skip(1).Where(node => node.Get<IClick>() is not null || node.Get<IPress>() is not null);

    static string[] Names(IEnumerable<Node> nodes) => [.. nodes.Select(node => TourTarget.InTours(node.Name)).Distinct()];

    IEnumerable<string> Texts =>
        stage.Root.GetAll<Text>().Where(text => text.Value.Length > 0 && text.IsActive && IsSeen(text.Node)).Select(Words);

    static string Words(Text text) => Spaces().Replace(text.IsPlain ? text.Value : Tags().Replace(text.Value, ""), " ");

    /// <summary>Whether a tap would hit it. Invisible elements don't count, such as a window whose pictures are still being loaded.</summary>
    bool IsReached(Node node) =>
        IsSeen(node) && stage.Painting.Hit(node.Bounds.Center)?.Node is { } hit && (hit == node || hit.IsBelow(node));

    static bool IsSeen(Node node)
    {
        var area = node.Bounds;
        for (var above = node; above is not null; above = above.Parent)
        {
            if (above.Get<Group>() is { Enabled: true, Opacity: <= 0 })
                return false;
            // Areas may touch without overlapping, because some nodes, such as the root of a screen, have no size of their own.
            if ((above.Get<Clip>() is { Enabled: true } || above.Parent is null) && !Touch(area, above.Bounds))
                return false;
        }
        return node.ActiveInTree;
    }

    static bool Touch(Rect one, Rect other)
    {
        var (min, max) = (Vector2.Max(one.Min, other.Min), Vector2.Min(one.Max, other.Max));
        return min.X <= max.X && min.Y <= max.Y;
    }

    [GeneratedRegex("</?(size|color)[^>]*>")]
    private static partial Regex Tags();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
