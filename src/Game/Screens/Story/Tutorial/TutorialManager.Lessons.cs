using static Morvesk.TutorialStep;

namespace Morvesk;

// The battles in which he learns to play. Their script is an ITutorialOperation; here is what starts one, and what follows.
public sealed partial class TutorialManager
{
    public void PassLesson() => Launch(() => Report(Lesson.Step));

    /// <summary>
    /// The lesson is over, whatever has ended it: the player has won, or has had enough. The battle loop calls this as the last thing
    /// that it does, when no row of the script is left.
    /// </summary>
    public void EndLesson() => Launch(async () =>
    {
        var (step, scene) = Lesson;
        Stage.BattleSettings.tutorial_type = 0;
        await Report(step);
        if (scene.Length > 0)
            SceneManager.SetScene(SceneName.SceneTutorialBg, new TutorialAction(SceneTutorialBg.TYPE.ADVENTURE) { value = scene, completestep = step });
        else
            SetNextScene();
    });

    internal void BeginLesson(int number)
    {
        PrepareLesson(number);
        SceneManager.SetScene(SceneName.SceneTips);
    }

    /// <summary>The one that is played: its step, and the scene that follows.</summary>
    (int Step, string Scene) Lesson => Stage.BattleSettings.tutorial_type switch
    {
        1 => (BATTLE_1ST_STEP, "tutorial2"),
        2 => (BATTLE_2ND_STEP, "tutorial6"),
        _ => (BATTLE_3RD_STEP, ""),
    };

    /// <summary>Lays out for the battle screen what it needs.</summary>
    void PrepareLesson(int number)
    {
        RoomServiceManager.offlineMode();
        DATA.battleinit = SD.sd_TutorialBattle.First(row => row.ID == number).Create(SD, DATA.common?.uid ?? "");
        Stage.BattleSettings.Solo();
        (Stage.BattleSettings.tutorial_type, Stage.BattleSettings.battle_type) = (number, BattleKind.TUTORIAL);
    }
}
