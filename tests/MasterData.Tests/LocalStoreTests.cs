namespace Morvesk.MasterData.Tests;

public sealed class LocalStoreTests : IDisposable
{
    readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    LocalStore OpenStore() => new(folder["store"]);

    [Fact]
    public void A_fresh_device_has_the_defaults()
    {
        var store = OpenStore();

        Assert.Equal(("", "0", 0), (store.GetUUID(), store.GetStaticDataVersion(), store.RoomCreateCount()));
        Assert.Equal((true, false, false, true), (store.CrashReport, store.IsBattle, store.isUID(), store.GetDebugLoginBonus()));
        Assert.Equal((2, 3, 1, 1), (store.GetEnemyID(1), store.GetEnemyID(2), store.GetEnemyID(3), store.GetEnemyID(4)));
        Assert.Equal("""{"automessage":0,"battle":0,"emotion":1,"simplestage":0,"push":0,"bgm":10,"se":10,"voice":10,"msg_speed":1,"pack_auto":0,"framerate":0,"resolution":1,"last_leader":1,"android_signin":0}""",
            Json.Write(store.GetSetting()));
    }

    [Fact]
    public void Every_change_is_there_after_a_restart()
    {
        var store = OpenStore();
        var uuid = store.CreateUUID();
        store.IsBattle = true;
        store.CrashReport = false;
        store.SetSetting(new SettingParams { bgm = 3, framerate = 1, resolution = 0 });
        store.AddNew(NEWID.CARD, 5);
        store.AddNew(NEWID.CARD, 5);
        store.AddNew(NEWID.CARD, 6);
        store.RemoveNew(NEWID.CARD, 6);
        store.SaveNewParams(NEWID.CARD);
        store.SetDebugServer(4);
        store.SetAdventure("chapter 1");
        store.DeleteAdventure();

        store = OpenStore();

        Assert.Equal((uuid, true, false), (store.GetUUID(), store.IsBattle, store.CrashReport));
        Assert.Equal((0.3f, 60, 2), (store.GetBGM(), store.GetFPS(), store.GetResolution()));
        Assert.Equal([5], store.GetNewIds(NEWID.CARD));
        Assert.Equal((4, ""), (store.GetDebugServer(), store.GetAdventure()));
    }

    [Fact]
    public void The_file_hides_its_keys_and_values_and_other_users_cannot_read_it()
    {
        OpenStore().SupportID = "Zhao Yun";

        var file = File.ReadAllText(folder["store"]);

        Assert.DoesNotContain("SUPPORT", file);
        Assert.DoesNotContain("Zhao", file);
        foreach (var path in Directory.GetFiles(folder["."]))
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(path));
    }

    [Fact]
    public void An_unreadable_entry_counts_as_absent_and_spares_the_others()
    {
        var store = OpenStore();
        store.SetStaticDataVersion("7");
        store.CreateUUID();
        store.CreatedUID();
        store.Set("SETTINGS", "{\"bgm\":");
        store.Set("NEWDECK", "no list");
        store.Set("room_create", "many");
        store.Set("scheme", "2");
        store.VantleTagName = "tag";
        File.Delete(folder["store.copy"]);
        var lines = File.ReadAllLines(folder["store"]);
        string[] damaged = [Lib.StringExtensions.MD5("SDVERSION"), Lib.StringExtensions.MD5("UUID")];
        File.WriteAllLines(folder["store"], lines.Select(line => damaged.Any(line.StartsWith) ? line[..^9] : line).Append("rubbish"));

        store = OpenStore();

        Assert.Equal(("0", 0, false, false), (store.GetStaticDataVersion(), store.RoomCreateCount(), store.IsSchemeEnable(), store.isUID()));
        Assert.Equal(1, store.GetBGM());
        Assert.Empty(store.GetNewIds(NEWID.DECK));
        Assert.Equal("tag", store.VantleTagName);
        Assert.True(store.HasLostPlayer);
    }

    [Theory]
    [InlineData("whole")]
    [InlineData("a letter of the player's secret")]
    [InlineData("a letter of its name")]
    [InlineData("cut in half")]
    [InlineData("empty")]
    [InlineData("gone")]
    public void Nothing_is_lost_with_a_damaged_file(string damage)
    {
        var store = OpenStore();
        var uuid = store.CreateUUID();
        store.CreatedUID();
        store.SetStory("chapter 3");
        store.SetAdventure("over");
        store.DeleteAdventure();

        var (path, text) = (folder["store"], File.ReadAllText(folder["store"]));
        var line = text.IndexOf(Lib.StringExtensions.MD5("UUID"), StringComparison.Ordinal);
        if (damage == "gone")
            File.Delete(path);
        else
            File.WriteAllText(path, damage switch
            {
                "a letter of the player's secret" => Change(text, line + 60),
                "a letter of its name" => Change(text, line),
                "cut in half" => text[..(text.Length / 2)],
                "empty" => "",
                _ => text,
            });

        // What was mended stays so, even if the copy is lost now.
        for (var i = 0; i < 2; i++)
        {
            store = OpenStore();
            Assert.Equal((uuid, true, false), (store.GetUUID(), store.isUID(), store.HasLostPlayer));
            Assert.Equal(("chapter 3", ""), (store.GetStory(), store.GetAdventure()));
            File.Delete(path + ".copy");
        }

        static string Change(string text, int index) => $"{text[..index]}{(text[index] == 'x' ? 'y' : 'x')}{text[(index + 1)..]}";
    }

    [Fact]
    public void Developers_may_change_the_file_by_hand()
    {
        OpenStore().SetDebugServer(4);
        File.WriteAllText(folder["store"], File.ReadAllText(folder["store"]).Replace("DEBUGSERVER 4", "DEBUGSERVER 5") + "ENEMYID_1 7\n");
        Assert.Equal((5, 7), (OpenStore().GetDebugServer(), OpenStore().GetEnemyID(1)));
    }

    [Fact]
    public void Clearing_the_cache_keeps_the_player_and_the_settings_and_resetting_the_device_does_not()
    {
        var store = OpenStore();
        store.CreateUUID();
        store.CreatedUID();
        store.SetServerListVersion("3");
        store.SetSetting(new SettingParams { bgm = 0 });

        store.CleanCache();
        Assert.Equal((true, "0", 0), (store.isUID(), store.GetServerListVersion(), store.GetSetting().bgm));

        var pool = new DATAPOOL { common = new common { uid = "u", sid = "s", scnt = 4 } };
        store.DebugDeleteUUID(pool);
        Assert.Equal((false, "", 10, "", ""), (store.isUID(), store.GetUUID(), store.GetSetting().bgm, pool.common.uid, pool.common.sid));
    }
}
