namespace Morvesk;

/// <summary>Tips shown while the player waits.</summary>
public sealed class DataTips(IStaticDataPool data)
{
    const int Download = 0, Loading = 1, FirstTipId = 10001;

    public List<Tips> GetDownloadTips() => GetTips(Download);
    public List<Tips> GetLoadingTips() => GetTips(Loading);

    /// <summary>A random tip, or null if there are none.</summary>
    public Tips? GetRandomTips() => PickRandom(GetDownloadTips());

    /// <inheritdoc cref="GetRandomTips"/>
    public Tips? GetRandomLoadingTips() => PickRandom(GetLoadingTips());

    /// <summary>The tip shown during the first wait after the start.</summary>
    public Tips? GetLoading1stTips() => Array.Find(data.SD.sd_Tips, row => row.ID == FirstTipId);

    List<Tips> GetTips(int type) => [.. data.SD.sd_Tips.Where(row => row.type == type)];

    static Tips? PickRandom(List<Tips> tips) => tips.Count == 0 ? null : tips[Random.Shared.Next(tips.Count)];
}
