namespace Morvesk;

/// <summary>The menu of single-player battles.</summary>
public sealed class SceneHomeSoloPlay : HomeMenu
{
    public SceneHomeSoloPlay(Node node) : base(node, "Solo")
    {
        AddTile("Button_Story", "story", "solo", "Story", "Relive the wars of the great leaders", OpenStory, height: 340);
        AddTile("Button_Special", "tactics", "strategist", "Tactics", "Puzzles: one turn, one way to win", OpenTactics, height: 340);
        node.Find("Button_Story")!.Tag = ITutorialManager.TUTORIAL_BUTTON;
    }

    void OpenStory()
    {
        SoundManager.PlaySE(SE.Tap);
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
