namespace Morvesk.Server;

/// <summary>The stages and boards that each kind of battle offers.</summary>
static class FieldChoice
{
    const int Small = 3, Large = 5; // kinds of board

    /// <summary>The stage and board that the player chose for a battle against the computer.</summary>
    public static Battlefield GetChosen(Call call, int stage, int board) =>
        Array.Find(call.Data.sd_Stage, row => row.ID == stage && row.cpu_stage != 0) is { } found && board is >= Small and <= Large && HasBoard(found, board)
            ? new(found, board)
            : throw new Refusal(ErrorCode.Battle, message: "Nobody fights there.");

    /// <summary>A random stage with its large board, for players who have not chosen any.</summary>
    public static Battlefield GetRandom(Call call, BattleKind kind)
    {
        var offered = call.Data.sd_Stage.Where(stage => (kind == BattleKind.RANK_MATCHI ? stage.rank_stage : stage.free_stage) != 0 && HasBoard(stage, Large));
        return new(Random.Shared.GetItems([.. offered], 1)[0], Large);
    }

    /// <summary>The stage and board for a room. Friends get the room master's choice, if rooms offer it; strangers get a random stage.</summary>
    public static Battlefield PickForRoom(Call call, Room room)
    {
        if (room.Founder.Kind != BattleKind.ROOM_MATCHI)
            return GetRandom(call, room.Founder.Kind);
        var (stage, board) = (room.Properties.GetNumber("stage"), room.Properties.GetNumber("board"));
        return Array.Find(call.Data.sd_Stage, row => row.ID == stage && row.room_stage != 0) is { } found
            && board is >= Small and <= Large && HasBoard(found, board)
            ? new(found, board)
            : throw new Refusal(ErrorCode.Battle, message: "Nobody fights there.");
    }

    static bool HasBoard(Stage stage, int board) => QaGameLib.BattleCore.StaticdataExtensions.BoardData(stage, board) is not [];
}
