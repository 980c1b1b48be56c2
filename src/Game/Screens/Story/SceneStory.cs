using static Morvesk.StoryParts;

namespace Morvesk;

/// <summary>The story of a leader: the land through which it leads, and the list of its stages. Its argument is a <see cref="STORYPARAMS"/>.</summary>
public sealed partial class SceneStory : SceneBase
{
    STORYPARAMS? menuParam;
    bool isMapMode;

    SingleStatus Progress => Stage.SingleStatus;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        PartsTitle?.SetTitle(Home("TITLE_STORY"));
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
        IsCovered = true; // mostly the victory has a scene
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

    /// <summary>A stage of the list.</summary>
    public override Task OnPointerClick(Node element)
    {
        if (element.Get<StoryMenuScrollViewCell>() is { } stage && !isMapMode)
            Enter(stage);
        return Task.CompletedTask;
    }

    /// <summary>Keeps the player's hands off while a stage is played, and the list out of sight.</summary>
    public void Hold(bool isPlaying)
    {
        inputMask.Active = isPlaying;
        mapButton.Node.Active = !isPlaying && !isMapMode;
        menuButton.Node.Active = !isPlaying && isMapMode;
        ShowMenu(!isPlaying && !isMapMode);
        // Whatever a stage has opened can be seen from now on.
        if (!isPlaying && !isMapMode)
            mapDetail.SelectSymbolUpdate(isselect: true);
    }

    /// <summary>Whether a scene lies over all of it. What is not seen need not be drawn, and from one scene to the next it is dark.</summary>
    public bool IsCovered
    {
        set
        {
            look.Opacity = value ? 0 : 1;
            if (value)
                night.Raise(1);
            else
                night.FadeOut();
        }
    }

    /// <summary>Ends when the list and the land have come to rest at a stage.</summary>
    public async Task RestAt(int story)
    {
        if (Progress.IndexOf(story) is >= 0 and var index && index != scrollView.GetIndex())
            scrollView.SetIndex(index);
        await Until(() => IsCompleteInitialize && scrollView.IsSettled && !mapController.IsMoving);
    }

    /// <summary>Takes in the stages that the last answer has opened, and goes to the farthest one, whose place rises out of the land.</summary>
    public async Task AddStory()
    {
        var hasOpened = Progress.GetOpenStory().Count > 0;
        mapDetail.SetStory();
        scrollView.UpdateData(Progress.statusDetail, scrollView.GetIndex());
        if (!hasOpened)
            return;
        ShowMenu(true);
        scrollView.SetLastIndex();
        await RestAt(Progress.laststory);
        await storyAction.ShowPlaces(Data.Story.GetAllArea(Progress.laststory));
    }

    /// <summary>The story was heard to its end for the first time.</summary>
    public void LeaveToCelebrate()
    {
        Progress.isending = true;
        Leave();
    }

    void ShowMenu(bool isOpen)
    {
        _ = menu.MoveY(isOpen ? 0 : -440, 0.3f);
        mapController.Darken(isOpen);
    }

    void Enter(StoryMenuScrollViewCell stage)
    {
        if (stage.Index != scrollView.GetIndex() || !scrollView.IsSettled)
            scrollView.SetIndex(stage.Index);
        else if (!Progress.CheckPreNote())
        {
            SoundManager.PlaySE(SE.Accept);
            runner.Play(Progress.selectstory);
        }
    }

    /// <summary>Another stage of the list is in the middle.</summary>
    void Select(int index)
    {
        Progress.selectstory = Progress.statusDetail[index].story_id;
        menuCountText.Value = Home("STORY_MENU_COUNT", Progress.statusDetail.Take(index + 1).Count(item => !Progress.CheckPreNote(item.story_id)));
        subtitleText.Value = Data.Story.GetSingleStory(Progress.selectstory)?.sub_title ?? "";
        mapDetail.SelectSymbolUpdate(isselect: !runner.IsRunning);
        mapDetail.MapUpdate();
    }

    void ShowStages()
    {
        // Its button stands where that of the map stood: the second of two quick taps would take back the first.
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
        Hold(false);
        if (toMap)
        {
            mapDetail.MapModeSymbolView();
            mapDetail.MapScrollEnabled();
            mapArrows.Open();
            return;
        }
        mapArrows.Close();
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
