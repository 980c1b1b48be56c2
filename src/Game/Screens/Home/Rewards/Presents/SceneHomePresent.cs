using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The presents that the player can take, and those already taken.</summary>
public sealed partial class SceneHomePresent : SceneBase
{
    public const int MaxEntries = 200;

    /// <summary>How many presents can be taken at once.</summary>
    const int MaxClaims = 100;

    MENUPARAM menuParam = null!;

    user_present[] PendingPresents => DATA.user_present ?? [];

    protected override async Task BeforeInitializeScreen()
    {
        menuParam = Argument as MENUPARAM ?? new(PARTSMENUTYPE.OTHER);
        await LoadPartsAsync();
        SceneManager.SetMenu(menuParam.menu);
        await OpenTitleOnFailure(RPCs.PresentListAsync());
        UpdateCounts();
        await All(presentScroll.Init(), historyScroll.Init());
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        ChangeView(presentView);
    }

    public override void UpdateScene() => Run(claimBar.PlayCoinAnimation);

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.SetScene(SceneName.SceneHome, menuParam);
        return Task.CompletedTask;
    }

    void SelectTab(Node view)
    {
        SoundManager.PlaySE(SE.Choose);
        ChangeView(view);
    }

    void ChangeView(Node view)
    {
        tabSelect.SelectView(view);
        claimBar.Node.Active = view == presentView;
        PartsTitle?.SetTitle(GetHomeText(view == presentView ? "TITLE_PRESENT" : "TITLE_PRESENT_HISTORY"));
    }

    async Task Claim(params int[] ids)
    {
        SoundManager.PlaySE(SE.TurnPage);
        // Players who give up waiting can't know what they got, so they return to the title.
        await OpenTitleOnFailure(RPCs.PresentReceiptAsync(ids));
        await Stage.ItemReceiptResultList.SetPresentResult();
        if (Stage.ItemReceiptResultList.result.Count > 0)
            SceneManager.AddScene(SceneName.SceneHomePresentConfirm);
        UpdateCounts();
        await All(presentScroll.ScrollViewReflesh(), historyScroll.ScrollViewReflesh());
    }

    /// <summary>The last ones in the list, since those have waited longest.</summary>
    int[] GetIds() =>
        [.. PendingPresents.Reverse().Where(static row => row.item_type != PresentItem.PRESENT_NOTE_MESSAGE)
            .Take(MaxClaims).Select(static row => row.present_id)];

    void UpdateCounts()
    {
        presentScroll.totalItem = PendingPresents.Length;
        historyScroll.totalItem = DATA.user_present_history?.Length ?? 0;
        noPresentsMessage.Active = presentScroll.totalItem == 0;
        noHistoryMessage.Active = historyScroll.totalItem == 0;
        claimBar.Show(Math.Max(DATA.user_present_count, GetIds().Length)); // there may be more presents than the list shows
    }
}
