using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>
/// A tab of the home screen that is a menu: large buttons, each with a picture, that lead on. It adds its buttons with
/// <see cref="Tile"/> and says in <see cref="Choose"/> what they do.
/// </summary>
public abstract partial class HomeMenu : SceneBase
{
    /// <summary>What plays while the tab is shown.</summary>
    public virtual int Music => GetBGM();

    /// <summary>One of the buttons was tapped.</summary>
    protected abstract void Choose(string button);

    protected override Task BeforeInitializeScreen()
    {
        foreach (var player in players)
            player.Initialize();
        return Task.CompletedTask;
    }

    protected override void InitializeScreen()
    {
        foreach (var player in players)
            player.LoopPlay();
    }

    public override void UpdateSceneHome()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.TO_HOME, SceneID);
        if (IsCompleteInitialize)
            SoundManager.PlayBGM(Music);
    }

    public override Task OnPointerClick(Node element)
    {
        if (element.Name == "Button_Back")
            GoBack();
        else
            Choose(element.Name);
        return Task.CompletedTask;
    }

    protected virtual void GoBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetMenu(PARTSMENUTYPE.HOME);
        SceneManager.SetHomeScene(SceneName.SceneHomeMyPage, needUpdateSceneHome: true);
    }
}
