namespace Morvesk.Content.Art.Puppets;

/// <summary>How large the parts of a figure are, as shares of those of a grown one.</summary>
/// <param name="Legs">Those of its horse, too.</param>
/// <param name="Mount">Its horse or engine.</param>
/// <param name="Hat">What of its headgear rises above the brow.</param>
public sealed record Stature(float Head = 1, float Legs = 1, float Mount = 1, float Hat = 1)
{
    public static readonly Stature Grown = new();

    /// <summary>Small figures get a larger head, so that the face stays readable.</summary>
    public static readonly Stature Small = new(Head: 1.3f);

    /// <summary>On the board nobody is higher than a row is deep, or he would hide who stands behind him.</summary>
    public static readonly Stature Stocky = new(Head: 1.5f, Legs: 0.4f, Mount: 0.8f, Hat: 0.6f);
}
