namespace Morvesk.Content.Sound;

/// <summary>Maps the ids of music, effects and voices in the game's data and code to cues.</summary>
public static class GameSounds
{
    /// <summary>Cue numbers by music id.</summary>
    public static IReadOnlyDictionary<int, int> Music { get; } = new Dictionary<int, int>
    {
        [BGM.Menus] = 104,
        [BGM.Cards] = 102,
        [BGM.Shop] = 103,
        [BGM.XiangYu] = 140, [BGM.LiuBang] = 141, [BGM.ZhugeLiang] = 142, [BGM.CaoCao] = 143, [BGM.YuJi] = 144, [BGM.WangJian] = 145,
        [BGM.SimaYi] = 147,
        [BGM.FirstBattles] = 146,
        [BGM.QuietScene] = 120,
        [BGM.TenseScene] = 121,
        [BGM.Defeat] = 116,
        [BGM.Victory] = 115,
        [12020] = 110, [12021] = 111, [12022] = 112, [12023] = 113, [12024] = 114, // battles of the story
    };

    /// <summary>Cue numbers by effect id. Ids without a name in <see cref="SE"/> are for cut-scenes, which have names of their own.</summary>
    public static IReadOnlyDictionary<int, int> Effects { get; } = new Dictionary<int, int>
    {
        [SE.TurnPage] = 207,
        [SE.Confirm] = 201,
        [SE.Back] = 203,
        [SE.Close] = 205,
        [SE.Touch] = 200,
        [SE.Notice] = 211,
        [SE.Denied] = 206,
        [SE.Choose] = 208,
        [SE.StoryNews] = 224,
        [SE.Unlock] = 225,
        [SE.CountUp] = 226,
        [SE.CardIntoDeck] = 231,
        [SE.CardOutOfDeck] = 230,
        [SE.Shuffle] = 235,
        [SE.SellCard] = 234,
        [SE.Coin] = 222,
        [SE.Coins] = 223,
        [SE.Won] = 227,
        [SE.RarestCard] = 287,
        [SE.Lost] = 228,
        [SE.Success] = 221,

        [SE.CardMove] = 230,
        [SE.TurnStart] = 240,
        [SE.FrontLineMove] = 250,
        [SE.PointsUp] = 236,
        [SE.PointsDown] = 237,
        [SE.LightSword] = 260,
        [SE.HeavySword] = 261,
        [SE.Spear] = 262,
        [SE.Arrow] = 264,
        [SE.ArrowHit] = 265,
        [SE.UnitDeath] = 278,
        [SE.Volley] = 266,
        [SE.PackCard] = 285,
        [SE.SiegeStone] = 267,
        [SE.Gallop] = 251,
        [SE.March] = 250,
        [SE.Summon] = 255,
        [SE.MightySummon] = 287,
        [SE.Fire] = 273,
        [SE.Thunder] = 274,
        [SE.Rain] = 275,
        [SE.Wind] = 276,
        [SE.Ambush] = 254,
        [SE.Damage] = 263,
        [SE.Formation] = 253,
        [SE.Duel] = 277,
        [SE.LeaderDeath] = 279,
        [SE.EnemyTurn] = 241,
        [SE.TurnEnd] = 242,
        [SE.DrumBeat] = 243,
        [SE.TimeIsUp] = 244,
        [SE.CardPlayed] = 233,
        [SE.Shield] = 268,
        [SE.AttackUp] = 271,
        [SE.AttackDown] = 272,
        [SE.FormationReady] = 252,
        [SE.Stamp] = 280,
        [SE.SealBreak] = 281,
        [SE.PackTaken] = 282,
        [SE.DeckIsEmpty] = 235,
        [SE.PackTorn] = 283,
        [SE.PackShine] = 284,
        [SE.HealthUp] = 270,
        [SE.RareCard] = 286,
        [SE.CardTurned] = 232,
        [SE.CardDealt] = 231,
        [SE.CardBurn] = 234,
        [SE.TroopClash] = 250,
        [SE.Cheer] = 308,
        [SE.CountTick] = 220,
        [SE.SwitchOn] = 209,
        [SE.SwitchOff] = 210,
        [SE.Open] = 204,
        [SE.Error] = 212,
        [SE.EpicSign] = 202,
        [SE.Reward] = 224,

        [SE.Tap] = 200,
        [SE.Accept] = 201,
        [SE.SpecialAccept] = 202,
        [SE.Cancel] = 203,
        [SE.OpenPanel] = 204,
        [SE.DestroyCard] = 234,
        [SE.OpenMenu] = 204,
        [SE.SlideCard] = 230,
        [20008] = 240, // turn
        [20009] = 236, // points
        [20010] = 233, // card used
        [20011] = 263, // damage
        [20012] = 278, // unit falls
        [20013] = 252, // formation ready
        [20014] = 253, // formation
        [20015] = 242, // turn ends
        [20016] = 227, // won
        [20017] = 228, // lost
        [20018] = 243, // drum beat
        [20019] = 274, // last seconds
        [20020] = 260, // close fight
        [SE.MeleeHit] = 263,
        [SE.Shot] = 264,
        [SE.ShotHit] = 265,
    };

    /// <summary>The calls at the title, of which one is chosen at random.</summary>
    public static IReadOnlyList<int> TitleCalls { get; } = [300, 308, 306, 305, 302];

    /// <summary>The call for a line that a card speaks. The card's voice id serves as the take, so that each has a voice of its own.</summary>
    public static int GetCallCue(int line) => line switch
    {
        VoiceLine.StoryStart or VoiceLine.SummonOrTurnStart or 180 or 190 or VoiceLine.Strike => 306,
        VoiceLine.BattleStart or 150 or VoiceLine.OwnFormation => 302,
        VoiceLine.FormationCall or VoiceLine.Won => 308,
        VoiceLine.Death or VoiceLine.Lost => 307,
        VoiceLine.Waiting or VoiceLine.EnemyFormation => 303,
        280 => 304, // worried
        290 => 301, // thankful
        _ when line % 20 == 0 => 305,
        _ => 300,
    };
}
