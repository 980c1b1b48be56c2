namespace Morvesk.Content.Art.Puppets;

/// <summary>Sizes of a figure's parts, as shares of an adult's.</summary>
/// <param name="Legs">Also applies to the legs of its horse.</param>
/// <param name="Mount">Its horse or engine.</param>
/// <param name="Hat">The part of its headgear above the brow.</param>
public sealed record Proportions(float Head = 1, float Legs = 1, float Mount = 1, float Hat = 1)
{
    public static readonly Proportions Adult = new();

    /// <summary>Small figures get a larger head, so that the face stays readable.</summary>
    public static readonly Proportions LargeHead = new(Head: 1.3f);

    /// <summary>On the board no figure is taller than a row is deep, or it would hide the one behind it.</summary>
    public static readonly Proportions Stocky = new(Head: 1.5f, Legs: 0.4f, Mount: 0.8f, Hat: 0.6f);
}
