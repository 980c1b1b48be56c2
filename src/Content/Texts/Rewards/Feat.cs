using Morvesk.Content.Data.Cards;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>What a mission counts.</summary>
/// <param name="Call">The game's call to its server by which the server learns of it.</param>
/// <param name="Counter">Which number of a battle's report is added, by its name in <c>QaAchievement</c>. Without one, each call counts once.</param>
sealed record Feat(string Call, string Counter = "")
{
    const string Result = "Battle/getBattleResultInfo";

    public static readonly Feat
        Fight = new(Result),
        Win = Fight with { MustWin = true },
        Defeat = new(Result, "d"),
        HurtLeader = new(Result, "ld"),
        FormUp = new(Result, "f"),
        Shop = new("Shop/buyShopGoods"),
        MixTreasure = new("card/mixUserCard"),
        GoOnInStory = new("Single/proceedStory"),
        TakeName = new("Login/setName"),
        EarnBattlePoints = new(""); // no call counts: the player's points do

    /// <summary>Only a victory counts.</summary>
    public bool MustWin { get; private init; }

    /// <summary>The kinds of battle that count, by their numbers; all when empty.</summary>
    public string[] Battles { get; private init; } = [];

    /// <summary>The leaders with whom battles count, by the numbers of their cards and with commas; all when empty.</summary>
    public string Leaders { get; private init; } = "";

    public Feat InRankedBattle => this with { Battles = [$"{(int)BattleKind.RANK_MATCHI}"] };

    public Feat With(params string[] leaders) => this with { Leaders = string.Join(',', leaders.Select(CardBook.IdOfLeader)) };
}
