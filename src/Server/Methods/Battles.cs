using System.Text.Json;
using Lib;

namespace Morvesk.Server;

// What the server reads of two records in RPCBattle. Those hold types of the rules, which MasterData doesn't know.

sealed class TurnEndParam : BaseParam
{
    public string battleId = "";
    public ReportLog report = new();
}

sealed class ResultParam : BaseParam
{
    public string battle_id = "";
}

/// <summary>Starts battles and reports their results. The server determines the result, never the game.</summary>
static class Battles
{
    /// <summary>Bytes. A game that was offline for long reports the whole battle at once, seldom more than 30 KB.</summary>
    public const int MaxReportSize = 128 * 1024;

    public static Task SetReadyAndWait(Services services, string uid, string json) =>
        Duels.SetReadyAndWait(services.Rooms, uid, Method.Read<BattleStartParam>(json).param_s.room_name);

    /// <summary>Starts the battle of two players who have met in a room.</summary>
    public static Answer StartDuel(Call call, BattleStartParam param) => CreateStartAnswer(call, call.Duels.Start(call, param.room_name).Start);

    /// <summary>Starts a battle against the computer.</summary>
    public static Answer StartSingle(Call call, SingleParam param)
    {
        var kind = param.battle_type;
        var deck = BattleDeck.Choose(call, param.deck_no);
        var (opponent, field) = kind switch
        {
            BattleKind.FREE => (Opponents.GetChosen(call, param.enemy_deck_no), FieldChoice.GetChosen(call, param.stage_id, param.board_type)),
            BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI when param is { enemy_deck_no: 0, board_type: 0, stage_id: 0, difficulty: 0 } =>
                (Opponents.PickNearestInRank(call, deck.general_card_id), FieldChoice.GetRandom(call, kind)),
            _ => throw new Refusal(ErrorCode.Battle),
        };
        LeaveBattleAndRoom(call);

        var side = StartData.CreateSide(call.Player, deck);
        var start = StartData.Create(kind, field, side, StartData.CreateSide(opponent, Opponents.GetPlayStyle(call, opponent, param.difficulty)));
        RunningBattles.Add(call, start);
        call.Player.Battle = new() { Id = start.battleId, Kind = kind, Leader = deck.general_card_id,
            Computer = opponent.ID, Deck = StartData.GetDistinctCardIds(side) };
        call.Player.NewOpponents.Remove(opponent.ID);
        var answer = CreateStartAnswer(call, start);
        answer[nameof(DATAPOOL.practice_list)] = Opponents.GetUnlocked(call);
        return answer;
    }

    /// <summary>Starts the battle that the player has reached in a story.</summary>
    public static Answer StartStory(Call call, StoryParam param)
    {
        var (battle, leader) = Story.GetBattle(call, param.battle_id);
        var deck = BattleDeck.Choose(call, param.deck_no);
        if (deck.general_card_id != leader)
            throw new Refusal(ErrorCode.Deck, message: "This is another leader's story.");
        LeaveBattleAndRoom(call);

        var side = StartData.CreateSide(call.Player, deck);
        var cards = StartData.GetDistinctCardIds(side); // before allies are added
        var start = StartData.Create(BattleKind.STORY, (playerBegins, seed) => battle.SetUp(side, playerBegins, seed));
        RunningBattles.Add(call, start);
        call.Player.Battle = new() { Id = start.battleId, Kind = BattleKind.STORY, Leader = leader, Computer = battle.Deck.ID, Deck = cards, Stage = battle.Stage };
        return CreateStartAnswer(call, start);
    }

    /// <summary>Starts a puzzle. Anybody may try any puzzle, as often as they like.</summary>
    public static Answer StartPuzzle(Call call, TsumeParam param)
    {
        var puzzle = call.Puzzles.Find(param.tsumesyogi_id) ?? throw new Refusal(ErrorCode.Battle, message: "There is no such puzzle.");
        LeaveBattleAndRoom(call);
        var start = StartData.Create(BattleKind.PUZZLE, (_, seed) => puzzle.SetUp(StartData.CreateEmptySide(call.Player), seed));
        RunningBattles.Add(call, start);
        call.Player.Battle = new() { Id = start.battleId, Kind = BattleKind.PUZZLE, Computer = puzzle.Number };
        return CreateStartAnswer(call, start);
    }

    /// <summary>Receives the operations of the player's battle.</summary>
    public static Answer Report(Call call, TurnEndParam param)
    {
        var battle = GetBattle(call, param.battleId);
        try
        {
            if (battle.IsRunning)
                GetTracker(call).Report(call, param.report);
        }
        catch (JsonException error)
        {
            throw new Refusal(ErrorCode.Request, message: error.Message); // the report contains an invalid operation
        }
        return new() { [nameof(DATAPOOL.cheat_detected)] = battle.Outcome is { IsCheat: true } ? 1 : 0 };
    }

    /// <summary>Returns what a battle earned. Asking before it is over means giving up.</summary>
    public static Answer Result(Call call, ResultParam param)
    {
        var battle = GetBattle(call, param.battle_id);
        if (battle.IsRunning)
            GetTracker(call).GiveUp(call);

        if (battle is { Computer: 0, Outcome: null or { Ending: LastBattle.Void } })
            throw new Refusal(ErrorCode.NoResult);

        // The player's record is left out: the result screen starts from the numbers before the battle.
        var outcome = battle.Outcome!;
        return new()
        {
            [nameof(DATAPOOL.BattleResultInfo)] = outcome.Result,
            [nameof(DATAPOOL.advanced_missions)] = outcome.Missions,
            [nameof(DATAPOOL.practice_new_ids)] = outcome.NewOpponents,
            [nameof(DATAPOOL.practice_list)] = Opponents.GetUnlocked(call),
            [nameof(DATAPOOL.solved_puzzles)] = call.Player.SolvedPuzzles,
            [nameof(DATAPOOL.cheat_detected)] = outcome.IsCheat ? 1 : 0,
        };
    }

    /// <summary>Ends the player's last battle when they start something else.</summary>
    public static void GiveUpIfRunning(Call call)
    {
        if (call.Player.Battle.IsRunning)
            GetTracker(call).GiveUp(call);
    }

    /// <summary>
    /// Also removes the player from their room, so that nobody there begins a battle with them. A refusal would not undo this, so it comes after
    /// everything that may refuse.
    /// </summary>
    static void LeaveBattleAndRoom(Call call)
    {
        GiveUpIfRunning(call);
        call.Rooms.Leave(call.Player.Uid);
    }

    /// <summary>
    /// Records the outcome of a battle between people that ended without a call from either player, or that was lost when the server restarted.
    /// </summary>
    public static void RecordIfOver(Call call)
    {
        if (call.Player.Battle is { IsRunning: true, Computer: 0 })
            call.Duels.RecordIfOver(call);
    }

    /// <summary>The start data for the game. Both players get the same, apart from who they are.</summary>
    static Answer CreateStartAnswer(Call call, battle_init_data start)
    {
        var copy = Json.Read<battle_init_data>(Json.Write(start));
        copy.uid = call.Player.Uid;
        return new Answer { [nameof(DATAPOOL.battleinit)] = copy }.WithPlayer(call);
    }

    static BattleRecord GetBattle(Call call, string id) =>
        id is not "" && id == call.Player.Battle.Id ? call.Player.Battle : throw new Refusal(ErrorCode.Battle);

    static IBattleTracker GetTracker(Call call) => call.Player.Battle.Computer != 0 ? call.ComputerBattles : call.Duels;
}
