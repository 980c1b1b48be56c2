using RoomRx;

namespace Morvesk;

// The buttons of a room.
partial class SceneMultiRoom
{
    /// <summary>Tells a screen opened from here that it is for a room.</summary>
    const int RoomArgument = SceneDeckSelect.DECK_SELECT_ROOM;

    bool IsDeckPlayable => RPCDeck.GetDeckParam(Settings.deckplayer) is { } deck && (deck.IsPreset || deck.IsComplete);

    public override Task OnBack() => IsReady ? Task.CompletedTask : ConfirmLeave();

    void DeclareReady()
    {
        if (Stage.Pointer.IsStray)
            return; // "Cancel" was in the same place
        SoundManager.PlaySE(SE.Tap);
        BlockInput(1);
        nextStartRequestTime = 0;
        SetReady(true);
    }

    void CancelReady()
    {
        SoundManager.PlaySE(SE.Cancel);
        SetReady(false);
    }

    void ChooseDeck() => Open(SceneName.SceneDeckSelect, RoomArgument, SE.Tap);

    void ChooseField() => Open(SceneName.SceneSelectBoard, RoomArgument, SE.Tap);

    void ChooseGreeting() => Open(SceneName.SceneMultiRoomMessage, null, SE.Accept);

    void OpenInvitation() => Open(SceneName.SceneMultiURL, null, SE.Tap);

    void OpenOpponentDetails()
    {
        if (Opponent is { } other)
            Open(SceneName.ScenePlayerInformation, new FollowParams { uid = other.UID }, SE.Tap);
    }

    void Open(string screen, object? argument, int sound)
    {
        SoundManager.PlaySE(sound);
        SceneManager.AddScene(screen, argument);
    }

    async Task ConfirmKick()
    {
        SoundManager.PlaySE(SE.Tap);
        // By the time of the answer, somebody else may be here.
        if (Opponent is { } guest && await DialogManager.SetCommonAsync("ROOM_KICK_CONFIRM") == DialogChoice.Right)
            RoomServiceManager.CloseConnection(guest.UID);
    }

    async Task ConfirmLeave()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync(isMaster ? "MULTI_ROOM_ERROR_4" : "ROOM_LEAVE_CONFIRM") == DialogChoice.Right)
            await Close(isMaster ? "MULTI_ROOM_ERROR_5" : "ROOM_LEAVE_NOTICE");
    }
}
