namespace Morvesk;

/// <summary>Tips shown while the player waits.</summary>
public sealed class DataTips(IStaticDataPool data)
{
    const int Download = 0, Loading = 1, First = 10001;

    public List<Tips> GetDownloadTips() => OfType(Download);
    public List<Tips> GetLoadingTips() => OfType(Loading);

    /// <summary>A random tip, or null if there are none.</summary>
    public Tips? GetRandomTips() => Any(GetDownloadTips());

    /// <inheritdoc cref="GetRandomTips"/>
    public Tips? GetRandomLoadingTips() => Any(GetLoadingTips());

    /// <summary>The tip shown during the first wait after the start.</summary>
    public Tips? GetLoading1stTips() => Array.Find(data.SD.sd_Tips, row => row.ID == First);

    List<Tips> OfType(int type) => [.. data.SD.sd_Tips.Where(row => row.type == type)];

    static Tips? Any(List<Tips> tips) => tips.Count == 0 ? null : tips[Random.Shared.Next(tips.Count)];
}
