using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Asks whether the player really wants to leave. A lesson can be skipped in the same way, and counts as won.</summary>
public sealed class SceneGameMenuRetire : SceneBase
{
    public SceneGameMenuRetire(Node node) : base(node)
    {
        var isLesson = GameManager.game.IsTutorial;
        var window = Window(GetGameText(isLesson ? "GAMEMENU_SKIP" : "RETIRE_CHECK"), 400);
        var footer = window.Content.Bottom(92).Row();
        footer.DarkButton("Button_Back", GetGameText("GAMEMENU_NO"), "back", Cancel, 250);
        footer.RedButton("Button_Retire", GetGameText(isLesson ? "GAMEMENU_YES" : "RETIRE_BUTTON"), "gate", Retire, 250);
        window.Content.RemainingSpace().Paragraph(GetGameText(isLesson ? "SKIP_TEXT" : "RETIRE_CHECK_TEXT"), 480);
    }

    GameManager GameManager => Stage.Get<GameManager>();

    void Retire()
    {
        SoundManager.PlaySE(SE.Open);
        Stage.Get<IGameLock>().SetMask();
        SceneManager.RemoveScene(SceneID);
        SceneManager.RemoveScene(SceneName.SceneGameMenu);

        var battle = GameManager.BattleData;
        var isLesson = GameManager.IsTutorial() || GameManager.TutorialFree();
        if (isLesson)
        {
            Stage.Get<BattleInput>().Reset();
            Stage.Get<IEmotionManager>().ResetWaitEmotion();
            GameManager.Tutorial?.TutorialSkip();
        }
        Stage.Get<BattleOperationCore>().OperationCore(new OpRetire(isLesson ? battle.enemyActor : battle.myActor, 0));
    }
}
