using staticdata;

namespace Morvesk;

/// <summary>A help text, with or without a picture.</summary>
sealed class HelpItemPage : HelpItem
{
    const float FadeTime = 0.2f;

    readonly Help page;
    readonly Image helpImage;
    readonly Group helpImageGroup;

    public HelpItemPage(Node list, string name, Help page) : base(list, name, page.name, "row", Ground.Kind.Parchment, height: 64, fontSize: 24)
    {
        this.page = page;
        Content.Paragraph(page.helptext, Width - 48, 23).Aligned(TextAlign.Left);
        helpImage = Content.Picture(0, 0);
        helpImageGroup = new(helpImage.Node) { Opacity = 0 };
        _ = new FitContent(helpImage.Node);
        helpImage.Node.Hide();
    }

    protected override void OnToggled()
    {
        if (IsOpen && page.gra_id.Length > 0 && helpImage.Sprite is null)
            Run(ShowPicture);
    }

    async Task ShowPicture()
    {
        if (!await helpImage.Load(page.AssetBundle(), page.Asset()))
            return;
        helpImage.Node.Show();
        await helpImageGroup.Fade(1, FadeTime);
    }
}
