using Card = staticdata.Card;

namespace Morvesk;

/// <summary>The data for the result screen. It is copied once, so that later events can't change it.</summary>
/// <param name="Rank">The player's rank before the battle.</param>
/// <param name="BattlePoints">Their points before the battle.</param>
/// <param name="NewOpponents">Decks of the computer that were unlocked by this battle.</param>
sealed record BattleOutcome(Card Leader, bool IsWon, BattleKind Kind, BattleResultInfo Info, int Rank, int BattlePoints, int[] NewOpponents)
{
    public bool IsRanked => Kind == BattleKind.RANK_MATCHI;

    /// <summary>The results in a promotion series, or none.</summary>
    public int[] SeriesResults => IsRanked ? Info.promotions?.condition ?? [] : [];

    /// <summary>Whether the battle unlocked a series.</summary>
    public bool UnlocksSeries => SeriesResults is [0, ..];

    /// <summary>Whether it belonged to a series.</summary>
    public bool IsInSeries => SeriesResults is [not 0, ..];

    public static BattleOutcome Of(Stage stage)
    {
        var (game, data) = (stage.Get<GameManager>(), stage.DATA);
        return new(
            game.GetMyLeader().GetCardData(), game.battleResult, stage.BattleSettings.battle_type,
            data.BattleResultInfo ?? throw new Failure("The battle has no result."), stage.RPCPc.GetRank(), stage.RPCPc.GetBattlePoint(), data.practice_new_ids ?? []);
    }
}
