namespace Morvesk;

/// <summary>An entry of a toggle grid.</summary>
public sealed record ToggleScrollerItemParam
{
    /// <summary>For a picture that is shown whole, even if there is a mask for it. No picture has this name.</summary>
    public const string NoMask = "NONE";

    /// <summary>Its place in the grid, counted from 0; the toggle is named "Button_Index_" and this.</summary>
    public int index { get; init; }

    /// <summary>Id of the emblem, title, field or sleeve.</summary>
    public int ID { get; init; }

    public string assetbundlename { get; init; } = "";
    public string graphicname { get; init; } = "";

    /// <summary>Empty for the picture's name followed by "_mask", or <see cref="NoMask"/>.</summary>
    public string maskname { get; init; } = "";

    public string name { get; init; } = "";
    public bool isnew { get; init; }
    public bool selectable { get; init; } = true;
}
