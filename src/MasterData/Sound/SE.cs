namespace Morvesk;

/// <summary>
/// The sound effects by their numbers in the sound table: <c>SoundManager.PlaySE(SE.Tap)</c>. Some sound alike, but have rows of their own.
/// </summary>
public static class SE
{
    // Common buttons.
    public const int
        Tap = 20000,
        Accept = 20001,
        SpecialAccept = 20002,
        Cancel = 20003,
        OpenPanel = 20004,
        DestroyCard = 20005,
        OpenMenu = 20006, // also for opening a card
        SlideCard = 20007;

    // Menus.
    public const int
        TurnPage = 2000, // also for opening a panel
        Confirm = 2001,
        Back = 2002,
        Close = 2003,
        Touch = 2004,
        Notice = 2005,
        Denied = 2006,
        Choose = 2007, // choosing another option
        StoryNews = 2008,
        Unlock = 2009, // the way to the next rank is open
        CountUp = 2010,
        CardIntoDeck = 2011,
        CardOutOfDeck = 2012,
        Shuffle = 2013,
        SellCard = 2014,
        Coin = 2015,
        Coins = 2016,
        Won = 2017,
        RarestCard = 2018,
        Lost = 2019,
        Success = 2020;

    // Battles, packs and rewards.
    public const int
        CardMove = 2021,
        TurnStart = 2022,
        FrontLineMove = 2023,
        PointsUp = 2024,
        PointsDown = 2025,
        LightSword = 2026,
        HeavySword = 2027,
        Spear = 2028,
        Arrow = 2029,
        ArrowHit = 2030,
        UnitDeath = 2031,
        Volley = 2032,
        PackCard = 2033,
        SiegeStone = 2034,
        Gallop = 2035,
        March = 2036,
        Summon = 2037,
        MightySummon = 2038,
        Fire = 2039,
        Thunder = 2040,
        Rain = 2041,
        Wind = 2042,
        Ambush = 2043,
        Damage = 2044,
        Formation = 2045,
        Duel = 2046,
        LeaderDeath = 2047,
        EnemyTurn = 2048,
        TurnEnd = 2049,
        DrumBeat = 2050,
        TimeIsUp = 2051,
        CardPlayed = 2052,
        Shield = 2053,
        AttackUp = 2054,
        AttackDown = 2055,
        FormationReady = 2056,
        Stamp = 2057,
        SealBreak = 2058,
        PackTaken = 2059,
        DeckIsEmpty = 2060,
        PackTorn = 2061,
        PackShine = 2062,
        HealthUp = 2063,
        RareCard = 2064,
        CardTurned = 2065,
        CardDealt = 2066,
        CardBurn = 2067,
        TroopClash = 2068,
        Cheer = 2069,
        CountTick = 2070, // one unit of a counter
        SwitchOn = 2071,
        SwitchOff = 2072,
        Open = 2073,
        Error = 2074,
        EpicSign = 2075,
        Reward = 2076,
        ForcedTurnEnd = 20015,
        LastSeconds = 20019,
        MeleeHit = 20021,
        Shot = 20022,
        ShotHit = 20023;
}
