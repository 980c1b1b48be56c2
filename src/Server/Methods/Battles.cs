using Lib;

namespace Morvesk.Server;

sealed class SingleParam : BaseParam
{
    public int battle_type; // BattleKind
    public int deck_no;
    public int enemy_deck_no; // EnemyDeck id
    public int board_type;
    public int stage_id;
    public int use_default; // 1 = the deck is one of the master data
}

sealed class TurnEndParam : BaseParam
{
    public string battleId = "";
    public ReportLog report = new();
}

sealed class ResultParam : BaseParam
{
    public string battle_id = "";
}

/// <summary>Battles from their start to their result. How one has ended is what the server sees, never what a game says.</summary>
static class Battles
{
    /// <summary>Starts a battle against the computer.</summary>
    public static Answer StartSingle(Call call, SingleParam param)
    {
        Settle(call);
        var kind = (BattleKind)param.battle_type;
        var deck = BattleDeck.Find(call, param.deck_no, param.use_default == 1);
        var (opponent, field) = kind switch
        {
            BattleKind.Practice => (Opponents.Chosen(call, param.enemy_deck_no), Battlefields.Chosen(call, param.stage_id, param.board_type)),
            BattleKind.Free or BattleKind.Ranked when param is { enemy_deck_no: 0, board_type: 0, stage_id: 0 } =>
                (Opponents.Nearest(call), Battlefields.Any(call, kind)),
            _ => throw new Refusal(ErrorCode.Battle),
        };

        var start = StartData.Make(kind, field, StartData.SideOf(call.Player, deck), StartData.SideOf(opponent));
        call.Battles.Open(call, start);
        call.Player.Battle = new() { Id = start.battleId, Kind = kind, Leader = deck.general_card_id, Computer = opponent.ID };
        call.Player.NewOpponents.Remove(opponent.ID);
        start.uid = call.Player.Uid;
        return new Answer
        {
            [nameof(DATAPOOL.battleinit)] = start,
            [nameof(DATAPOOL.practice_list)] = Opponents.Open(call),
        }.WithPlayer(call);
    }

    /// <summary>Follows a battle that the player fights, and books it when it is over.</summary>
    public static Answer Report(Call call, TurnEndParam param)
    {
        var record = Asked(call, param.battleId);
        if (record.IsRunning)
        {
            if (call.Battles.Find(call, record.Id) is not { } battle)
                Close(call, null);
            else if (call.Battles.Report(call, record.Id, battle, param.report))
                Close(call, battle.End);
        }
        return new() { [nameof(DATAPOOL.cheat_detected)] = record.Outcome is { IsCheat: true } ? 1 : 0 };
    }

    /// <summary>Tells what a battle has brought. Who asks before it is over gives it up.</summary>
    public static Answer Result(Call call, ResultParam param)
    {
        var record = Asked(call, param.battle_id);
        if (record.IsRunning)
            GiveUp(call);

        // The player's own record stays out: the result screen counts from the one before the battle.
        var outcome = record.Outcome!;
        return new()
        {
            [nameof(DATAPOOL.BattleResultInfo)] = outcome.Result,
            [nameof(DATAPOOL.advanced_missions)] = outcome.Missions,
            [nameof(DATAPOOL.practice_new_ids)] = outcome.NewOpponents,
            [nameof(DATAPOOL.practice_list)] = Opponents.Open(call),
            [nameof(DATAPOOL.cheat_detected)] = outcome.IsCheat ? 1 : 0,
        };
    }

    /// <summary>Whoever begins something new has left his last battle for good.</summary>
    public static void Settle(Call call)
    {
        if (call.Player.Battle is { IsRunning: true, Kind: BattleKind.Practice })
            Close(call, null);
        else if (call.Player.Battle.IsRunning)
            GiveUp(call);
    }

    static BattleRecord Asked(Call call, string id) => id is not "" && id == call.Player.Battle.Id ? call.Player.Battle : throw new Refusal(ErrorCode.Battle);

    /// <summary>A battle whose master data are gone could not be fought to its end.</summary>
    static void GiveUp(Call call) => Close(call, call.Battles.Find(call, call.Player.Battle.Id) is null ? null : BattleEnd.GivenUp);

    /// <param name="end">None if the battle does not count.</param>
    static void Close(Call call, BattleEnd? end)
    {
        var booking = new Booking(call);
        if (end is null)
            booking.Void();
        else
            booking.Book(end);
        call.Battles.Close(call, call.Player.Battle.Id);
    }
}
