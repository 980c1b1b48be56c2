using staticdata;

namespace Morvesk;

/// <summary>A text of the help, perhaps with a picture.</summary>
sealed class HelpItemPage : HelpItem
{
    const float FadeTime = 0.2f;

    readonly Help page;
    readonly Image imagehelp;
    readonly Group imagehelpalpha;

    public HelpItemPage(Node list, string name, Help page) : base(list, name, page.name, "row", Ground.Kind.Parchment, height: 64, letters: 24)
    {
        this.page = page;
        Content.Sentence(page.helptext, Width - 48, 23).Aligned(TextAlign.Left);
        imagehelp = Content.Picture(0, 0);
        imagehelpalpha = new(imagehelp.Node) { Opacity = 0 };
        _ = new FitContent(imagehelp.Node);
        imagehelp.Node.Hide();
    }

    protected override void OnTurned()
    {
        if (IsOpen && page.gra_id.Length > 0 && imagehelp.Sprite is null)
            Run(ShowPicture);
    }

    async Task ShowPicture()
    {
        if (!await imagehelp.Load(page.AssetBundle(), page.Asset()))
            return;
        imagehelp.Node.Show();
        await imagehelpalpha.Fade(1, FadeTime);
    }
}
