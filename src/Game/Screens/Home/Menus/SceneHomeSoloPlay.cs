namespace Morvesk;

/// <summary>Battles to play alone.</summary>
public sealed class SceneHomeSoloPlay : HomeMenu
{
    public SceneHomeSoloPlay(Node node) : base(node, "Solo")
    {
        Tile("Button_Story", "story", "solo", "Story", Words(SceneName.SceneStory, "Relive the wars of the great leaders"), height: 340);
        Tile("Button_Special", "tactics", "strategist", "Tactics", Words(SceneName.SceneTacticsList, "Puzzles: one turn, one way to win"), height: 340);
        node.Find("Button_Story")!.Tag = TutorialManager.TUTORIAL_BUTTON;
    }

    string Words(string screen, string words) => Stage.Scenes.Has(screen) ? words : "Not open yet. Battles wait under Versus.";

    protected override void Choose(string button)
    {
        switch (button)
        {
            case "Button_Story":
                SoundManager.PlaySE(SE.Tap);
                if (!Stage.Scenes.Has(SceneName.SceneStory))
                {
                    // The choice of a leader would have nobody to show.
                    DialogManager.SetCommon("ERROR_UNDER_CONSTRUCTION");
                    break;
                }
                Stage.BattleSettings.battle_type = BattleSettings.STORY;
                Stage.BattleSettings.Solo();
                SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.STORY_BATTLE);
                break;
            case "Button_Special":
                SoundManager.PlaySE(SE.Tap);
                SceneManager.SetScene(SceneName.SceneTacticsList, 0);
                break;
        }
    }
}
