namespace Morvesk.Tests;

/// <summary>The presents that wait for the player. Its argument is the tab of the home screen to which it leads back.</summary>
sealed partial class ScenePresents : SceneBase
{
    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(GetHomeText("TITLE_PRESENT"));
        Fill();
    }

    void Leave()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.SetScene(SceneName.SceneHome, Argument);
    }

    async Task DiscardAll()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync("DECK_CHECK_DELETE") != DialogChoice.Right)
            return;
        DATA.user_present = [];
        Fill();
    }

    void Receive(user_present present)
    {
        SoundManager.PlaySE(SE.Coin);
        DATA.user_present = [.. DATA.user_present!.Where(other => other != present)];
        Fill();
    }

    void Fill()
    {
        var presents = DATA.user_present ?? [];
        rows.Clear();
        foreach (var present in presents)
            AddRow(present);
        emptyMessage.Node.Active = presents.Length == 0;
        discardButton.Interactable = presents.Length > 0;
    }
}
