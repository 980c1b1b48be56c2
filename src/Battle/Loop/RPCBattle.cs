using Lib;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk;

/// <summary>All calls to the game server about battles. The start data of a battle is stored in <c>DATA.battleinit</c>.</summary>
public sealed partial class RPCBattle(Stage stage) : ServerCalls(stage), IBattleServer
{
    /// <summary>Message ids: no such room, or no battle takes place.</summary>
    public const string NoSuchRoom = "MULTI_ROOM_ERROR_8", NoBattle = "MULTI_ROOM_ERROR_9";

    const string NoResult = "ERR_NO_RESULT";

    TurnReports? reports;

    /// <summary>Asks for rooms where others are waiting for a battle.</summary>
    /// <param name="password">The number of a room; empty for any.</param>
    /// <param name="buttonC">The action offered to the player if there is no such room.</param>
    public Routine MatchingAsync(MatchKind battle_type, string password, Action? buttonC = null)
    {
        DATA.MatchingResponse = null;
        return Stage.RPCClient.Request(
            "PVPMatchingFunction/matchingInformationRequest", new Matching { battle_type = battle_type, matcing_pass = password }, ReportMissingRoom);

        Task? ReportMissingRoom(staticdata.ErrorListData error)
        {
            if (error.noticeid != NoSuchRoom)
                return null;
            var dialogs = Stage.Instance<DialogManager>();
            var notice = buttonC is null ? NoBattle : NoSuchRoom;
            // The friend may be waiting in a room with this number on their own server.
            var message = Stage.CurrentServer.IsBuiltIn
                ? $"{dialogs.GetDialogMessage(notice)}\n\n{Stage.Data.TableText.GetHomeText("ROOM_SERVER_INSIDE")}" : "";
            return dialogs.SetCommonAsync(notice, message: message, buttonC: buttonC);
        }
    }

    /// <summary>Gets the command line that leads a friend into the player's room.</summary>
    public Routine CreateURL() => Call("PVPMatchingFunction/getMatchingURL");

    /// <summary>Starts the battle of the two players in a room. If the other one does not start it too, both stay in the room.</summary>
    /// <param name="notifyPlayer">Whether to tell the player about that.</param>
    public Routine BattleStart(string roomName, bool notifyPlayer = true) => Start(
        "Battle/battleStart", new BattleStartParam { room_name = roomName, use_default = DefaultDeckFlag },
        (stage, error) => error.noticeid is NoSuchRoom or NoBattle ? notifyPlayer ? stage.CallScreens.ShowNotice(error.noticeid) : Task.CompletedTask : null);

    /// <summary>Starts a battle against the computer. If no opponent was found, all but the deck is 0: the server chooses.</summary>
    public Routine SingleBattleStart(int deck_no, int enemy_deck_no, int board_type, int stage_id) => StartSolo("battle/singleBattleStart", new SingleParam
    {
        battle_type = Stage.BattleSettings.battle_type,
        deck_no = deck_no,
        enemy_deck_no = enemy_deck_no,
        board_type = board_type,
        stage_id = stage_id,
        use_default = DefaultDeckFlag,
        difficulty = enemy_deck_no == 0 ? 0 : (int)Stage.BattleSettings.difficulty,
    });

    public Routine StoryBattleStart(int deck_no, int battle_id) =>
        Start("battle/storyBattleStart", new StoryParam { deck_no = deck_no, battle_id = battle_id, use_default = DefaultDeckFlag });

    /// <summary>Starts a tactics puzzle.</summary>
    public Routine TsumeSyogiBattle(int tsumeId) => StartSolo("TsumeSyogi/battleStart", new TsumeParam { tsumesyogi_id = tsumeId });

    public Task TurnEndLog(QaGameManager game, bool isLast = false)
    {
        if (reports?.BattleId != game.data.battleId)
            reports = new(Stage.RPCClient, game.data.battleId);
        return reports.Send(game, isLast);
    }

    public async Task<bool> BattleResult(
        string battle_id, BattleKind battle_type, int general_id, string outcome, string opponent_uid, QaMission achieve, string[] deckhash, int turn, int resultcode)
    {
        var hasResult = true;
        try
        {
            await Stage.RPCClient.Request("Battle/getBattleResultInfo", new ResultParam
            {
                battle_id = battle_id,
                battle_type = battle_type,
                general_id = general_id,
                outcome = outcome,
                opponent_uid = opponent_uid,
                achieve = achieve,
                deckhash = deckhash,
                turn = turn,
                resultcode = resultcode,
            }, HandleNoResult);
        }
        catch (ReportedFailure) when (!hasResult)
        {
            // The home screen will show the result.
        }
        return hasResult;

        Task? HandleNoResult(staticdata.ErrorListData error)
        {
            hasResult = error.error_code != NoResult;
            return hasResult ? null : Task.CompletedTask;
        }
    }

    int DefaultDeckFlag => Stage.BattleSettings.deckplayer < RPCDeck.FirstUserDeckId ? 1 : 0;

    /// <summary>Battles without another person need a room too, for their operations.</summary>
    Routine StartSolo<T>(string method, T param) where T : BaseParam, new()
    {
        Stage.Instance<RoomServiceManager>().offlineMode();
        return Start(method, param);
    }

    /// <summary>Clears the old start data first, so that no waiting code finds it.</summary>
    /// <param name="errorHandler">Without one, a refusal ends the connection to the room.</param>
    Routine Start<T>(string method, T param, Func<Stage, staticdata.ErrorListData, Task?>? errorHandler = null) where T : BaseParam, new()
    {
        DATA.battleinit = null;
        return Stage.RPCClient.Request(method, param, error => errorHandler?.Invoke(Stage, error));
    }
}

public static class RPCBattleStageExtensions
{
    extension(Stage stage)
    {
        public RPCBattle RPCBattle => stage.GetOrAdd(static stage => new RPCBattle(stage));
    }
}
