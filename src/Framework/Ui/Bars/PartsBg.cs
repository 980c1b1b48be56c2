namespace Morvesk;

/// <summary>The background of most screens: a picture for each area of the home screen, or a plain one.</summary>
public sealed partial class PartsBg : SceneBase
{
    const float FadeTime = 0.2f;

    static readonly HashSet<string> PlainScreens =
    [
        SceneName.SceneSelectDeckMake, SceneName.SceneOtherProfile, SceneName.SceneDeckChange, SceneName.SceneHomePresent,
        SceneName.SceneHomeMission, SceneName.SceneCardList, SceneName.SceneSelectLeader, SceneName.SceneLeaderRecord,
        SceneName.SceneOtherRanking, SceneName.SceneOtherFriend, SceneName.SceneItemHistory, SceneName.SceneCardsSelectDestroy,
        SceneName.SceneMixBase, SceneName.SceneMix, SceneName.SceneHomeOther,
    ];

    int shown = -1;
    Routine? change;
    Tween? fade;
    Routine? preloading;

    /// <summary>Shows the background that belongs to a screen.</summary>
    public void UpdateBg(string scenename)
    {
        var isPlain = PlainScreens.Contains(scenename);
        var hasArea = !isPlain && scenename != SceneName.SceneCardBook;
        plainBackdrop.Node.Active = isPlain;
        pictureParent.Active = hasArea;
        if (isPlain)
            SceneManager.DelayOpeningUntil(plainBackdrop.Load());
        if (hasArea)
            ChangeImage(GetArea(scenename));
        preloading ??= Run(Preload);
    }

    static int GetArea(string scenename) => scenename switch
    {
        SceneName.SceneHomeSoloPlay or SceneName.SceneTacticsList => 1,
        SceneName.SceneHomeMulti or SceneName.SceneHomeMultiRoom => 2,
        SceneName.SceneHomeCard => 3,
        SceneName.SceneHomeShop or SceneName.SceneHomeShopItem or SceneName.SceneShopGacha or SceneName.SceneShopGachaList
            or SceneName.SceneShopHoumotsu or SceneName.SceneShopHoumotsuList => 4,
        _ => 0,
    };

    /// <summary>Loads all other backgrounds while the player looks at the first screen, which opens with its own.</summary>
    async Task Preload()
    {
        await Until(() => SceneManager.GetCurrentScene() is { IsCompleteInitialize: true });
        foreach (var backdrop in (Backdrop[])[plainBackdrop, .. pictures])
            await backdrop.Load();
    }

    /// <summary>Shows another picture, while the old one fades out above it.</summary>
    void ChangeImage(int next)
    {
        var loading = pictures[next].Load();
        SceneManager.DelayOpeningUntil(loading);
        if (next == shown)
            return;
        change?.Stop();
        fade?.Kill();
        var last = shown;
        shown = next;
        for (var i = 0; i < pictures.Length; i++)
        {
            pictures[i].Node.Active = i == next || i == last;
            pictures[i].Group.Opacity = 1;
        }
        if (last < 0)
            return;
        pictures[last].Node.MoveToFront();
        change = Run(async () =>
        {
            await Until(() => loading.IsDone);
            await (fade = pictures[last].Group.Fade(0, FadeTime));
            pictures[last].Node.Hide();
        });
    }
}
