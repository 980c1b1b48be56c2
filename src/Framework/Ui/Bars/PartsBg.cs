namespace Morvesk;

/// <summary>The background of most screens: a picture for each area of the home screen, or a plain one.</summary>
public sealed partial class PartsBg : SceneBase
{
    const float FadeTime = 0.2f;

    static readonly HashSet<string> OnPlainGround =
    [
        SceneName.SceneSelectDeckMake, SceneName.SceneOtherProfile, SceneName.SceneDeckChange, SceneName.SceneHomePresent,
        SceneName.SceneHomeMission, SceneName.SceneCardList, SceneName.SceneSelectLeader, SceneName.SceneLeaderRecord,
        SceneName.SceneOtherRanking, SceneName.SceneOtherFriend, SceneName.SceneItemHistory, SceneName.SceneCardsSelectDestroy,
        SceneName.SceneMixBase, SceneName.SceneMix, SceneName.SceneHomeOther,
    ];

    int shown = -1;
    Routine? change;
    Tween? fade;
    Routine? others;

    /// <summary>Shows the background that belongs to a screen.</summary>
    public void UpdateBg(string scenename)
    {
        var isPlain = OnPlainGround.Contains(scenename);
        var hasArea = !isPlain && scenename != SceneName.SceneCardBook;
        plain.Node.Active = isPlain;
        areas.Active = hasArea;
        if (isPlain)
            SceneManager.OpenWith(plain.Load());
        if (hasArea)
            ChangeImage(AreaOf(scenename));
        others ??= Run(LoadOthers);
    }

    static int AreaOf(string scenename) => scenename switch
    {
        SceneName.SceneHomeSoloPlay or SceneName.SceneTacticsList => 1,
        SceneName.SceneHomeMulti or SceneName.SceneHomeMultiRoom => 2,
        SceneName.SceneHomeCard => 3,
        SceneName.SceneHomeShop or SceneName.SceneHomeShopItem or SceneName.SceneShopGacha or SceneName.SceneShopGachaList
            or SceneName.SceneShopHoumotsu or SceneName.SceneShopHoumotsuList => 4,
        _ => 0,
    };

    /// <summary>Loads all other backgrounds while the player looks at the first screen, which opens with its own.</summary>
    async Task LoadOthers()
    {
        await Until(() => SceneManager.GetCurrentScene() is { IsCompleteInitialize: true });
        foreach (var ground in (Backdrop[])[plain, .. pictures])
            await ground.Load();
    }

    /// <summary>Shows another picture, while the old one fades out above it.</summary>
    void ChangeImage(int next)
    {
        var coming = pictures[next].Load();
        SceneManager.OpenWith(coming);
        if (next == shown)
            return;
        change?.Stop();
        fade?.Kill();
        var last = shown;
        shown = next;
        for (var i = 0; i < pictures.Length; i++)
        {
            pictures[i].Node.Active = i == next || i == last;
            pictures[i].Look.Opacity = 1;
        }
        if (last < 0)
            return;
        pictures[last].Node.MoveToFront();
        change = Run(async () =>
        {
            await Until(() => coming.IsDone);
            await (fade = pictures[last].Look.Fade(0, FadeTime));
            pictures[last].Node.Hide();
        });
    }
}
