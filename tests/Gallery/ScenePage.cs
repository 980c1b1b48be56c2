namespace Morvesk.Gallery;

/// <summary>A page between the title bar and the lower edge, as large as a screen's.</summary>
public sealed class ScenePage : SceneBase
{
    public ScenePage(Node node, Action<Node> build) : base(node) => build(Page(hasMenu: false));

    protected override async Task BeforeInitializeScreen()
    {
        await SoundManager.Init();
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneName.SceneHomeOther);
        PartsTitle?.SetTitle(SceneID);
    }

    public override Task OnBack()
    {
        SceneManager.SetScene(nameof(SceneGallery));
        return Task.CompletedTask;
    }
}
