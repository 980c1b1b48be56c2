using Morvesk.Content.Data.Cards;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>An action that a mission counts.</summary>
/// <param name="Call">The request that tells the server about it.</param>
/// <param name="Counter">The number to add from a battle's report, by its name in <c>QaAchievement</c>. Without one, each request counts once.</param>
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
        EarnBattlePoints = new(""); // counts the player's points, not a request

    /// <summary>Only a victory counts.</summary>
    public bool MustWin { get; private init; }

    /// <summary>The kinds of battle that count, by their numbers; all when empty.</summary>
    public string[] Battles { get; private init; } = [];

    /// <summary>The leaders with whom battles count, by the numbers of their cards, separated by commas; all when empty.</summary>
    public string Leaders { get; private init; } = "";

    public Feat InRankedBattle => this with { Battles = [$"{(int)BattleKind.RANK_MATCHI}"] };

    public Feat With(params string[] leaders) => this with { Leaders = string.Join(',', leaders.Select(CardBook.IdOfLeader)) };
}
