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

    const float IdleTime = 15 * 60;

    /// <summary>Whether the player has created the room.</summary>
    bool isMaster;

    /// <summary>Whether both are here. It only becomes true while nobody is ready: a player back from a battle first waits for the other.</summary>
    bool isRoomReady;

    /// <summary>Whether the room should survive this screen, or has been left already.</summary>
    bool isChangedScene;

    double timeOutTime;
    IDisposable? leftDispose;

    BattleSettings Settings => Stage.BattleSettings;

    RoomPlayer Me => RoomServiceManager.Player();

    RoomPlayer? Other => RoomServiceManager.GetPPlayerInfos().FirstOrDefault(other => other.Number != Me.Number);

    bool IsReady => isRoomReady && Me.IsReady;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(Home("BUTTON_ROOMMATCH"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        var room = RoomServiceManager.room;
        isMaster = room.Owner == DATA.common!.uid;
        ShowNumber(DATA.MatchingResponse?.matching_pass ?? "");
        TakeField(room?.Properties ?? []);
        player.UpdateRoomOwner(isMaster);
        enemy.UpdateRoomOwner(!isMaster);
        player.UpdateName(DATA.pc!.name);
        player.SetWinCount(Me.Win);
        player.UpdateMessage(Settings.roomemotion);
        await All(player.UpdateHonoursAsync(RPCPc.GetPC().emblem.Value, RPCPc.GetPC().title.Value, RPCPc.GetRank()), ShowDeck(), ShowField(), ground.Load());
        ground.Node.Show();
        Listen();
        RoomServiceManager.OpReset();
        SoundManager.PlayBGM(BGM.Menus);
    }

    protected override async Task InitializeScreenCoroutine()
    {
        if (RoomServiceManager.IsDisconnectResult || !RoomServiceManager.GetPPlayerInfos().Any(here => here.UID == RoomServiceManager.room.Owner))
        {
            RoomServiceManager.IsDisconnectResult = false;
            await Close("MULTI_ROOM_ERROR_5", Home(RoomServiceManager.IsConnected ? "ROOM_OTHER_LEFT" : "ROOM_LINE_LOST"));
            return;
        }
        if (RoomServiceManager.IsMasterClient)
            RoomServiceManager.ClearBuffer();
        RoomServiceManager.SetPlayerProperty(BattleEnd, 0);
        SetReady(false);
        if (isMaster && Argument is string { Length: > 0 })
            await ShowGuide();
    }

    public override void UpdateScene()
    {
        if (RoomServiceManager.room is not { } room)
            return;
        if (isMaster)
        {
            Publish(room.Board, Settings.boardType, () => RoomServiceManager.SetRoomProperty(Board, Settings.boardType));
            Publish(room.Stage, Settings.StageID!.Value, () => RoomServiceManager.SetRoomProperty(Field, Settings.StageID!.Value));
        }
        Publish(Me.Deck, Settings.deckplayer, () => RoomServiceManager.SetPlayerProperty(Deck, $"{Settings.deckplayer}"));
        Publish(Me.Message, Settings.roomemotion, () => RoomServiceManager.SetPlayerProperty(Greeting, $"{Settings.roomemotion}"));
        player.UpdateMessage(Settings.roomemotion);
        Launch(() => All(ShowDeck(), ShowField()));

        static void Publish(int known, int now, Action publish)
        {
            if (known != now)
                publish();
        }
    }

    /// <summary>If the screen closes in any other way, for example for the title screen, the player leaves the room too.</summary>
    protected override void OnDestroy()
    {
        leftDispose?.Dispose();
        if (!isChangedScene)
            Stage.InstanceOrNone<RoomServiceManager>()?.RoomServiceDisconnect();
    }

    void Listen()
    {
        var service = RoomServiceManager;
        service.OnPlayerConnectedAsObservable().Subscribe(_ => Welcome()).EndWith(this);
        service.OnPlayerDisconnectedAsObservable().Subscribe(_ => SayGoodbye()).EndWith(this);
        service.OnPlayerPropertieChangedAsObservable().Subscribe(_ => FollowPlayers()).EndWith(this);
        service.OnRoomPropertiesChangedAsObservable().Subscribe(FollowField).EndWith(this);
        service.PlayerStatusChangedAsObservable().Subscribe(FollowLine).EndWith(this);
        service.RoomServiceEventAsObservable().Subscribe(Shake).EndWith(this);
        WatchDoor();
        if (isMaster)
            Launch(CloseWhenIdle);
    }

    /// <summary>Reports if the player was removed from the room. A player who has only lost the connection can return.</summary>
    void WatchDoor() => leftDispose = RoomServiceManager.LeftRoomAsObservable().Subscribe(_ =>
    {
        if (RoomServiceManager.IsConnected)
            Launch(() => Close(isMaster ? "MULTI_ROOM_ERROR_5" : "ROOM_KICKED"));
        else
            WatchDoor();
    });

    void Welcome()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        if (SceneManager.GetCurrentScene()?.SceneID != SceneName.SceneMultiURL)
            return;
        DialogManager.Close();
        SceneManager.RemoveScene(SceneName.SceneMultiURL);
    }

    void SayGoodbye()
    {
        if (!isMaster)
        {
            Launch(() => Close("MULTI_ROOM_ERROR_5", Home("ROOM_OTHER_LEFT")));
            return;
        }
        RoomServiceManager.SetPlayerProperty(Victories, "0");
        player.SetWinCount(0);
    }

    /// <summary>A player who reconnects may have missed that both were ready.</summary>
    void FollowLine(RoomServiceStatus news)
    {
        if (news.status == PLAYER_STATUS.DISCONNECTED && news.player.Number == Me.Number)
            Launch(() => Close("MULTI_ROOM_ERROR_5"));
        else
            FollowPlayers();
    }

    void FollowPlayers()
    {
        timeOutTime = Stage.Clock.RealNow + IdleTime;
        var players = RoomServiceManager.GetPPlayerInfos();
        isRoomReady = players.Count > 1 && (isRoomReady || !players.Any(each => each.IsReady));
        if (!isRoomReady && IsCompleteInitialize && Me.IsReady)
            SetReady(false);
        UpdateEnemy();
        BeginWhenReady();
    }

    void UpdateEnemy()
    {
        enemy.UpdatePlayerPanel(Other is not null);
        player.UpdateStatus(IsReady, isRoomReady);
        UpdateButtons();
        if (Other is not { } other)
            return;
        enemy.UpdateStatus(other.IsReady, isRoomReady && !other.IsAway);
        enemy.UpdateName(other.Name);
        enemy.SetWinCount(other.Win);
        enemy.UpdateMessage(other.Message);
        Launch(() => enemy.UpdateHonoursAsync(other.Emblem, other.Title, other.Rank));
    }

    void FollowField(RoomTable changed)
    {
        TakeField(changed);
        Launch(ShowField);
    }

    /// <summary>The guest gets the host's field. The setting outlives the room, so the field has to exist.</summary>
    void TakeField(RoomTable table)
    {
        if (isMaster)
            return;
        if (table.Number(Board) is >= BattleSettings.SmallBoard and <= BattleSettings.LargeBoard and var board)
            Settings.boardType = board;
        if (Array.Find(SD.sd_Stage, stage => stage.room_stage != 0 && stage.ID == table.Number(Field)) is { } field)
            Settings.StageID!.Value = field.ID;
    }

    void SetReady(bool isReady) => RoomServiceManager.SetPlayerProperty(Ready, isReady ? 1 : 0);

    async Task ShowGuide()
    {
        const int roomsBetween = 10;
        var count = LocalStore.RoomCreateCount();
        LocalStore.SetRoomCreateCount(count % roomsBetween + 1);
        if (count % roomsBetween == 0)
            await DialogManager.SetCommonAsync("MULTI_ROOM_GUIDE", message: Stage.CurrentServer.IsInside ? Home("ROOM_SERVER_INSIDE") : "");
    }

    async Task CloseWhenIdle()
    {
        timeOutTime = Stage.Clock.RealNow + IdleTime;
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
        Release();
        RoomServiceManager.RoomServiceDisconnect();
    }
}
