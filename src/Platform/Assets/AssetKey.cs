namespace Morvesk.Platform;

/// <param name="Mask">For sprites: the picture whose light becomes their opacity, if there is one of this name.</param>
readonly record struct AssetKey(Type Type, string Bundle, string Name, string Mask)
{
    public override string ToString() => Bundle.Length == 0 ? Name : $"{Bundle}/{Name}";
}
