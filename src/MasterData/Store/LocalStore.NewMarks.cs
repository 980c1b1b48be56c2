namespace Morvesk;

public sealed partial class LocalStore
{
    const string ReadNewsKey = "READNEWS", SeenNewsKey = "SEENNEWS";

    readonly Dictionary<NEWID, List<int>> newMarks = [];

    /// <summary>The stored NEW marks of an entry; those in memory may be newer.</summary>
    public List<int> GetNewParams(string target) => ReadOrDefault(target, new NewParams()).ids;

    /// <summary>The NEW marks in memory. <see cref="SaveNewParams"/> stores them.</summary>
    public List<int> GetNewIds(NEWID type)
    {
        if (FindKey(type) is not { } entry)
            return [];
        if (!newMarks.TryGetValue(type, out var ids))
            newMarks[type] = ids = GetNewParams(entry);
        return ids;
    }

    public bool isNew(NEWID type, int id) => GetNewIds(type).Contains(id);

    public void AddNew(NEWID type, int id)
    {
        if (!isNew(type, id))
            GetNewIds(type).Add(id);
    }

    public void RemoveNew(NEWID type, int id) => GetNewIds(type).Remove(id);

    public void SaveNewParams(NEWID type)
    {
        if (FindKey(type) is { } entry)
            Set(entry, Json.Write(new NewParams { ids = GetNewIds(type) }));
    }

    /// <summary>Whether the player has opened a news article. Unopened ones stay new for a week.</summary>
    public bool HasRead(int news) => GetNewParams(ReadNewsKey).Contains(news);

    public void MarkAsRead(int news)
    {
        if (!HasRead(news))
            Set(ReadNewsKey, Json.Write(new NewParams { ids = [.. GetNewParams(ReadNewsKey), news] }));
    }

    /// <summary>News articles that the player has seen in the list.</summary>
    public IReadOnlyCollection<int> NewsSeenInList
    {
        get => GetNewParams(SeenNewsKey);
        set => Set(SeenNewsKey, Json.Write(new NewParams { ids = [.. value] }));
    }

    static string? FindKey(NEWID type) => type switch
    {
        NEWID.CARD => "NEWCARD",
        NEWID.STAGE => "NEWSTAGE",
        NEWID.DECK => "NEWDECK",
        _ => null,
    };
}
