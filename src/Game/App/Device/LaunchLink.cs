namespace Morvesk;

/// <summary>The link that opened the game, such as "invitation=12345".</summary>
/// <param name="link">Empty for none.</param>
public sealed class LaunchLink(string link = "")
{
    string link = link;

    /// <summary>The value in the link. Only the first call returns it.</summary>
    public string SchemeParamater()
    {
        var value = link.Split('=').ElementAtOrDefault(1) ?? "";
        link = "";
        return value;
    }
}
