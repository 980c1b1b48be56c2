using static Morvesk.TutorialStep;

namespace Morvesk;

/// <summary>
/// Leads a newcomer from his first lesson to the home screen. The server knows at which step he is, so he can leave at any moment and
/// goes on there.
/// </summary>
public sealed partial class TutorialManager(Node node) : SingletonComponent<TutorialManager>(node), ITutorialManager
{
    /// <summary>The step that comes next.</summary>
    public int tutorialid => DATA.pc?.tutorial_id ?? INIT_DOWNLOAD;

    public bool CheckFinish() => tutorialid >= TUTORIAL_FINISH;

    /// <summary>Tells the server that a step is done, and goes on. What is known to be done is not told again.</summary>
    public void CompleteStep(int compstep) => Launch(() => CompleteStepAsync(compstep));

    /// <summary>The same for those who wait. If the server cannot be told, the title comes, and after the login the same step.</summary>
    public async Task CompleteStepAsync(int compstep)
    {
        await Report(compstep);
        SetNextScene();
    }

    /// <summary>The game is ready: he goes on where he was.</summary>
    public async Task Continue()
    {
        if (tutorialid is INIT_DOWNLOAD or DOWNLOAD_STEP)
            await CompleteStepAsync(tutorialid); // the download was the step
        else if (tutorialid == GACHA_FINISH)
            await GetShopList();
        else
            SetNextScene();
    }

    /// <summary>The packs are open: their shop needs its list before it opens.</summary>
    public async Task GetShopList()
    {
        await OrTitle(RPCs.ShopMenuListAsync());
        SetNextScene();
    }

    /// <summary>Opens what belongs to the step.</summary>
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
                BeginLesson(2);
                break;
            case BATTLE_3RD_STEP:
                BeginLesson(3);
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

    /// <summary>A later step than this one is known already, from before a break or from an answer on the way.</summary>
    async Task Report(int compstep)
    {
        if (tutorialid <= compstep)
            await OrTitle(RPCs.NextTutorial(compstep));
    }
}
