namespace Morvesk.Gallery;

/// <summary>Gives every effect the same short timeline, at once.</summary>
public sealed class PlainEffects : IAssetSource
{
    static readonly string Timeline = Json.Write(new AbilityPlayBase { duration = 1 });

    public bool IsInstant => true;

    public object? Load(string bundle, string name, Type type) => type == typeof(string) ? Timeline : null;

    public IEnumerable<string> GetNames(string bundle) => [];
}
