using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The presents that the player can take, and those already taken.</summary>
public sealed partial class SceneHomePresent : SceneBase
{
    public const int LongestList = 200;

    /// <summary>How many presents can be taken at once.</summary>
    const int MostClaims = 100;

    MENUPARAM menuParam = null!;

    user_present[] Waiting => DATA.user_present ?? [];

    protected override async Task BeforeInitializeScreen()
    {
        menuParam = Argument as MENUPARAM ?? new(PARTSMENUTYPE.OTHER);
        await LoadPartsAsync();
        SceneManager.SetMenu(menuParam.menu);
        await OrTitle(RPCs.PresentListAsync());
        CountRows();
        await All(presentScroll.Init(), historyScroll.Init());
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        ChangeView(present);
    }

    public override void UpdateScene() => Run(claims.Collect);

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.SetScene(SceneName.SceneHome, menuParam);
        return Task.CompletedTask;
    }

    void Turn(Node view)
    {
        SoundManager.PlaySE(SE.Choose);
        ChangeView(view);
    }

    void ChangeView(Node view)
    {
        tabSelect.SelectView(view);
        claims.Node.Active = view == present;
        PartsTitle?.SetTitle(Home(view == present ? "TITLE_PRESENT" : "TITLE_PRESENT_HISTORY"));
    }

    async Task Receipt(params int[] ids)
    {
        SoundManager.PlaySE(SE.TurnPage);
        // Players who give up waiting can't know what they got, so they return to the title.
        await OrTitle(RPCs.PresentReceiptAsync(ids));
        await Stage.ItemReceiptResultList.SetResultPresent();
        if (Stage.ItemReceiptResultList.result.Count > 0)
            SceneManager.AddScene(SceneName.SceneHomePresentConfirm);
        CountRows();
        await All(presentScroll.ScrollViewReflesh(), historyScroll.ScrollViewReflesh());
    }

    /// <summary>The last ones in the list, since those have waited longest.</summary>
    int[] GetIds() =>
        [.. Waiting.Reverse().Where(static row => row.item_type != PresentItem.PRESENT_NOTE_MESSAGE).Take(MostClaims).Select(static row => row.present_id)];

    void CountRows()
    {
        presentScroll.totalItem = Waiting.Length;
        historyScroll.totalItem = DATA.user_present_history?.Length ?? 0;
        nothingWaits.Active = presentScroll.totalItem == 0;
        nothingTaken.Active = historyScroll.totalItem == 0;
        claims.Show(Math.Max(DATA.user_present_count, GetIds().Length)); // there may be more presents than the list shows
    }
}
