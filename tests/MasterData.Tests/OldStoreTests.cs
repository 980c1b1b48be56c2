namespace Morvesk.MasterData.Tests;

/// <summary>
/// Fixtures/store is a player's file from an earlier day, with something under every key. Every later version must find all of it: leave the file
/// as it is, and keep the old key when its name in the code gets better. What is new gets a line here, and a file of its own day.
/// </summary>
public sealed class OldStoreTests : IDisposable
{
    static readonly Dictionary<string, (Func<LocalStore, object> Read, object Stored)> Entries = new()
    {
        ["the secret that opens the account"] = (store => store.GetUUID(), "5c0f6a52-8a3e-4f6b-9d1e-2b7a90c4d813"),
        ["that the server knows the player"] = (store => store.isUID(), true),
        ["that a player was lost"] = (store => store.HasLostPlayer, true),
        ["the support id"] = (store => store.SupportID, "VK-2041"),
        ["the tag name"] = (store => store.VantleTagName, "Wick"),
        ["the version of the server list"] = (store => store.GetServerListVersion(), "12"),
        ["the version of the master data"] = (store => store.GetStaticDataVersion(), "34"),
        ["the list of downloads"] = (store => store.Get(LocalStore.DownloadedBundles), "[]"),
        ["the seal of the list of downloads"] = (store => store.Get(LocalStore.DownloadedBundlesDigest), "d751713988987e9331980363e24189ce"),
        ["how many rooms were opened"] = (store => store.RoomCreateCount(), 7),
        ["that links may open rooms"] = (store => store.IsSchemeEnable(), true),
        ["no crash reports"] = (store => store.CrashReport, false),
        ["that a battle runs"] = (store => store.IsBattle, true),
        ["that the device is known to the sender of notices"] = (store => store.IsPushRegistered, true),
        ["that the first run is over"] = (store => store.NewCreated(), true),
        ["the settings"] = (store => store.GetSetting() is
        {
            automessage: 1, battle: 1, emotion: 0, simplestage: 1, push: 1, bgm: 3, se: 4, voice: 5, msg_speed: 2, pack_auto: 1, framerate: 1, resolution: 2, last_leader: 6,
            android_signin: 1,
        }, true),
        ["the story"] = (store => store.GetStory(), "chapter 3"),
        ["the scenes that were seen"] = (store => store.GetAdventure(), "1010,1020"),
        ["marks on new cards"] = (store => GetMarks(store, NEWID.CARD), "110112 120010"),
        ["marks on new stages"] = (store => GetMarks(store, NEWID.STAGE), "1010"),
        ["marks on new decks"] = (store => GetMarks(store, NEWID.DECK), "2"),
        ["which news were read"] = (store => store.HasRead(41), true),
        ["which news were seen"] = (store => string.Join(" ", store.NewsSeenInList), "41 42"),
        ["the login bonus of developers"] = (store => store.GetDebugLoginBonus(), false),
        ["the server of developers"] = (store => store.GetDebugServer(), 3),
        ["the opponents of developers"] = (store => $"{store.GetEnemyID(1)} {store.GetEnemyID(2)} {store.GetEnemyID(3)}", "11 12 13"),
    };

    readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Nobody_loses_what_is_kept_on_their_device()
    {
        File.Copy(Path.Combine(AppContext.BaseDirectory, "Fixtures", "store"), folder["store"]);
        var store = new LocalStore(folder["store"]);

        var lost = Entries.Where(entry => !entry.Value.Read(store).Equals(entry.Value.Stored)).Select(entry => entry.Key).ToArray();

        Assert.True(lost is [], $"Every player would lose {string.Join(", ", lost)}: it lies under another key in the files of today.");
    }

    static string GetMarks(LocalStore store, NEWID kind) => string.Join(" ", store.GetNewIds(kind));
}
