using RoomRx;

namespace Morvesk;

// The buttons of a room.
partial class SceneMultiRoom
{
    /// <summary>Tells a screen opened from here that it is for a room.</summary>
    const int ForRoom = SceneDeckSelect.DECK_SELECT_ROOM;

    bool HasDeck => RPCDeck.GetDeckParam(Settings.deckplayer) is { } deck && (deck.IsPreset || deck.IsComplete);

    public override Task OnBack() => IsReady ? Task.CompletedTask : Leave();

    void GetReady()
    {
        SoundManager.PlaySE(SE.Tap);
        Hold(1);
        nextRequest = 0;
        SetReady(true);
    }

    void CallOff()
    {
        SoundManager.PlaySE(SE.Cancel);
        SetReady(false);
    }

    void ChooseDeck() => Open(SceneName.SceneDeckSelect, ForRoom, SE.Tap);

    void ChooseField() => Open(SceneName.SceneSelectBoard, ForRoom, SE.Tap);

    void Greet() => Open(SceneName.SceneMultiRoomMessage, null, SE.Accept);

    void Invite() => Open(SceneName.SceneMultiURL, null, SE.Tap);

    void ShowOther()
    {
        if (Other is { } other)
            Open(SceneName.ScenePlayerInformation, new FollowParams { uid = other.UID }, SE.Tap);
    }

    void Open(string screen, object? argument, int sound)
    {
        SoundManager.PlaySE(sound);
        SceneManager.AddScene(screen, argument);
    }

    async Task SendAway()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync("ROOM_KICK_CONFIRM") == DialogChoice.Right && Other is { } guest)
            RoomServiceManager.CloseConnection(guest.UID);
    }

    async Task Leave()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync(isMaster ? "MULTI_ROOM_ERROR_4" : "ROOM_LEAVE_CONFIRM") == DialogChoice.Right)
            await Close(isMaster ? "MULTI_ROOM_ERROR_5" : "ROOM_LEAVE_NOTICE");
    }
}
