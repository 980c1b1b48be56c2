namespace Morvesk;

/// <summary>The content of a carousel's page.</summary>
public sealed record ScrollSnapItemParam
{
    /// <summary>Its number; the page's button is named "Button_Index_" and this.</summary>
    public int index { get; init; }

    public string assetbundlename { get; init; } = "";
    public string graphicname { get; init; } = "";
    public string name { get; init; } = "";
    public bool isnew { get; init; }
    public bool iscomp { get; init; }

    /// <summary>An already loaded picture, to be shown instead of loading one.</summary>
    public Sprite? sp { get; init; }

    /// <summary>Smaller pictures on the page, if it has places for them.</summary>
    public Sprite[] parts { get; init; } = [];
}
