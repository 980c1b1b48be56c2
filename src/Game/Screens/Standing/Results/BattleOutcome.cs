using Card = staticdata.Card;

namespace Morvesk;

/// <summary>What the result screen has to tell. It is taken once, so that nothing which happens later can find it changed.</summary>
/// <param name="Rank">The player's rank before the battle.</param>
/// <param name="BattlePoints">Those of before.</param>
/// <param name="NewOpponents">Decks of the computer that can be challenged from now on.</param>
sealed record BattleOutcome(Card Leader, bool IsWon, BattleKind Kind, BattleResultInfo Info, int Rank, int BattlePoints, int[] NewOpponents)
{
    public bool IsRanked => Kind == BattleKind.RANK_MATCHI;

    /// <summary>The battles of a promotion series, or none.</summary>
    public int[] Series => IsRanked ? Info.promotions?.condition ?? [] : [];

    /// <summary>The way to a series has just opened.</summary>
    public bool OpensSeries => Series is [0, ..];

    /// <summary>This battle belonged to a series.</summary>
    public bool IsInSeries => Series is [not 0, ..];

    public static BattleOutcome Of(Stage stage)
    {
        var (game, data) = (stage.One<GameManager>(), stage.DATA);
        return new(
            game.GetMyLeader().GetCardData(), game.battleResult, stage.BattleSettings.battle_type,
            data.BattleResultInfo ?? throw new Failure("The battle has no result."), stage.RPCPc.GetRank(), stage.RPCPc.GetBattlePoint(), data.practice_new_ids ?? []);
    }
}
