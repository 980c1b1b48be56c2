namespace Morvesk;

/// <summary>Shows the game's name on a dark screen, then the title. A normal launch skips it: players want to play.</summary>
public sealed class SceneLogo : SceneBase
{
    readonly Group logo;

    public SceneLogo(Node node) : base(node)
    {
        _ = new Image(node.Inset(0, 0, 0, 0)) { Tint = Colours.Lacquer };
        var light = node.Picture("glow-lamp", 1000, 640).Node;
        light.Picture("title-name", 620, 300);
        logo = new(light) { Opacity = 0 };
    }

    protected override async Task InitializeScreenCoroutine()
    {
        await logo.Fade(1, 0.6f);
        await Seconds(1);
        await logo.Fade(0, 0.4f);
        SceneManager.SetScene(SceneName.SceneTitle);
    }
}
