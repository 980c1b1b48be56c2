using static Morvesk.StoryParts;

namespace Morvesk;

/// <summary>The story of a leader: its map and the list of its stages. Its argument is a <see cref="STORYPARAMS"/>.</summary>
public sealed partial class SceneStory : SceneBase
{
    STORYPARAMS? menuParam;
    bool isMapMode;

    SingleStatus Progress => Stage.SingleStatus;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        PartsTitle?.SetTitle(GetHomeText("TITLE_STORY"));
        menuParam = (STORYPARAMS)Argument!;

        Progress.SetSingle();
        storyTitle.Value = Data.Story.GetSingleScenario(Progress.selectscenario)?.title ?? "";
        mapDetail.SetStory();
        var chosen = menuParam.prog == StoryProg.next ? Math.Max(0, Progress.IndexOf(menuParam.storyid)) : Progress.statusDetail.Count - 1;
        scrollView.UpdateData(Progress.statusDetail, chosen);
        await All(mapController.Init(), Data.Card.GetCardData(menuParam.leaderid) is { } leader ? storyAction.Init(leader) : Task.CompletedTask);
        SoundManager.PlayLeaderBGM(menuParam.leaderid);
        await SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName());
    }

    protected override void InitializeScreen()
    {
        ModeChange(toMap: false);
        if (menuParam!.prog != StoryProg.next)
            return;
        IsCovered = true; // a victory is usually followed by a scene
        runner.Play(menuParam.storyid, isWon: true);
    }

    public override void UpdateScene() => SoundManager.PlayLeaderBGM(menuParam!.leaderid);

    public override Task OnBack()
    {
        if (rewards.IsOpen)
            rewards.Close();
        else if (!runner.IsRunning)
        {
            SoundManager.PlaySE(SE.Cancel);
            Leave();
        }
        return Task.CompletedTask;
    }

    /// <summary>Enters a stage of the list.</summary>
    public override Task OnPointerClick(Node element)
    {
        if (element.Get<StoryMenuScrollViewCell>() is { } stage && !isMapMode)
            EnterStage(stage);
        return Task.CompletedTask;
    }

    /// <summary>Blocks input and hides the list while a stage is played.</summary>
    public void SetPlaying(bool isPlaying)
    {
        inputMask.Active = isPlaying;
        mapButton.Node.Active = !isPlaying && !isMapMode;
        stagesButton.Node.Active = !isPlaying && isMapMode;
        SetMenuOpen(!isPlaying && !isMapMode);
        // Places that a stage has unlocked are visible from now on.
        if (!isPlaying && !isMapMode)
            mapDetail.SelectSymbolUpdate(isselect: true);
    }

    /// <summary>Whether a scene covers the map, which then isn't drawn. The screen stays dark between two scenes.</summary>
    public bool IsCovered
    {
        set
        {
            group.Opacity = value ? 0 : 1;
            if (value)
                cover.Show(1);
            else
                cover.FadeOut();
        }
    }

    /// <summary>Completes when the list and the map have stopped at a stage.</summary>
    public async Task ScrollToStage(int story)
    {
        if (Progress.IndexOf(story) is >= 0 and var index && index != scrollView.GetIndex())
            scrollView.SetIndex(index);
        await Until(() => IsCompleteInitialize && scrollView.IsSettled && !mapController.IsMoving);
    }

    /// <summary>Adds the stages that were just unlocked, moves to the last one, and lets its place appear.</summary>
    public async Task AddStory()
    {
        var hasNewStage = Progress.GetOpenStory().Count > 0;
        mapDetail.SetStory();
        scrollView.UpdateData(Progress.statusDetail, scrollView.GetIndex());
        if (!hasNewStage)
            return;
        SetMenuOpen(true);
        scrollView.SetLastIndex();
        await ScrollToStage(Progress.laststory);
        await storyAction.ShowPlaces(Data.Story.GetAllArea(Progress.laststory));
    }

    /// <summary>Leaves after the story was completed for the first time.</summary>
    public void LeaveAfterEnding()
    {
        Progress.isending = true;
        Leave();
    }

    void SetMenuOpen(bool isOpen)
    {
        _ = menu.MoveY(isOpen ? 0 : -440, 0.3f);
        mapController.SetBottomDimmed(isOpen);
    }

    void EnterStage(StoryMenuScrollViewCell stage)
    {
        if (stage.Index != scrollView.GetIndex() || !scrollView.IsSettled)
            scrollView.SetIndex(stage.Index);
        else if (!Progress.CheckPreNote())
        {
            SoundManager.PlaySE(SE.Accept);
            runner.Play(Progress.selectstory);
        }
    }

    /// <summary>Called when another stage is in the middle of the list.</summary>
    void Select(int index)
    {
        Progress.selectstory = Progress.statusDetail[index].story_id;
        stageNumberText.Value = GetHomeText("STORY_MENU_COUNT", Progress.statusDetail.Take(index + 1).Count(item => !Progress.CheckPreNote(item.story_id)));
        subtitleText.Value = Data.Story.GetSingleStory(Progress.selectstory)?.sub_title ?? "";
        mapDetail.SelectSymbolUpdate(isselect: !runner.IsRunning);
        mapDetail.MapUpdate();
    }

    void ShowStages()
    {
        // The button replaces the one for the map, so a double tap would switch back at once.
        if (mapController.IsMoving)
            return;
        SoundManager.PlaySE(SE.Choose);
        ModeChange(toMap: false);
    }

    void ShowMap()
    {
        if (mapController.IsMoving || !scrollView.IsSettled)
            return;
        SoundManager.PlaySE(SE.Choose);
        ModeChange(toMap: true);
    }

    void ModeChange(bool toMap)
    {
        isMapMode = toMap;
        SetPlaying(false);
        if (toMap)
        {
            mapDetail.MapModeSymbolView();
            mapDetail.MapScrollEnabled();
            scrollHints.Open();
            return;
        }
        scrollHints.Close();
        mapDetail.MapScrollDisabled();
        mapDetail.MapUpdate();
    }

    void Leave()
    {
        SoundManager.PlayBGM(BGM.Menus);
        SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.STORY_BATTLE);
        SceneManager.SetMenu(PartsMenu.PARTSMENUTYPE.BATTLE);
    }
}
