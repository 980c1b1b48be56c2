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
                AgainstPeople(BattleSettings.FREE_MATCHI);
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_PLAYER);
                break;
            case "Button_Rankmatch":
                AgainstPeople(BattleSettings.RANK_MATCHI);
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RANK);
                break;
            case "Button_Roommatch":
                AgainstPeople(BattleSettings.ROOM_MATCHI);
                SceneManager.SetHomeScene(SceneName.SceneHomeMultiRoom, needUpdateSceneHome: true);
                break;
            case "Button_Freebattle":
                SoundManager.PlaySE(SE.Tap);
                (settings.battle_type, settings.boardType) = (BattleSettings.FREE, BattleSettings.LargeBoard);
                settings.Solo();
                RoomServiceManager.offlineMode();
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_FREE);
                break;
        }

        void AgainstPeople(int type)
        {
            SoundManager.PlaySE(SE.Tap);
            settings.Multi();
            settings.battle_type = type;
        }
    }
}
