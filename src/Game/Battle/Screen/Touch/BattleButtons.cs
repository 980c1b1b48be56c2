using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What the buttons around the board do.</summary>
sealed class BattleButtons(Node node) : BattlePart(node)
{
    public void Click(Node element)
    {
        switch (element.Name)
        {
            case "FormationSkip":
                CutsceneAnimator.AnimationEnd();
                break;
            case "Button_InitializeDrawAccept":
                InitializeDraw.Accept();
                break;
            case "Card_Departure" when DraggingUnit.LargeCard is { } card:
                SoundManager.PlaySE(SE.Tap);
                Stage.One<BattleInput>().SendOut(card);
                break;
            case "Button_Back" when DraggingUnit.LargeCard is not null:
            case "Card_Cancel":
                SoundManager.PlaySE(SE.Cancel);
                Stage.One<BattleInput>().Reset();
                break;
            case "DataChange":
                SoundManager.PlaySE(SE.Tap);
                DraggingUnit.ChangeTapData();
                break;
            case "Button_Back" when BattleLogView.IsOpen:
            case "Button_BattleLog":
                if (!BattleLogView.IsOpen)
                    Stage.One<BattleInput>().Reset();
                SoundManager.PlaySE(SE.Tap);
                BattleLogView.ShowOrHide();
                break;
            case "Button_TurnEnd":
                EndTurn();
                break;
            case "Button_Back" when FormationWindow.IsWindowActive && !GameManager.IsTutorial():
            case "Button_CloseFormationWindow" when !GameManager.IsTutorial():
                SoundManager.PlaySE(SE.Back);
                FormationWindow.ViewFormationWindow(false);
                break;
            case "Button_Menu" or "Button_Back":
                Open(SceneName.SceneGameMenu);
                break;
            case "Button_Formation":
                OpenFormations();
                break;
            case "SelectFormation":
                SoundManager.PlaySE(SE.Choose);
                FormationWindow.SelectButton(element);
                break;
            case "Button_DoFormation" when !BattleOperationCore.WaitOperation && GameManager.Allows(static script => script.CheckFormationActivate()):
                SoundManager.PlaySE(SE.Agree);
                FormationWindow.Accept();
                break;
            case "EmotionArea" when !GameManager.IsTutorial():
                Stage.One<BattleInput>().Reset();
                SoundManager.PlaySE(SE.TurnPage);
                SceneManager.AddScene(SceneName.SceneGameEmotion);
                break;
            case "UnitViewport" or "UnitStatus" when UnitStatus.ActiveDetail:
                SoundManager.PlaySE(SE.OpenMenu);
                SceneManager.AddScene(SceneName.SceneGameMenuSkill, UnitStatus.GetMenuData);
                break;
            case "Button_Weather":
                Open(SceneName.SceneGameMenuWeather);
                break;
        }
    }

    void Open(string menu)
    {
        if (BattleOperationCore.WaitOperation || !GameUI.IsMenuEnable)
            return;
        Stage.One<BattleInput>().Reset();
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.AddScene(menu);
    }

    void OpenFormations()
    {
        if (FormationWindow.FormationActive || !GameUI.IsMenuEnable || !GameManager.Allows(static script => script.CheckFormationButton()))
            return;
        Stage.One<BattleInput>().Reset();
        SoundManager.PlaySE(SE.TurnPage);
        FormationWindow.ViewFormationWindow(true);
    }

    void EndTurn()
    {
        if (BattleOperationCore.WaitOperation || BattleData.turnPlayer != BattleData.myActor || !BattleData.isTurnEnd
            || !GameManager.Allows(static script => script.CheckEndButton()))
            return;
        Stage.One<BattleInput>().Reset();
        SoundManager.PlaySE(SE.Agree);
        SoundManager.PlaySE(SE.TurnEnds);
        GameManager.EndTurn();
    }
}
