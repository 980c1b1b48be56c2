using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Asks whether the player really wants to leave. A lesson can be skipped in the same way, and counts as won.</summary>
public sealed class SceneGameMenuRetire : SceneBase
{
    public SceneGameMenuRetire(Node node) : base(node)
    {
        var isLesson = GameManager.game.IsTutorial;
        var window = Window(Game(isLesson ? "GAMEMENU_SKIP" : "RETIRE_CHECK"), 400);
        var foot = window.Inside.Bottom(92).Row();
        foot.DarkButton("Button_Back", Game("GAMEMENU_NO"), "back", Cancel, 250);
        foot.RedButton("Button_Retire", Game(isLesson ? "GAMEMENU_YES" : "RETIRE_BUTTON"), "gate", Retire, 250);
        window.Inside.Rest().Sentence(Game(isLesson ? "SKIP_TEXT" : "RETIRE_CHECK_TEXT"), 480);
    }

    GameManager GameManager => Stage.One<GameManager>();

    void Retire()
    {
        SoundManager.PlaySE(SE.Open);
        Stage.One<IGameLock>().SetMask();
        SceneManager.RemoveScene(SceneID);
        SceneManager.RemoveScene(SceneName.SceneGameMenu);

        var battle = GameManager.BattleData;
        var isLesson = GameManager.IsTutorial() || GameManager.TutorialFree();
        if (isLesson)
        {
            Stage.One<BattleInput>().Reset();
            Stage.One<IEmotionManager>().ResetWaitEmotion();
            GameManager.Tutorial?.TutorialSkip();
        }
        Stage.One<BattleOperationCore>().OperationCore(new OpRetire(isLesson ? battle.enemyActor : battle.myActor, 0));
    }
}
