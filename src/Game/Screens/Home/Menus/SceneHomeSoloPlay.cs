namespace Morvesk;

/// <summary>Battles to play alone.</summary>
public sealed class SceneHomeSoloPlay : HomeMenu
{
    const string Closed = "Not open yet. Battles wait under Versus.";

    public SceneHomeSoloPlay(Node node) : base(node, "Solo")
    {
        Tile("Button_Story", "story", "solo", "Story", Promise(SceneName.SceneStory, "Relive the wars of the great leaders", Closed), OpenStory, height: 340);
        Tile("Button_Special", "tactics", "strategist", "Tactics", Promise(SceneName.SceneTacticsList, "Puzzles: one turn, one way to win", Closed), OpenTactics, height: 340);
        node.Find("Button_Story")!.Tag = TutorialManager.TUTORIAL_BUTTON;
    }

    void OpenStory()
    {
        SoundManager.PlaySE(SE.Tap);
        if (!Stage.Scenes.Has(SceneName.SceneStory))
        {
            // The choice of a leader would have nobody to show.
            DialogManager.SetCommon("ERROR_UNDER_CONSTRUCTION");
            return;
        }
        Stage.BattleSettings.battle_type = BattleKind.STORY;
        Stage.BattleSettings.Solo();
        RoomServiceManager.offlineMode();
        SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.STORY_BATTLE);
    }

    void OpenTactics()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneTacticsList, 0);
    }
}
