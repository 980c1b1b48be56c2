namespace Morvesk;

/// <summary>What a friend types to come into the player's room.</summary>
public sealed class URLScheme : IDataPool
{
    public string url = "";
}
