namespace Morvesk;

/// <summary>The newest lines of the battle log. Lines that arrive while it is closed are added when it opens.</summary>
sealed class BattleLogTableView(Node node) : TableViewController<BattleLog>(node, static list => new BattleLogTableCell(list))
{
    public const int LIST_SIZE = 50;

    readonly List<BattleLog> cacheData = [];

    public bool IsEmpty => tableData.Count == 0;

    public void AddTableData(BattleLog[] lines) => cacheData.AddRange(lines);

    public void UpdateTableView()
    {
        tableData.AddRange(cacheData);
        cacheData.Clear();
        if (tableData.Count > LIST_SIZE)
            tableData.RemoveRange(0, tableData.Count - LIST_SIZE);
        UpdateContents();
    }

    protected override float CellHeightAtIndex(int index) => 68;
}
