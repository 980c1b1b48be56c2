using static Morvesk.StoryParts;

namespace Morvesk;

/// <summary>The story of a leader: the land through which it leads, and the list of its stages. Its argument is a <see cref="STORYPARAMS"/>.</summary>
public sealed partial class SceneStory : SceneBase
{
    STORYPARAMS? menuparam;
    bool isMapMode;

    SingleStatus Progress => Stage.SingleStatus;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        PartsTitle?.SetTitle(Home("TITLE_STORY"));
        menuparam = (STORYPARAMS)Argument!;

        Progress.SetSingle();
        storyTitle.Value = Data.Story.GetSingleScenario(Progress.selectscenario)?.title ?? "";
        partsmapdetail.SetStory();
        var chosen = menuparam.prog == StoryProg.next ? Math.Max(0, Progress.IndexOf(menuparam.storyid)) : Progress.statusDetail.Count - 1;
        scrollview.UpdateData(Progress.statusDetail, chosen);
        await All(mapController.Init(), Data.Card.GetCardData(menuparam.leaderid) is { } leader ? storyaction.Init(leader) : Task.CompletedTask);
        SoundManager.PlayLeaderBGM(menuparam.leaderid);
        await SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName());
    }

    protected override void InitializeScreen()
    {
        ModeChange(toMap: false);
        if (menuparam!.prog == StoryProg.next)
            runner.Play(menuparam.storyid, isWon: true);
    }

    public override void UpdateScene() => SoundManager.PlayLeaderBGM(menuparam!.leaderid);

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
        controllMask.Active = isPlaying;
        mapButton.Node.Active = !isPlaying && !isMapMode;
        menuButton.Node.Active = !isPlaying && isMapMode;
        ShowMenu(!isPlaying && !isMapMode);
        // Whatever a stage has opened can be seen from now on.
        if (!isPlaying && !isMapMode)
            partsmapdetail.SelectSymbolUpdate(isselect: true);
    }

    /// <summary>Whether a scene lies over all of it. What is not seen need not be drawn.</summary>
    public bool IsCovered { set => look.Opacity = value ? 0 : 1; }

    /// <summary>Ends when the list and the land have come to rest at a stage.</summary>
    public async Task RestAt(int story)
    {
        if (Progress.IndexOf(story) is >= 0 and var index && index != scrollview.GetIndex())
            scrollview.SetIndex(index);
        await Until(() => IsCompleteInitialize && scrollview.IsSettled && !mapController.IsMoving);
    }

    /// <summary>Takes in the stages that the last answer has opened, and goes to the farthest one, whose place rises out of the land.</summary>
    public async Task AddStory()
    {
        var hasOpened = Progress.GetOpenStory().Count > 0;
        partsmapdetail.SetStory();
        scrollview.UpdateData(Progress.statusDetail, scrollview.GetIndex());
        if (!hasOpened)
            return;
        ShowMenu(true);
        scrollview.SetLastIndex();
        await RestAt(Progress.laststory);
        await storyaction.ShowPlaces(Data.Story.GetAllArea(Progress.laststory));
    }

    /// <summary>The story was heard to its end for the first time.</summary>
    public void Celebrate()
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
        if (stage.Index != scrollview.GetIndex() || !scrollview.IsSettled)
            scrollview.SetIndex(stage.Index);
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
        scrollmenucount.Value = Home("STORY_MENU_COUNT", Progress.statusDetail.Take(index + 1).Count(item => !Progress.CheckPreNote(item.story_id)));
        subtitleText.Value = Data.Story.GetSingleStory(Progress.selectstory)?.sub_title ?? "";
        partsmapdetail.SelectSymbolUpdate(isselect: !runner.IsRunning);
        partsmapdetail.MapUpdate();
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
        if (mapController.IsMoving || !scrollview.IsSettled)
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
            partsmapdetail.MapModeSymbolView();
            partsmapdetail.MapScrollEnabled();
            maparrows.Open();
            return;
        }
        maparrows.Close();
        partsmapdetail.MapScrollDisabled();
        partsmapdetail.MapUpdate();
    }

    void Leave()
    {
        SoundManager.PlayBGM(BGM.Menus);
        SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.STORY_BATTLE);
        SceneManager.SetMenu(PartsMenu.PARTSMENUTYPE.BATTLE);
    }
}
