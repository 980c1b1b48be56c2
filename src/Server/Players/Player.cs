namespace Morvesk.Server;

/// <summary>Everything that belongs to a player. The database stores the fields under their names.</summary>
sealed class Player
{
    public string Name = "";
    public int Joined; // epoch seconds, like all times here
    public int LastSeen;
    public int Visits; // number of days with a login bonus
    public int LastVisit; // the last such day; see Calendar
    public string BirthMonth = ""; // "1997-01"; empty until the player enters it

    public int TutorialId;
    public int[] TipsRead = [];

    public int Emblem; // selected
    public int Title; // selected
    public int Rank; // RankTable id
    public int RankPoints;
    public int MasterPoints;
    public int BattlePoints;
    public int MonthlyPoints; // battle points earned in Month
    public int Month; // month of the last call; see Calendar
    public LeaderboardPlaces Places = new();
    public List<int> Series = []; // the current promotion series: 1 for each battle won, 2 for each lost
    public int PlayerMatchWins; // only free matches against people
    public List<Streak> Streaks = [];
    public List<LeaderRecord> Leaders = [];
    public BattleRecord Battle = new();
    public int LastGain; // end of the last battle that earned something
    public List<int> BeatenOpponents = []; // EnemyDeck ids
    public List<int> NewOpponents = []; // EnemyDeck ids; unlocked, but never fought

    public Purse Purse = new();
    public Collection Cards = new();
    public PlayerDecks Decks = new();
    public List<int> Sleeves = [];
    public List<int> Emblems = [];
    public List<int> Titles = [];

    public PresentBox Presents = new();
    public List<received_item_list> Received = []; // latest first
    public List<MissionProgress> Missions = [];
    public StoryProgress Story = new();
    public List<int> SolvedPuzzles = []; // setting_id of TsumeSyogi
    public List<ProductCount> Bought = [];
    public OrderBook Orders = new();
    public List<string> Follows = []; // uids, latest last
    public List<Encounter> Encounters = []; // latest first

    public long Id { get; set; }

    /// <summary>The player's public id; not a secret.</summary>
    public string Uid => $"{Id}";

    /// <summary>The player's record as it is in the database now.</summary>
    public string SavedJson { get; set; } = "";

    /// <summary>Updates <see cref="LastSeen"/> at most once a minute, or every call would have to save the player.</summary>
    public void UpdateLastSeen(int now)
    {
        if (now - LastSeen is >= 60 or < 0) // negative if the clock was ahead
            LastSeen = now;
    }

    /// <summary>Records a battle against another player.</summary>
    public void AddEncounter(string uid, BattleKind kind, int now)
    {
        Encounters.Insert(0, new() { Uid = uid, Kind = kind, Time = now });
        if (Encounters.Count > Encounter.MaxCount)
            Encounters.RemoveAt(Encounter.MaxCount);
    }

    /// <summary>Resets the monthly counts when a new month begins.</summary>
    public void UpdateMonth(int month)
    {
        if (month == Month)
            return;
        (Month, MonthlyPoints) = (month, 0);
        foreach (var record in Leaders)
            (record.MonthlyWins, record.MonthlyPoints) = (0, 0);
    }

    /// <param name="leader">Card id.</param>
    public void EarnBattlePoints(int points, int leader)
    {
        var record = GetOrAddLeaderRecord(leader);
        BattlePoints += points;
        MonthlyPoints += points;
        record.BattlePoints += points;
        record.MonthlyPoints += points;
    }

    /// <param name="leader">Card id.</param>
    public LeaderRecord GetOrAddLeaderRecord(int leader)
    {
        if (Leaders.Find(record => record.Leader == leader) is { } existing)
            return existing;
        var record = new LeaderRecord { Leader = leader };
        Leaders.Add(record);
        return record;
    }
}

/// <summary>A battle against another player.</summary>
sealed class Encounter
{
    /// <summary>The number of battles remembered.</summary>
    public const int MaxCount = 50;

    public string Uid = "";
    public BattleKind Kind;
    public int Time;
}

/// <summary>What the player achieved with one leader.</summary>
sealed class LeaderRecord
{
    public int Leader; // Card id
    public int Wins; // in ranked battles
    public int BattlePoints;
    public int MonthlyWins; // in the player's current Month
    public int MonthlyPoints;
}

/// <summary>How often the player bought a product.</summary>
sealed class ProductCount
{
    public int Product; // shop_item_id
    public int Number;
    public int Day; // of the last purchase, for products with a daily limit
}
