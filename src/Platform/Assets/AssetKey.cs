namespace Morvesk.Platform;

/// <param name="Mask">For sprites: the name of a picture whose brightness becomes their opacity, if there is one.</param>
readonly record struct AssetKey(Type Type, string Bundle, string Name, string Mask)
{
    public override string ToString() => Bundle.Length == 0 ? Name : $"{Bundle}/{Name}";
}
