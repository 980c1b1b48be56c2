using static Morvesk.TutorialStep;

namespace Morvesk;

// The battles that teach the game. Each has an ITutorialOperation as its script; this part starts them and continues afterwards.
public sealed partial class TutorialManager
{
    public void MarkLessonPassed() => RunGuarded(() => Report(CurrentLesson.Step));

    /// <summary>
    /// Ends the lesson, whether the player has won or skipped it. The battle loop calls this as its last action,
    /// when the script has no rows left.
    /// </summary>
    public void CompleteLesson() => RunGuarded(async () =>
    {
        var (step, scene) = CurrentLesson;
        Stage.BattleSettings.tutorial_type = 0;
        await Report(step);
        if (scene.Length > 0)
            SceneManager.SetScene(SceneName.SceneTutorialBg, new TutorialAction(SceneTutorialBg.TYPE.ADVENTURE) { value = scene, completestep = step });
        else
            SetNextScene();
    });

    internal void StartLesson(int number)
    {
        PrepareLesson(number);
        SceneManager.SetScene(SceneName.SceneTips);
    }

    /// <summary>The current lesson: its step, and the scene that follows.</summary>
    (int Step, string Scene) CurrentLesson => Stage.BattleSettings.tutorial_type switch
    {
        1 => (BATTLE_1ST_STEP, "tutorial2"),
        2 => (BATTLE_2ND_STEP, "tutorial6"),
        _ => (BATTLE_3RD_STEP, ""),
    };

    /// <summary>Prepares the data for the battle screen.</summary>
    void PrepareLesson(int number)
    {
        RoomServiceManager.offlineMode();
        DATA.battleinit = SD.sd_TutorialBattle.First(row => row.ID == number).Create(SD, DATA.common?.uid ?? "");
        Stage.BattleSettings.Solo();
        (Stage.BattleSettings.tutorial_type, Stage.BattleSettings.battle_type) = (number, BattleKind.TUTORIAL);
    }
}
