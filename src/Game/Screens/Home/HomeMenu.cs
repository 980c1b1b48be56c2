using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>
/// A tab of the home screen with a menu: large picture buttons that open other screens. Tabs add them with <see cref="AddTile"/>.
/// </summary>
public abstract partial class HomeMenu : SceneBase
{
    /// <summary>The music of this tab.</summary>
    public virtual int Music => GetBGM();

    protected override Task BeforeInitializeScreen()
    {
        foreach (var player in icons)
            player.Initialize();
        return Task.CompletedTask;
    }

    protected override void InitializeScreen()
    {
        foreach (var player in icons)
            player.LoopPlay();
    }

    public override void UpdateSceneHome()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.TO_HOME, SceneID);
        if (IsCompleteInitialize)
            SoundManager.PlayBGM(Music);
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetMenu(PARTSMENUTYPE.HOME);
        SceneManager.SetHomeScene(SceneName.SceneHomeMyPage, needUpdateSceneHome: true);
        return Task.CompletedTask;
    }

    protected void GoTo(string screen, object? argument = null)
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.SetScene(screen, argument);
    }
}
