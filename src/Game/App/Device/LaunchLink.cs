namespace Morvesk;

/// <summary>The link by which the player opened the game, such as "invitation=12345".</summary>
/// <param name="link">Empty for none.</param>
public sealed class LaunchLink(string link = "")
{
    string link = link;

    /// <summary>What the link says. It says it once.</summary>
    public string SchemeParamater()
    {
        var value = link.Split('=').ElementAtOrDefault(1) ?? "";
        link = "";
        return value;
    }
}
