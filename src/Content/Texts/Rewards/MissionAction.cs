using Morvesk.Content.Data.Cards;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>An action that a mission counts.</summary>
/// <param name="Request">The request that tells the server about it.</param>
/// <param name="Counter">The number to add from a battle's report, by its name in <c>QaAchievement</c>. Without one, each request counts once.</param>
sealed record MissionAction(string Request, string Counter = "")
{
    const string Result = "Battle/getBattleResultInfo";

    public static readonly MissionAction
        Fight = new(Result),
        Win = Fight with { MustWin = true },
        DefeatUnit = new(Result, "d"),
        HurtLeader = new(Result, "ld"),
        UseFormation = new(Result, "f"),
        BuyItem = new("Shop/buyShopGoods"),
        MixTreasure = new("card/mixUserCard"),
        ContinueStory = new("Single/proceedStory"),
        ChooseName = new("Login/setName"),
        EarnBattlePoints = new(""); // counts the player's points, not a request

    /// <summary>Only a victory counts.</summary>
    public bool MustWin { get; private init; }

    /// <summary>The kinds of battle that count, by their numbers; all when empty.</summary>
    public string[] BattleKindIds { get; private init; } = [];

    /// <summary>The leaders with whom battles count, by the numbers of their cards, separated by commas; all when empty.</summary>
    public string LeaderIds { get; private init; } = "";

    public MissionAction InRankedBattlesOnly => this with { BattleKindIds = [$"{(int)BattleKind.RANK_MATCHI}"] };

    public MissionAction With(params string[] leaders) => this with { LeaderIds = string.Join(',', leaders.Select(CardBook.GetLeaderId)) };
}
