namespace Morvesk;

/// <summary>The command with which a friend joins the player's room.</summary>
public sealed class URLScheme : IDataPool
{
    public string url = "";
}
