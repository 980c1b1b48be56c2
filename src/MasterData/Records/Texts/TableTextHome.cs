namespace staticdata;

/// <summary>A text of the screens outside battle.</summary>
public sealed class TableTextHome : TableText;
