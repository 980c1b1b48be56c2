namespace Morvesk;

/// <summary>The scenes that were played or skipped to their end on this device.</summary>
public sealed class DataAdventure(LocalStore store)
{
    const char separator = ',';

    List<string> readScenes = [];

    public void LoadData() => readScenes = store.GetAdventure() is { Length: > 0 } stored ? [.. stored.Split(separator)] : [];

    public bool ReadCheck(string id) => readScenes.Contains(id);

    public void SaveData(string id)
    {
        if (ReadCheck(id))
            return;
        readScenes.Add(id);
        store.SetAdventure(string.Join(separator, readScenes));
    }
}
