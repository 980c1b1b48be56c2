namespace Morvesk.Tests;

/// <summary>The presents that wait for the player. Its argument is the tab of the home screen to which it leads back.</summary>
sealed partial class ScenePresents : SceneBase
{
    const string Receive = "Button_Receive_";

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(Home("TITLE_PRESENT"));
        Fill();
    }

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Back":
                SoundManager.PlaySE(SE.Cancel);
                SceneManager.SetScene(SceneName.SceneHome, Argument);
                break;
            case "Button_GiveUp":
                SoundManager.PlaySE(SE.Tap);
                if (await DialogManager.SetCommonAsync("DECK_CHECK_DELETE") == DialogChoice.Right)
                    Take(_ => true);
                break;
            case var name when name.StartsWith(Receive):
                SoundManager.PlaySE(SE.Coin);
                Take(present => name == Receive + present.present_id);
                break;
        }
    }

    void Take(Predicate<user_present> which)
    {
        DATA.user_present = Array.FindAll(DATA.user_present ?? [], present => !which(present));
        Fill();
    }

    void Fill()
    {
        var presents = DATA.user_present ?? [];
        rows.Clear();
        foreach (var present in presents)
            AddRow(present);
        nothing.Node.Active = presents.Length == 0;
        giveUp.Interactable = presents.Length > 0;
    }
}
