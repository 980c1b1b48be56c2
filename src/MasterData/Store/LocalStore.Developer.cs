namespace Morvesk;

/// <summary>Settings for developers. Numbers are stored unencoded, so that they can be edited in the file.</summary>
public sealed partial class LocalStore
{
    /// <summary>The number of the opponent's deck that goes with one of the player's.</summary>
    public int GetEnemyID(int playerid) => playerid switch
    {
        1 => GetPlainNumber("ENEMYID_1", 2),
        2 => GetPlainNumber("ENEMYID_2", 3),
        3 => GetPlainNumber("ENEMYID_3", 1),
        _ => 1,
    };

    /// <summary>Index into the server list; -1 = none chosen.</summary>
    public int GetDebugServer() => GetPlainNumber("DEBUGSERVER", 0);

    public void ResetDebugServer() => SetDebugServer(-1);

    public void SetDebugServer(int server)
    {
        file["DEBUGSERVER"] = $"{server}";
        file.Save();
    }

    public bool GetDebugLoginBonus() => GetFlag("DEBUGLOGINBONUS", "1");
    public void SetDebugLoginBonus(bool flag) => Set("DEBUGLOGINBONUS", flag ? "1" : "0");

    /// <summary>Makes the device forget its player.</summary>
    /// <param name="answers">The pool of the server's answers, which also holds the player's data.</param>
    public void DebugDeleteUUID(DATAPOOL answers)
    {
        Delete("UUID", "CREATED_UID", "PLAYER_LOST", "SUPPORT_ID", "SETTINGS", "STORY",
            "NEWCREATED", "NEWCARD", "NEWSTAGE", "ADVENTURE", "NEWDECK", ReadNewsKey);
        if (answers.common is { } common)
            common.uid = common.sid = "";
    }

    int GetPlainNumber(string name, int defaultValue) => int.TryParse(file[name], out var number) ? number : defaultValue;
}
