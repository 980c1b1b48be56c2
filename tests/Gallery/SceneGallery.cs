namespace Morvesk.Gallery;

/// <summary>The list of all pages.</summary>
public sealed class SceneGallery : SceneBase
{
    public SceneGallery(Node node) : base(node)
    {
        var list = Page(hasMenu: false).Parchment().ScrollList().Grid(174, 44, columns: 3, gap: 2);
        foreach (var name in PageList.All.Keys)
            list.FlatButton(name, name, "", () => SceneManager.SetScene(name), width: 174, height: 44);
    }

    /// <param name="page">Name of the first page, or empty for the list.</param>
    public static void Open(Stage stage, string page = "")
    {
        stage.Scenes.Define(nameof(SceneGallery), static node => new SceneGallery(node));
        foreach (var (name, build) in PageList.All)
            stage.Scenes.Define(name, node => new ScenePage(node, build));
        stage.Instance<SceneManager>().SetScene(PageList.All.ContainsKey(page) ? page : nameof(SceneGallery));
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneName.SceneHomeOther);
        PartsTitle?.SetTitle("Gallery");
    }
}
