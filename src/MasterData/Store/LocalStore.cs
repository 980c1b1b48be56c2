using Lib;

namespace Morvesk;

/// <summary>
/// Data that the game keeps on this device between runs. Every change is saved at once; an entry that can't be read counts as
/// missing. For the main thread only.
/// </summary>
public sealed partial class LocalStore
{
    /// <summary>Keys of the download entries, for use with <c>Get</c> and <c>Set</c>.</summary>
    public const string DownloadedBundles = "dllist", DownloadedBundlesDigest = "dllist_hash";

    readonly PreferenceFile file;

    /// <param name="path">The file that holds the entries. It is created when the first one is written.</param>
    public LocalStore(string path)
    {
        file = new(path, text => int.TryParse(text, out _) || Unpack(text).Length > 0);
        if (!file.IsDamaged)
            return;
        if (!Has("UUID"))
            HasLostPlayer = true;
        file.Save();
    }

    /// <summary>The entry, or an empty string.</summary>
    public string Get(string key) => Get(key, "");

    public string Get(string key, string defaultValue) => Unpack(file[key.MD5()] ?? "") is { Length: > 0 } text ? text : defaultValue;

    public void Set(string key, string value)
    {
        file[key.MD5()] = value.GzipCompress();
        file.Save();
    }

    public void Delete(string key) => Delete([key]);

    void Delete(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
            file[key.MD5()] = null;
        file.Save();
    }

    /// <summary>Gives the device a new identity. It is the secret that opens the player's account.</summary>
    public string CreateUUID()
    {
        var uuid = Guid.NewGuid().ToString();
        Set("UUID", uuid);
        return uuid;
    }

    public string GetUUID() => Get("UUID");

    /// <summary>Whether this device has a player account on the server.</summary>
    public bool isUID() => Has("CREATED_UID") && Has("UUID"); // without the identity nobody can log in as that player

    public void CreatedUID()
    {
        HasLostPlayer = false;
        Set("CREATED_UID", "1");
    }

    /// <summary>Whether this device had a player that can't be found any more.</summary>
    public bool HasLostPlayer
    {
        get => Has("PLAYER_LOST");
        set
        {
            if (value)
                Set("PLAYER_LOST", "1");
            else
                Delete("PLAYER_LOST");
        }
    }

    public string SupportID
    {
        get => Get("SUPPORT_ID");
        set => Set("SUPPORT_ID", value);
    }

    public string VantleTagName
    {
        get => Get("VANTLE_TAG_NAME");
        set => Set("VANTLE_TAG_NAME", value);
    }

    public string GetServerListVersion() => Get("SERVERLISTVERSION", "0");
    public void SetServerListVersion(string version) => Set("SERVERLISTVERSION", version);

    public string GetStaticDataVersion() => Get("SDVERSION", "0");
    public void SetStaticDataVersion(string version) => Set("SDVERSION", version);

    public int RoomCreateCount() => GetNumber("room_create");
    public void SetRoomCreateCount(int count) => Set("room_create", $"{count}");

    /// <summary>Whether links may open rooms. They may once the player is far enough in the tutorial.</summary>
    public bool IsSchemeEnable() => GetNumber("scheme") == 1;

    public void SchemeEnable() => Set("scheme", "1");

    public bool CrashReport
    {
        get => GetFlag("CRASH_REPORT", "1");
        set => Set("CRASH_REPORT", value ? "1" : "0");
    }

    /// <summary>Set while a battle runs, so that the next start can tell that the game was killed during one.</summary>
    public bool IsBattle
    {
        get => GetFlag("IN_BATTLE", "0");
        set => Set("IN_BATTLE", value ? "1" : "0");
    }

    public bool IsPushRegistered => Has("PUSH_REGISTRATION");
    public void RegisterPush() => Set("PUSH_REGISTRATION", "1");

    /// <summary>Whether the set-up of the first run is done.</summary>
    public bool NewCreated() => Has("NEWCREATED");

    public void SetNewCreated() => Set("NEWCREATED", "COMP");

    public string GetStory() => Get("STORY");
    public void SetStory(string json) => Set("STORY", json);

    public string GetAdventure() => Get("ADVENTURE");
    public void SetAdventure(string text) => Set("ADVENTURE", text);
    public void DeleteAdventure() => Delete("ADVENTURE");

    /// <summary>Deletes entries that can be downloaded again.</summary>
    public void CleanCache() => Delete(DownloadedBundles, DownloadedBundlesDigest, "SERVERLISTVERSION", "STORY");

    bool Has(string key) => Get(key).Length > 0;

    bool GetFlag(string key, string defaultValue) => Get(key, defaultValue) == "1";

    int GetNumber(string key) => int.TryParse(Get(key), out var number) ? number : 0;

    /// <summary>Empty if the text is damaged.</summary>
    static string Unpack(string text)
    {
        try
        {
            return text.GzipDecompress();
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            return "";
        }
    }
}
