namespace Morvesk;

/// <summary>The link that opened the game.</summary>
public sealed class URLScheme : IDataPool
{
    public string url = "";
}
