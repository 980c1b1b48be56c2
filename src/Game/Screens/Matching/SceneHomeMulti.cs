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

    void RankedBattle()
    {
        AgainstPeople(BattleKind.RANK_MATCHI);
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RANK);
    }

    void PlayerBattle()
    {
        AgainstPeople(BattleKind.FREE_MATCHI);
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_PLAYER);
    }

    void RoomBattle()
    {
        AgainstPeople(BattleKind.ROOM_MATCHI);
        SceneManager.SetHomeScene(SceneName.SceneHomeMultiRoom, needUpdateSceneHome: true);
    }

    void AgainstPeople(BattleKind kind)
    {
        SoundManager.PlaySE(SE.Tap);
        Stage.BattleSettings.Multi();
        Stage.BattleSettings.battle_type = kind;
    }

    void FreeBattle()
    {
        SoundManager.PlaySE(SE.Tap);
        var settings = Stage.BattleSettings;
        (settings.battle_type, settings.boardType) = (BattleKind.FREE, BattleSettings.LargeBoard);
        settings.Solo();
        RoomServiceManager.offlineMode();
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_FREE);
    }
}
