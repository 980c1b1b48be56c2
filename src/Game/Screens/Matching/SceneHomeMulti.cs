namespace Morvesk;

/// <summary>The menu of battles: three kinds against people, one against the computer.</summary>
public sealed partial class SceneHomeMulti : HomeMenu
{
    protected override async Task BeforeInitializeScreen()
    {
        var rankid = RPCPc.GetRank();
        var rank = RPCPc.GetRankTable(rankid);
        rankNode.Active = rank is not null;
        rankText.Value = rank?.name ?? "";
        await rankImage.SetRankIconAsync(rankid);
        await base.BeforeInitializeScreen();
    }

    void ChooseRankedBattle()
    {
        PrepareMultiplayer(BattleKind.RANK_MATCHI);
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RANK);
    }

    void ChoosePlayerBattle()
    {
        PrepareMultiplayer(BattleKind.FREE_MATCHI);
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_PLAYER);
    }

    void ChooseRoomBattle()
    {
        PrepareMultiplayer(BattleKind.ROOM_MATCHI);
        SceneManager.SetHomeScene(SceneName.SceneHomeMultiRoom, needUpdateSceneHome: true);
    }

    void PrepareMultiplayer(BattleKind kind)
    {
        SoundManager.PlaySE(SE.Tap);
        Stage.BattleSettings.Multi();
        Stage.BattleSettings.battle_type = kind;
    }

    void ChooseFreeBattle()
    {
        SoundManager.PlaySE(SE.Tap);
        var settings = Stage.BattleSettings;
        (settings.battle_type, settings.boardType) = (BattleKind.FREE, BattleSettings.LargeBoardType);
        settings.Solo();
        RoomServiceManager.offlineMode();
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_FREE);
    }
}
