using System.Net;
using AssetBundles;
using Lib;

namespace Morvesk;

/// <summary>Brings master data and bundles up to date, with tips to read meanwhile, and leads on into the game.</summary>
public sealed partial class SceneDownload : SceneBase
{
    const float Swipe = 100;

    /// <summary>What the tutorial needs; the rest can wait until its end.</summary>
    const string NewDataPattern = "^card|user-bundle@v1|^movie|^particle|^cutscene|^banner-shop|@v0$";

    protected override async Task BeforeInitializeScreen()
    {
        Stage.Device.StaysAwake = true;
        Stage.BattleSettings.Initialize();
        await OrTitle(Stage.LoadMasterData());
        if (TutorialManager.CheckFinish())
            Stage.ApplicationManager.SetPushBackendSettings();
        MarkFirstCards();

        if (!await IsDownloadWanted())
        {
            await GoOn();
            return;
        }
        gauge.Set(0);
        Stage.SetFrameRateState(FrameRateState.Loading);
        await tipsScroller.Initialize();
    }

    protected override Task InitializeScreenCoroutine()
    {
        // The screen opens meanwhile: the tips want to be turned.
        Launch(async () =>
        {
            while (await Download() is { } notice)
                await DialogManager.SetCommonAsync(notice, buttonL: DialogManager.SetSceneTitle);
            gauge.Set(1);
            await NextFrame;
            await GoOn();
        });
        return Task.CompletedTask;
    }

    public override void OnEndDrag(Node element, Pointer pointer)
    {
        var way = pointer.Point.X - pointer.PressPoint.X;
        if (Math.Abs(way) > Swipe)
            Turn(isNext: way < 0);
    }

    protected override void OnDestroy() => Stage.Device.StaysAwake = false;

    void Leaf(bool isNext)
    {
        SoundManager.PlaySE(SE.Tap);
        Turn(isNext);
    }

    void Turn(bool isNext) => _ = isNext ? tipsScroller.NextPage() : tipsScroller.PrevPage();

    /// <summary>To somebody who opens the game for the first time, all cards are new.</summary>
    void MarkFirstCards()
    {
        if (LocalStore.NewCreated())
            return;
        foreach (var card in DATA.user_cards ?? [])
            LocalStore.AddNew(NEWID.CARD, card.card_id);
        LocalStore.SaveNewParams(NEWID.CARD);
        LocalStore.SetNewCreated();
    }

    /// <summary>
    /// Looks for new bundles, and asks the player if there are some. Who declines plays with those that are here. The end of the tutorial does not
    /// ask again: it brings the rest to whoever has agreed at its beginning, and leaves all others alone until the next start.
    /// </summary>
    async Task<bool> IsDownloadWanted()
    {
        var step = Stage.TutorialManager.tutorialid;
        var hasAgreed = false;
        while (true)
        {
            try
            {
                await ABLoader.InitializeAsync();
                hasAgreed = !Stage.AssetBundleManager.IsNewDownloadData(NewDataPattern);
                // The download fetches what the last look has found.
                ABLoader.IsNewDownloadData(step < TutorialStep.DOWNLOAD_STEP ? NewDataPattern : "");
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

    /// <returns>None if everything has come, else the notice that tells why not.</returns>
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

    async Task GoOn()
    {
        await SoundManager.LoadSeReady(Data.Sound.GetMenuSeSheetName());
        Stage.SetFrameRateState(FrameRateState.Normal);
        tipsScroller.Release();
        await Stage.TutorialManager.Continue();
    }
}
