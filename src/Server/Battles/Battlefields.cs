namespace Morvesk.Server;

/// <summary>The stages and boards that each kind of battle offers.</summary>
static class Battlefields
{
    const int Large = 5;

    /// <summary>What the player has chosen for a battle against the computer.</summary>
    public static Battlefield Chosen(Call call, int stage, int board) =>
        Array.Find(call.Data.sd_Stage, row => row.ID == stage && row.cpu_stage != 0) is { } found && board is >= 3 and <= Large && Has(found, board)
            ? new(found, board)
            : throw new Refusal(ErrorCode.Battle, message: "Nobody fights there.");

    /// <summary>Where players meet who have not chosen a place.</summary>
    public static Battlefield Any(Call call, BattleKind kind)
    {
        var offered = call.Data.sd_Stage.Where(stage => (kind == BattleKind.Ranked ? stage.rank_stage : stage.free_stage) != 0 && Has(stage, Large));
        return new(Random.Shared.GetItems([.. offered], 1)[0], Large);
    }

    static bool Has(Stage stage, int board) => QaGameLib.BattleCore.StaticdataExtensions.BoardData(stage, board) is not [];
}
