using System.Net;
using AssetBundles;
using Lib;

namespace Morvesk;

/// <summary>Updates master data and bundles while the player reads tips, then continues into the game.</summary>
public sealed partial class SceneDownload : SceneBase
{
    const float MinSwipe = 100;

    /// <summary>The bundles for the tutorial; the rest can wait until its end.</summary>
    const string TutorialBundlePattern = "^card|user-bundle@v1|^movie|^particle|^cutscene|^banner-shop|@v0$";

    protected override async Task BeforeInitializeScreen()
    {
        Stage.Device.KeepScreenOn = true;
        Stage.BattleSettings.Initialize();
        await OpenTitleOnFailure(Stage.LoadMasterData());
        if (TutorialManager.CheckFinish())
            Stage.ApplicationManager.SetPushBackendSettings();
        MarkInitialCards();

        if (!await ConfirmDownload())
        {
            await Continue();
            return;
        }
        gauge.Set(0);
        Stage.SetFrameRateState(FrameRateState.Loading);
        await tipsScroller.Initialize();
    }

    protected override Task InitializeScreenCoroutine()
    {
        // Runs in the background, so that the tips can be turned meanwhile.
        RunGuarded(async () =>
        {
            while (await Download() is { } notice)
                await DialogManager.SetCommonAsync(notice, buttonL: DialogManager.SetSceneTitle);
            gauge.Set(1);
            await NextFrame;
            await Continue();
        });
        return Task.CompletedTask;
    }

    public override void OnEndDrag(Node element, Pointer pointer)
    {
        var distance = pointer.Point.X - pointer.PressPoint.X;
        if (Math.Abs(distance) > MinSwipe)
            TurnPage(isNext: distance < 0);
    }

    protected override void OnDestroy() => Stage.Device.KeepScreenOn = false;

    void OnPageButton(bool isNext)
    {
        SoundManager.PlaySE(SE.Tap);
        TurnPage(isNext);
    }

    void TurnPage(bool isNext) => _ = isNext ? tipsScroller.NextPage() : tipsScroller.PrevPage();

    /// <summary>Marks all cards as new when the game is opened for the first time.</summary>
    void MarkInitialCards()
    {
        if (LocalStore.NewCreated())
            return;
        foreach (var card in DATA.user_cards ?? [])
            LocalStore.AddNew(NEWID.CARD, card.card_id);
        LocalStore.SaveNewParams(NEWID.CARD);
        LocalStore.SetNewCreated();
    }

    /// <summary>
    /// Looks for new bundles, and asks the player whether to download them. Players who decline play with those they have. The end of the tutorial does
    /// not ask again: it fetches the rest for those who agreed at its beginning, and leaves all others alone until the next start.
    /// </summary>
    async Task<bool> ConfirmDownload()
    {
        var step = Stage.TutorialManager.tutorialid;
        var hasAgreed = false;
        while (true)
        {
            try
            {
                await ABLoader.InitializeAsync();
                hasAgreed = !Stage.AssetBundleManager.IsNewDownloadData(TutorialBundlePattern);
                // The download fetches what the latest check found.
                ABLoader.IsNewDownloadData(step < TutorialStep.DOWNLOAD_STEP ? TutorialBundlePattern : "");
                return false;
            }
            catch (NewDataException)
            {
                return step == TutorialStep.DOWNLOAD_STEP ? hasAgreed : await DialogManager.SetCommonAsync("NEW_ASSETBUNDLE_WITH_CANCEL") == DialogChoice.Right;
            }
            catch (WebRequestErrorException error)
            {
                Stage.Log.Write("bundles", error.Message);
            }
            await DialogManager.SetCommonAsync("AB_DOWNLOAD_ERROR", buttonL: DialogManager.SetSceneTitle);
        }
    }

    /// <returns>Null if everything has arrived, else the notice that says why not.</returns>
    async Task<string?> Download()
    {
        try
        {
            await ABLoader.DownLoadAssetBundlesAsync(gauge.Report, new DownloadProgress((done, total) =>
            {
                progressText.Value = $"{done}/{total}";
                gauge.Count(done, total);
            }));
            return null;
        }
        catch (WebRequestErrorException error)
        {
            Stage.Log.Write("bundles", error.Message);
            gauge.Stop();
            return error.Answer?.StatusCode == HttpStatusCode.InsufficientStorage ? "DISK_FULL" : "AB_DOWNLOAD_ERROR";
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            Stage.Log.Write("bundles", failure.Message);
            await DialogManager.SetCommonAsync("NOT_ENOUGH_STORAGE");
            SceneManager.SetScene(SceneName.SceneTitle);
            throw new SceneTitleException();
        }
    }

    async Task Continue()
    {
        await SoundManager.LoadSeReady(Data.Sound.GetMenuSeSheetName());
        Stage.SetFrameRateState(FrameRateState.Normal);
        tipsScroller.Release();
        await Stage.TutorialManager.Continue();
    }
}
