namespace Morvesk;

/// <summary>Chooses the kind of battle: against people in three ways, or against the computer.</summary>
public sealed partial class SceneHomeMulti : HomeMenu
{
    protected override async Task BeforeInitializeScreen()
    {
        var rankid = RPCPc.GetRank();
        var rank = RPCPc.GetRankTable(rankid);
        gorank.Active = rank is not null;
        textrank.Value = rank?.name ?? "";
        await imagerank.SetRankIconAsync(rankid);
        await base.BeforeInitializeScreen();
    }

    protected override void Choose(string button)
    {
        var settings = Stage.BattleSettings;
        switch (button)
        {
            case "Button_Playermatch":
                AgainstPeople(BattleKind.FREE_MATCHI);
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_PLAYER);
                break;
            case "Button_Rankmatch":
                AgainstPeople(BattleKind.RANK_MATCHI);
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RANK);
                break;
            case "Button_Roommatch":
                AgainstPeople(BattleKind.ROOM_MATCHI);
                SceneManager.SetHomeScene(SceneName.SceneHomeMultiRoom, needUpdateSceneHome: true);
                break;
            case "Button_Freebattle":
                SoundManager.PlaySE(SE.Tap);
                (settings.battle_type, settings.boardType) = (BattleKind.FREE, BattleSettings.LargeBoard);
                settings.Solo();
                RoomServiceManager.offlineMode();
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_FREE);
                break;
        }

        void AgainstPeople(BattleKind kind)
        {
            SoundManager.PlaySE(SE.Tap);
            settings.Multi();
            settings.battle_type = kind;
        }
    }
}
