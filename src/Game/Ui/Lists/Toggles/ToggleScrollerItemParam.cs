namespace Morvesk;

/// <summary>An entry of a toggle grid.</summary>
public sealed record ToggleScrollerItemParam
{
    /// <summary>Stands for a picture without a mask.</summary>
    public const string NoMask = "NONE";

    /// <summary>Its place in the grid, counted from 0; the toggle is named "Button_Index_" and this.</summary>
    public int index { get; init; }

    /// <summary>Of the emblem, title, field or sleeve.</summary>
    public int ID { get; init; }

    public string assetbundlename { get; init; } = "";
    public string graphicname { get; init; } = "";
    public string maskname { get; init; } = NoMask;
    public string name { get; init; } = "";
    public bool isnew { get; init; }
    public bool selectable { get; init; } = true;
}
