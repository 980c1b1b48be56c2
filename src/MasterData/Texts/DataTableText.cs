using System.Runtime.CompilerServices;

namespace Morvesk;

/// <summary>The texts of the screens by key. A missing text is returned as an empty one.</summary>
public sealed class DataTableText(IStaticDataPool data)
{
    public const string TARGET_TOP = "TOP";
    public const string TARGET_HOME = "HOME";
    public const string TARGET_GAME = "GAME";

    // A battle looks up a text for nearly every line of its log.
    static readonly ConditionalWeakTable<TableText[], Dictionary<string, TableText>> Indexes = [];

    public string GetText(string textid, string? target)
    {
        var pool = data.SD;
        if (pool.sd_TableTextTop.Length == 0) // no text table is loaded yet
            return "";

        TableText[] table = target switch
        {
            TARGET_TOP => pool.sd_TableTextTop,
            TARGET_HOME => pool.sd_TableTextHome,
            TARGET_GAME => pool.sd_TableTextGame,
            _ => [],
        };
        return Indexes.GetValue(table, Index).GetValueOrDefault(textid)?.message ?? "";
    }

    public string GetTopText(string textid) => GetText(textid, TARGET_TOP);
    public string GetHomeText(string textid) => GetText(textid, TARGET_HOME);
    public string GetGameText(string textid) => GetText(textid, TARGET_GAME);

    public string GetRarityName(int rarity) => Array.Find(data.SD.sd_Rarity, row => row.ID == rarity)?.name ?? "";

    // The first row wins, as in every look-up of master data.
    static Dictionary<string, TableText> Index(TableText[] table) => table.DistinctBy(row => row.text_id).ToDictionary(row => row.text_id);
}
