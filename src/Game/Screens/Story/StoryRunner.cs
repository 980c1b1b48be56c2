namespace Morvesk;

/// <summary>Plays a stage from the player's current step. The server sends one step after another, each with its events.</summary>
sealed class StoryRunner(SceneStory screen, StoryAction action, StoryRewards rewards) : GameComponent(screen.Node)
{
    /// <summary>How much the map is darkened behind a scene without a backdrop.</summary>
    const float Veil = 0.4f;

    const int Anew = 0, GoOn = 1;

    /// <summary>Holds the preloaded backdrop and characters of the next scene.</summary>
    readonly Node wings = new("Wings", screen.Node);

    Routine? run;

    /// <summary>Whether a stage is being played. Other input is blocked then.</summary>
    public bool IsRunning => run is { IsDone: false };

    /// <param name="isWon">Whether its battle has just been won.</param>
    public void Play(int story, bool isWon = false)
    {
        run?.Stop();
        run = Launch(async () =>
        {
            screen.Hold(true);
            try
            {
                await RPCStory.GetProceedStory(story, isWon ? GoOn : Anew);
                while (await PlayStep(story))
                    await RPCStory.GetProceedStory(story, GoOn);
            }
            finally
            {
                screen.IsCovered = false;
                screen.Hold(false);
            }
        });
    }

    /// <returns>Whether the stage continues. False if it is completed, was interrupted, or waits for its battle.</returns>
    async Task<bool> PlayStep(int story)
    {
        await screen.RestAt(story);
        var (detail, isNew) = (DATA.story_detail!, RPCStory.GetStoryNewFlg());
        if (Data.Story.GetSingleStoryAction(detail.action_id) is not { event_type.Length: > 0 } step)
        {
            if (detail.type == StoryEvent.Clear)
                await rewards.PlayClear(screen, action);
            return detail.type != StoryEvent.Clear;
        }
        FetchFirst();
        var isTold = false;
        for (var i = 0; i < step.event_type.Length; i++)
        {
            var text = step.event_detail.ElementAtOrDefault(i) ?? "";
            switch (step.event_type[i])
            {
                case StoryEvent.Scene:
                    Remember();
                    if (!await PlayAdventure(text))
                        return false;
                    break;
                case StoryEvent.Battle:
                    Remember();
                    await Stage.Instance<StoryBattles>().Enter();
                    return false;
                case StoryEvent.Clear:
                    await rewards.PlayClear(screen, action);
                    break;
                case StoryEvent.Ending:
                    isTold = await PlayAdventure(text);
                    break;
                // The army marches every time; other events happen only once.
                case var other when isNew || other == StoryEvent.March:
                    screen.IsCovered = false;
                    await action.EventPlay(other, text);
                    break;
            }
        }
        if (isTold && isNew)
            screen.LeaveToCelebrate();
        return !step.event_type.Contains(StoryEvent.Clear);
    }

    /// <summary>Preloads the backdrop and characters of the next scene while the army is still marching.</summary>
    void FetchFirst()
    {
        wings.Clear();
        if (DATA.adventure_data is not [var first, ..])
            return;
        var waiting = new Node("Waiting", wings);
        new Image(waiting) { Enabled = false }.Show("", first.background);
        for (var slot = 0; slot < first.chara_id.Length; slot++)
        {
            var id = AdvCharaAction.CardIn(first, slot);
            _ = Run(() => AdvCharaAction.Load(new(waiting) { Enabled = false }, id));
        }
    }

    /// <returns>Whether it was played or skipped to its end.</returns>
    async Task<bool> PlayAdventure(string advid)
    {
        // The scene calls back while closing. If all screens close, this routine has already ended, so nothing happens.
        bool? end = null;
        await SceneManager.AddSceneCoroutine(SceneName.SceneAdventure, new AdvParts(advid, () => end = true, () => end = false, issingle: true, Veil));
        wings.Clear(); // the scene keeps them loaded now
        screen.IsCovered = DATA.adventure_data!.All(static row => row.background.Length > 0);
        await Until(() => end is not null && !SceneManager.isLock());
        return end == true;
    }

    /// <summary>Makes the choice of leaders open at this story next time.</summary>
    void Remember()
    {
        var settings = LocalStore.GetSetting();
        settings.last_leader = RPCStory.GetStoryParamList().FindIndex(story => story.scenarioid == Stage.SingleStatus.selectscenario);
        LocalStore.SetSetting(settings);
    }
}
