using R3;
using RoomRx;

namespace Morvesk;

/// <summary>
/// A room for two friends: each chooses a deck, the host also the field, and when both are ready they fight. Afterwards they
/// return here, as often as they like.
/// </summary>
public sealed partial class SceneMultiRoom : SceneBase
{
    const string Ready = "ready", BattleEnd = "e", Deck = "deck", Greeting = "message", Victories = "win", Board = "board", Field = "stage";

    /// <summary>After this many seconds without a connection nobody can return: the server keeps a place for ten.</summary>
    const float MaxAbsence = 15;

    const float IdleTimeout = 15 * 60;

    /// <summary>Whether the player has created the room.</summary>
    bool isMaster;

    /// <summary>Whether both are here: a player back from a battle first waits for the other.</summary>
    bool isRoomReady;

    /// <summary>Whether the room should survive this screen, or has been left already.</summary>
    bool isChangedScene;

    double timeOutTime;
    double? disconnectTime; // null while connected
    IDisposable? leftDispose;

    BattleSettings Settings => Stage.BattleSettings;

    RoomPlayer Me => RoomServiceManager.Player();

    RoomPlayer? Opponent => RoomServiceManager.GetPPlayerInfos().FirstOrDefault(other => other.Number != Me.Number);

    bool IsReady => isRoomReady && Me.IsReady;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("BUTTON_ROOMMATCH"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        var room = RoomServiceManager.room;
        isMaster = room.Owner == DATA.common!.uid;
        ShowNumber(DATA.MatchingResponse?.matching_pass ?? "");
        ApplyField(room?.Properties ?? []);
        player.UpdateRoomOwner(isMaster);
        enemy.UpdateRoomOwner(!isMaster);
        player.UpdateName(DATA.pc!.name);
        player.SetWinCount(Me.Win);
        player.UpdateMessage(Settings.roomemotion);
        await All(player.UpdateHonoursAsync(RPCPc.GetPC().emblem.Value, RPCPc.GetPC().title.Value, RPCPc.GetRank()), ShowDeck(), ShowField(), backdrop.Load());
        backdrop.Node.Show();
        SubscribeToRoom();
        SoundManager.PlayBGM(BGM.Menus);
    }

    protected override async Task InitializeScreenCoroutine()
    {
        // A friend who closed the game in the middle of the battle may be back already.
        var hasLostOpponent = RoomServiceManager.IsDisconnectResult && Opponent is not { IsAway: false };
        RoomServiceManager.IsDisconnectResult = false;
        if (hasLostOpponent || !RoomServiceManager.GetPPlayerInfos().Any(member => member.UID == RoomServiceManager.room.Owner))
        {
            await Close("MULTI_ROOM_ERROR_5", GetHomeText(RoomServiceManager.room is null ? "ROOM_LINE_LOST" : "ROOM_OTHER_LEFT"));
            return;
        }
        if (RoomServiceManager.IsMasterClient)
            RoomServiceManager.ClearCallHistory();
        SetReady(false);
        RoomServiceManager.SetPlayerProperty(BattleEnd, 0); // last: it tells the other player that this one is back
        if (isMaster && Argument is string { Length: > 0 })
            await ShowGuide();
    }

    public override void UpdateScene()
    {
        if (RoomServiceManager.room is not { } room)
            return;
        if (isMaster)
        {
            PublishIfChanged(room.Board, Settings.boardType, () => RoomServiceManager.SetRoomProperty(Board, Settings.boardType));
            PublishIfChanged(room.Stage, Settings.StageID!.Value, () => RoomServiceManager.SetRoomProperty(Field, Settings.StageID!.Value));
        }
        PublishIfChanged(Me.Deck, Settings.deckplayer, () => RoomServiceManager.SetPlayerProperty(Deck, $"{Settings.deckplayer}"));
        PublishIfChanged(Me.Message, Settings.roomemotion, () => RoomServiceManager.SetPlayerProperty(Greeting, $"{Settings.roomemotion}"));
        player.UpdateMessage(Settings.roomemotion);
        RunGuarded(() => All(ShowDeck(), ShowField()));

        static void PublishIfChanged(int published, int now, Action publish)
        {
            if (published != now)
                publish();
        }
    }

    /// <summary>If the screen closes in any other way, for example for the title screen, the player leaves the room too.</summary>
    protected override void OnDestroy()
    {
        leftDispose?.Dispose();
        if (!isChangedScene)
            Stage.FindInstance<RoomServiceManager>()?.RoomServiceDisconnect();
    }

    void SubscribeToRoom()
    {
        var service = RoomServiceManager;
        service.OnPlayerConnectedAsObservable().Subscribe(_ => OnPlayerJoined()).DisposeWith(this);
        service.OnPlayerDisconnectedAsObservable().Subscribe(_ => OnPlayerLeft()).DisposeWith(this);
        service.OnPlayerPropertieChangedAsObservable().Subscribe(_ => HandlePlayerChange()).DisposeWith(this);
        service.OnRoomPropertiesChangedAsObservable().Subscribe(UpdateField).DisposeWith(this);
        service.PlayerStatusChangedAsObservable().Subscribe(HandleStatusChange).DisposeWith(this);
        service.RoomServiceEventAsObservable().Subscribe(HandleStartEvent).DisposeWith(this);
        WatchForRemoval();
        if (isMaster)
            RunGuarded(CloseWhenIdle);
    }

    /// <summary>Reports if the player was removed from the room. A player who has only lost the connection can return.</summary>
    void WatchForRemoval() => leftDispose = RoomServiceManager.LeftRoomAsObservable().Subscribe(_ =>
    {
        if (RoomServiceManager.IsConnected)
            RunGuarded(() => Close(isMaster ? "MULTI_ROOM_ERROR_5" : "ROOM_KICKED"));
        else
            WatchForRemoval();
    });

    void OnPlayerJoined()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        if (SceneManager.GetCurrentScene()?.SceneID != SceneName.SceneMultiURL)
            return;
        DialogManager.Close();
        SceneManager.RemoveScene(SceneName.SceneMultiURL);
    }

    void OnPlayerLeft()
    {
        if (!isMaster)
        {
            RunGuarded(() => Close("MULTI_ROOM_ERROR_5", GetHomeText("ROOM_OTHER_LEFT")));
            return;
        }
        RoomServiceManager.SetPlayerProperty(Victories, "0");
        player.SetWinCount(0);
    }

    /// <summary>A player who reconnects may have missed that both were ready.</summary>
    void HandleStatusChange(RoomServiceStatus statusChange)
    {
        var isOwn = statusChange.player.Number == Me.Number;
        if (isOwn)
            disconnectTime = statusChange.status == PLAYER_STATUS.CONNECT ? null : disconnectTime ?? Stage.Clock.RealNow;
        var isGone = statusChange.status == PLAYER_STATUS.DISCONNECTED
            || !isGameStart && Stage.Clock.RealNow - disconnectTime > MaxAbsence; // reported at every failed attempt to return
        if (isOwn && isGone)
        {
            RunGuarded(() => Close("MULTI_ROOM_ERROR_5", GetHomeText("ROOM_LINE_LOST"))); // the room itself may still be open
            return;
        }
        if (isOwn && statusChange.status == PLAYER_STATUS.CONNECT)
            UpdateScene(); // the host may have chosen another field while cut off
        HandlePlayerChange();
    }

    void HandlePlayerChange()
    {
        timeOutTime = Stage.Clock.RealNow + IdleTimeout;
        var players = RoomServiceManager.GetPPlayerInfos();
        isRoomReady = players.Count > 1 && (isRoomReady || !players.Any(each => each.IsTurnEnd));
        if (!isRoomReady && IsCompleteInitialize && Me.IsReady)
            SetReady(false);
        UpdateEnemy();
        RequestStartIfReady();
    }

    void UpdateEnemy()
    {
        enemy.UpdatePlayerPanel(Opponent is not null);
        player.UpdateStatus(IsReady, isRoomReady);
        UpdateButtons();
        if (Opponent is not { } other)
            return;
        enemy.UpdateStatus(other.IsReady, isRoomReady && !other.IsAway);
        enemy.UpdateName(other.Name);
        enemy.SetWinCount(other.Win);
        enemy.UpdateMessage(other.Message);
        RunGuarded(() => enemy.UpdateHonoursAsync(other.Emblem, other.Title, other.Rank));
    }

    void UpdateField(RoomProperties changes)
    {
        ApplyField(changes);
        RunGuarded(ShowField);
    }

    /// <summary>The guest gets the host's field. The setting outlives the room, so the field has to exist.</summary>
    void ApplyField(RoomProperties properties)
    {
        if (isMaster)
            return;
        if (properties.GetNumber(Board) is >= BattleSettings.SmallBoardType and <= BattleSettings.LargeBoardType and var board)
            Settings.boardType = board;
        if (Array.Find(SD.sd_Stage, stage => stage.room_stage != 0 && stage.ID == properties.GetNumber(Field)) is { } field)
            Settings.StageID!.Value = field.ID;
    }

    void SetReady(bool isReady) => RoomServiceManager.SetPlayerProperty(Ready, isReady ? 1 : 0);

    async Task ShowGuide()
    {
        const int guideInterval = 10;
        var count = LocalStore.RoomCreateCount();
        LocalStore.SetRoomCreateCount(count % guideInterval + 1);
        if (count % guideInterval == 0)
            await DialogManager.SetCommonAsync("MULTI_ROOM_GUIDE", message: Stage.CurrentServer.IsBuiltIn ? GetHomeText("ROOM_SERVER_INSIDE") : "");
    }

    async Task CloseWhenIdle()
    {
        timeOutTime = Stage.Clock.RealNow + IdleTimeout;
        while (Stage.Clock.RealNow <= timeOutTime)
            await RealSeconds(1);
        await Close("MULTI_ROOM_ERROR_6");
    }

    /// <summary>Leaves the room, tells the player why, and returns to the menu.</summary>
    /// <param name="reason">Replaces the notice's own text.</param>
    async Task Close(string notice, string reason = "")
    {
        if (isChangedScene)
            return;
        LeaveRoom();
        await DialogManager.SetCommonAsync(notice, message: reason);
        SceneManager.SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI, sceneid: SceneName.SceneHomeMultiRoom));
    }

    void LeaveRoom()
    {
        isChangedScene = true;
        leftDispose?.Dispose();
        UnblockInput();
        RoomServiceManager.RoomServiceDisconnect();
    }
}
