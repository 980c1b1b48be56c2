namespace Morvesk;

/// <summary>Plays a scene over the screen that opened it. Its argument is an <see cref="AdvParts"/>.</summary>
sealed partial class SceneAdventure : SceneBase
{
    AdvParts? parts;
    DataAdventure? dataAdv;

    protected override async Task BeforeInitializeScreen()
    {
        Stage.Assets.UnloadUnused();
        buttonLayer.Active = TutorialManager.CheckFinish();
        parts = (AdvParts)Argument!;
        stage.DimmingBehind = parts.alpha;
        if (!parts.issingle)
            await RPCs.GetAdventureData(parts.advid);
        await advPlayer.AdvInit();
        dataAdv = new(LocalStore);
        dataAdv.LoadData();
    }

    protected override void InitializeScreen()
    {
        subMenuObj.Active = dataAdv!.ReadCheck(parts!.advid);
        autoPlayLamp.ChangeView();
        advPlayer.AdvPlay();
    }

    public override void UpdateScene() => advPlayer.StartTypeWriter();

    /// <summary>Closes an explanation, or else asks whether to skip the scene. Newcomers can't skip.</summary>
    public override Task OnBack()
    {
        if (tips.IsOpen)
            tips.TipsActive(false);
        else if (buttonLayer.Active)
            return ConfirmSkip();
        return Task.CompletedTask;
    }

    void Advance() => advPlayer.Advance();

    void OpenMenu()
    {
        if (advPlayer.AdvCompleteCheck())
            return;
        advPlayer.StopTypeWriter();
        SceneManager.AddScene(SceneName.SceneStoryMenu);
    }

    async Task ConfirmSkip()
    {
        // The scene is already ending.
        if (advPlayer.AdvCompleteCheck())
            return;
        SoundManager.PlaySE(SE.Tap);
        advPlayer.StopTypeWriter();
        if (await DialogManager.SetCommonAsync("SKIP_COMMON") == DialogChoice.Right)
            advPlayer.AdvForceEnd();
        else
            advPlayer.StartTypeWriter();
    }

    void ToggleAutoPlay()
    {
        var settings = LocalStore.GetSetting();
        settings.automessage = settings.automessage == 0 ? 1 : 0;
        LocalStore.SetSetting(settings);
        autoPlayLamp.ChangeView();
    }

    /// <summary>Calls back, however the screen closes.</summary>
    protected override void OnDestroy()
    {
        if (parts is null)
            return;
        if (!advPlayer.AdvCompleteCheck())
        {
            parts.break_function?.Invoke();
            return;
        }
        parts.comp_function?.Invoke();
        dataAdv?.SaveData(parts.advid);
    }
}
