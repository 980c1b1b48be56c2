namespace staticdata;

/// <summary>A text of the battle screens.</summary>
public sealed class TableTextGame : TableText;
