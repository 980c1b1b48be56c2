namespace staticdata;

/// <summary>A text of the title and start-up screens.</summary>
public sealed class TableTextTop : TableText;
