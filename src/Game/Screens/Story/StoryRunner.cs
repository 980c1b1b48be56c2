namespace Morvesk;

/// <summary>Plays a stage from the player's current step. The server sends one step after another, each with its events.</summary>
sealed class StoryRunner(SceneStory screen, StoryAction action, StoryRewards rewards) : GameComponent(screen.Node)
{
    /// <summary>How much the map is darkened behind a scene without a backdrop.</summary>
    const float DimmingBehind = 0.4f;

    const int Restart = 0, Continue = 1;

    /// <summary>Holds the preloaded backdrop and characters of the next scene.</summary>
    readonly Node preloaded = new("Wings", screen.Node);

    Routine? run;

    /// <summary>Whether a stage is being played. Other input is blocked then.</summary>
    public bool IsRunning => run is { IsDone: false };

    /// <param name="isWon">Whether its battle has just been won.</param>
    public void Play(int story, bool isWon = false)
    {
        run?.Stop();
        run = RunGuarded(async () =>
        {
            screen.SetPlaying(true);
            try
            {
                await RPCStory.GetProceedStory(story, isWon ? Continue : Restart);
                while (await PlayStep(story))
                    await RPCStory.GetProceedStory(story, Continue);
            }
            finally
            {
                screen.IsCovered = false;
                screen.SetPlaying(false);
            }
        });
    }

    /// <returns>Whether the stage continues. False if it is completed, was interrupted, or waits for its battle.</returns>
    async Task<bool> PlayStep(int story)
    {
        await screen.ScrollToStage(story);
        var (detail, isNew) = (DATA.story_detail!, RPCStory.GetStoryNewFlg());
        if (Data.Story.GetSingleStoryAction(detail.action_id) is not { event_type.Length: > 0 } step)
        {
            if (detail.type == StoryEvent.Clear)
                await rewards.PlayClear(screen, action);
            return detail.type != StoryEvent.Clear;
        }
        PreloadNextScene();
        var hasPlayedEnding = false;
        for (var i = 0; i < step.event_type.Length; i++)
        {
            var text = step.event_detail.ElementAtOrDefault(i) ?? "";
            switch (step.event_type[i])
            {
                case StoryEvent.Scene:
                    SaveLastLeader();
                    if (!await PlayAdventure(text))
                        return false;
                    break;
                case StoryEvent.Battle:
                    SaveLastLeader();
                    await Stage.Instance<StoryBattles>().ChooseDeckAndStart();
                    return false;
                case StoryEvent.Clear:
                    await rewards.PlayClear(screen, action);
                    break;
                case StoryEvent.Ending:
                    hasPlayedEnding = await PlayAdventure(text);
                    break;
                // The army marches every time; other events happen only once.
                case var other when isNew || other == StoryEvent.March:
                    screen.IsCovered = false;
                    await action.EventPlay(other, text);
                    break;
            }
        }
        if (hasPlayedEnding && isNew)
            screen.LeaveAfterEnding();
        return !step.event_type.Contains(StoryEvent.Clear);
    }

    /// <summary>Preloads the backdrop and characters of the next scene while the army is still marching.</summary>
    void PreloadNextScene()
    {
        preloaded.Clear();
        if (DATA.adventure_data is not [var first, ..])
            return;
        var waiting = new Node("Waiting", preloaded);
        new Image(waiting) { Enabled = false }.Show("", first.background);
        for (var slot = 0; slot < first.chara_id.Length; slot++)
        {
            var id = AdvCharaAction.GetCardId(first, slot);
            _ = Run(() => AdvCharaAction.Load(new(waiting) { Enabled = false }, id));
        }
    }

    /// <returns>Whether it was played or skipped to its end.</returns>
    async Task<bool> PlayAdventure(string advid)
    {
        // The scene calls back while closing. If all screens close, this routine has already ended, so nothing happens.
        bool? reachedEnd = null;
        await SceneManager.AddSceneCoroutine(
            SceneName.SceneAdventure, new AdvParts(advid, () => reachedEnd = true, () => reachedEnd = false, issingle: true, DimmingBehind));
        preloaded.Clear(); // the scene keeps them loaded now
        screen.IsCovered = DATA.adventure_data!.All(static row => row.background.Length > 0);
        await Until(() => reachedEnd is not null && !SceneManager.isLock());
        return reachedEnd == true;
    }

    /// <summary>Makes the choice of leaders open at this story next time.</summary>
    void SaveLastLeader()
    {
        var settings = LocalStore.GetSetting();
        settings.last_leader = RPCStory.GetStoryParamList().FindIndex(story => story.scenarioid == Stage.SingleStatus.selectscenario);
        LocalStore.SetSetting(settings);
    }
}
