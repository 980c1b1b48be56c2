namespace Morvesk;

/// <summary>All emblems and titles, and those that the player owns.</summary>
public sealed class DataProfile(IStaticDataPool data, Func<DATAPOOL> answers)
{
    public List<ItemEmblem> GetEmblemList() => [.. data.SD.sd_ItemEmblem.Where(row => answers().user_emblem?.Contains(row.ID) ?? false)];

    /// <summary>The ids of the titles owned.</summary>
    public int[]? GetUserTitleList() => answers().user_title;

    public List<ItemTitle> GetTitleList() => [.. data.SD.sd_ItemTitle];
    public ItemTitle? GetTitleData(int id) => Array.Find(data.SD.sd_ItemTitle, row => row.ID == id);
}
