namespace Morvesk;

/// <summary>The texts, pictures and places of an animation that its users fill, by number.</summary>
public sealed class AEPlayerUI(Node node) : Component(node)
{
    public Text[] text { get; init; } = [];
    public Image[] image { get; init; } = [];
    public Node[] rect { get; init; } = [];

    public Text GetText(int index) => text[index];

    public Image GetImage(int index) => image[index];

    public Node GetRect(int index) => rect[index];
}
