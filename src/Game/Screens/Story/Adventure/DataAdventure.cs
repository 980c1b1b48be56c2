namespace Morvesk;

/// <summary>Which scenes have been seen to their end on this device.</summary>
public sealed class DataAdventure(LocalStore store)
{
    const char separator = ',';

    List<string> advlist = [];

    public void LoadData() => advlist = store.GetAdventure() is { Length: > 0 } stored ? [.. stored.Split(separator)] : [];

    public bool ReadCheck(string id) => advlist.Contains(id);

    public void SaveData(string id)
    {
        if (ReadCheck(id))
            return;
        advlist.Add(id);
        store.SetAdventure(string.Join(separator, advlist));
    }
}
