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
            case "Button_TurnEnd":
                EndTurn();
                break;
            case "Button_Menu" or "Button_Back":
                Open(SceneName.SceneGameMenu);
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

    void EndTurn()
    {
        if (BattleOperationCore.WaitOperation || BattleData.turnPlayer != BattleData.myActor || !BattleData.isTurnEnd)
            return;
        Stage.One<BattleInput>().Reset();
        SoundManager.PlaySE(SE.Agree);
        SoundManager.PlaySE(SE.TurnEnds);
        GameManager.EndTurn();
    }
}
