using static Morvesk.TutorialStep;

namespace Morvesk;

/// <summary>
/// Guides a newcomer from the first lesson to the home screen. The server stores their current step, so they can leave at any time and
/// continue there.
/// </summary>
public sealed partial class TutorialManager(Node node) : SingletonComponent<TutorialManager>(node), ITutorialManager
{
    /// <summary>The next step to complete.</summary>
    public int tutorialid => DATA.pc?.tutorial_id ?? INIT_DOWNLOAD;

    public bool CheckFinish() => tutorialid >= TUTORIAL_FINISH;

    /// <summary>Reports a completed step to the server, and continues. Steps known to be completed are not reported again.</summary>
    public void CompleteStep(int compstep) => RunGuarded(() => CompleteStepAsync(compstep));

    /// <summary>The same, but can be awaited. If the report fails, the title screen opens, and the next login returns to the same step.</summary>
    public async Task CompleteStepAsync(int compstep)
    {
        await Report(compstep);
        SetNextScene();
    }

    /// <summary>Continues at the player's step once the game is ready.</summary>
    public async Task Continue()
    {
        if (tutorialid is INIT_DOWNLOAD or DOWNLOAD_STEP)
            await CompleteStepAsync(tutorialid); // the download itself was the step
        else if (tutorialid == GACHA_FINISH)
            await GetShopList();
        else
            SetNextScene();
    }

    /// <summary>Loads the list of the shop, which the next screen needs, and opens that screen.</summary>
    public async Task GetShopList()
    {
        await OpenTitleOnFailure(RPCs.ShopMenuListAsync());
        SetNextScene();
    }

    /// <summary>Opens the screen for the current step.</summary>
    public void SetNextScene()
    {
        tutorialstep = tutorialid == GACHA_FINISH ? 1 : 0;
        switch (tutorialid)
        {
            case BATTLE_1ST_STEP:
                PrepareLesson(1);
                SceneManager.SetScene(SceneName.SceneTutorialBg, new TutorialAction(SceneTutorialBg.TYPE.ADVENTURE) { value = "tutorial1", nextscene = SceneName.SceneTips });
                break;
            case GACHA:
                SceneManager.SetScene(SceneName.SceneHome);
                break;
            case GACHA_FINISH:
                SceneManager.SetScene(SceneName.SceneShopGacha, 0);
                break;
            case BATTLE_2ND_STEP:
                StartLesson(2);
                break;
            case BATTLE_3RD_STEP:
                StartLesson(3);
                break;
            case INPUT_NAME:
                SceneManager.SetScene(SceneName.SceneTutorialBg, new TutorialAction(SceneTutorialBg.TYPE.INPUTNAME));
                break;
            case PUSH:
                CompleteStep(PUSH);
                break;
            case DOWNLOAD_STEP:
                SceneManager.SetScene(SceneName.SceneDownload);
                break;
            case >= TUTORIAL_FINISH:
                LocalStore.SchemeEnable();
                SceneManager.SetScene(Stage.ApplicationManager.IsScheme() ? SceneName.SceneURLMatching : SceneName.SceneHome);
                break;
        }
    }

    /// <summary>Reports a step, unless it is known to be completed, from an earlier session or another answer.</summary>
    async Task Report(int compstep)
    {
        if (tutorialid <= compstep)
            await OpenTitleOnFailure(RPCs.NextTutorial(compstep));
    }
}
