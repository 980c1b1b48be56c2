using System.Numerics;
using System.Text.RegularExpressions;

namespace Morvesk.Platform;

/// <summary>What a player can see and touch on a stage.</summary>
sealed partial class TourScreen(Stage stage)
{
    public bool Shows(TourTarget target) => target.IsText ? Texts.Any(text => text.Contains(target.Name)) : Find(target) is not null;

    public Node? Find(TourTarget element) => element.FindIn(stage).FirstOrDefault(IsVisible);

    /// <summary>The element, if a tap on its centre would hit it.</summary>
    public Node? FindTappable(TourTarget element) => element.FindIn(stage).FirstOrDefault(IsTappable);

    public string Read(TourTarget element) => string.Join(' ', Find(element)!.GetAllInChildren<Text>().Where(text => text.IsActive).Select(GetPlainText));

    public string ExplainUnreachable(TourTarget element)
    {
        if (Find(element) is not { } visible)
            return $"{element} did not appear";
        var above = stage.PaintOrder.HitTest(visible.Bounds.Center)?.Node;
        return above is null ? $"{element} takes no taps" : $"{element} cannot be reached: {above} lies over it";
    }

    /// <summary>Includes buttons scrolled out of view in a list, so that none is forgotten.</summary>
    public string[] GetButtonNames(TourTarget group) => Find(group) is { } visible ? GetNames(GetButtons(visible).Where(node => node.ActiveInTree)) : [];

    /// <summary>Describes what is on the screen instead, to help find the mistake.</summary>
    public string Describe()
    {
        return $"""
              scenes: {string.Join(", ", stage.Scenes.Loaded.Where(scene => scene.ActiveInTree).Select(scene => scene.Name))}
              can be tapped: {string.Join(", ", GetNames(GetButtons(stage.Root).Where(IsTappable)))}
              texts: {string.Join(" | ", Texts)}
            """;
    }

    static IEnumerable<Node> GetButtons(Node top) =>
        top.DescendantsAndSelf().Skip(1).Where(node => node.Get<IClickHandler>() is not null || node.Get<IPressHandler>() is not null);

    static string[] GetNames(IEnumerable<Node> nodes) => [.. nodes.Select(node => TourTarget.ToTourName(node.Name)).Distinct()];

    IEnumerable<string> Texts =>
        stage.Root.GetAllInChildren<Text>().Where(text => text.Value.Length > 0 && text.IsActive && IsVisible(text.Node)).Select(GetPlainText);

    static string GetPlainText(Text text) => Spaces().Replace(text.IsPlain ? text.Value : Tags().Replace(text.Value, ""), " ");

    /// <summary>Whether a tap would hit it. Invisible elements don't count, such as a window whose pictures are still being loaded.</summary>
    bool IsTappable(Node node) =>
        IsVisible(node) && stage.PaintOrder.HitTest(node.Bounds.Center)?.Node is { } hit && (hit == node || hit.IsDescendantOf(node));

    static bool IsVisible(Node node)
    {
        var area = node.Bounds;
        for (var ancestor = node; ancestor is not null; ancestor = ancestor.Parent)
        {
            if (ancestor.Get<Group>() is { Enabled: true, Opacity: <= 0 })
                return false;
            // Areas may touch without overlapping, because some nodes, such as the root of a screen, have no size of their own.
            if ((ancestor.Get<Clip>() is { Enabled: true } || ancestor.Parent is null) && !AreTouching(area, ancestor.Bounds))
                return false;
        }
        return node.ActiveInTree;
    }

    static bool AreTouching(Rect one, Rect other)
    {
        var (min, max) = (Vector2.Max(one.Min, other.Min), Vector2.Min(one.Max, other.Max));
        return min.X <= max.X && min.Y <= max.Y;
    }

    [GeneratedRegex("</?(size|color)[^>]*>")]
    private static partial Regex Tags();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
