using Lib;

namespace Morvesk;

partial class SceneWebView
{
    const float PageWidth = 490;

    /// <summary>The window's height besides the page, and the space for the arrows below it.</summary>
    const float FrameHeight = 130, FooterHeight = 98;

    readonly Window window;
    readonly Text titleText;
    readonly Node page;
    readonly Node content;
    readonly Text note;
    readonly Node arrows;
    readonly PushButton previousButton;
    readonly List<(WebPage.Field Field, TextField Input)> inputs = [];

    public SceneWebView(Node node) : base(node)
    {
        window = Window("", 1000);
        window.CloseButton(Cancel);
        titleText = window.Title;
        arrows = window.Content.Inset(0, 0, 0, 0, "Arrows");
        previousButton = arrows.RoundButton("Button_Prev", "back", GoBack).At(Anchor.BottomLeft);
        arrows.RoundButton("Button_Next", "next", GoForward).At(Anchor.BottomRight);
        arrows.Hide();
        page = window.Content.Inset(0, 0, 0, 0, "Page");
        content = page.ScrollList(gap: 18);
        note = content.Paragraph("This page is on its way…", PageWidth);
    }

    /// <summary>Makes the window smaller for a short page.</summary>
    protected override void OnLateUpdate()
    {
        var footerHeight = arrows.Active ? FooterHeight : 0;
        (page.SizeDelta, page.Position) = (new(0, -footerHeight), new(0, footerHeight / 2));
        window.Height = Math.Clamp(content.Size.Y + FrameHeight + footerHeight, 460, 1000);
    }

    /// <summary>Rebuilds a visited page. Text that was typed into its forms is lost.</summary>
    void Show(int index)
    {
        current = index;
        previousButton.Interactable = CanGoBack;
        arrows.Active = visited.Count > 1;
        content.Clear();
        inputs.Clear();
        foreach (var part in visited[index].Parts)
            Show(part);
        content.GetInParents<ScrollView>()!.FractionFromBottom = 1;
    }

    void Show(WebPage.Part part)
    {
        switch (part)
        {
            case WebPage.Line line:
                var text = content.Paragraph(line.Markup, PageWidth, line.Level switch { 1 => 31, 2 => 27, _ => 23 });
                text.Align = TextAlign.Left;
                text.Face = line.Level > 0 ? FontFace.Serif : FontFace.Plain;
                if (line.Link.Length > 0)
                {
                    text.TakesInput = true;
                    text.Node.Name = "Button_Link";
                    text.Node.OnTap(() => Follow(line.Link));
                }
                break;
            case WebPage.Picture picture:
                _ = Run(() => Load(content.Picture(PageWidth, 0), picture.Source));
                break;
            case WebPage.Field field:
                var input = content.Input(limit: field.Limit, width: PageWidth);
                input.Value.Value = field.Value;
                inputs.Add((field, input));
                break;
            case WebPage.Submit submit:
                content.GoldButton("Button_Submit", submit.Label, "", () => Send(submit.Form));
                break;
        }
    }

    async Task Load(Image image, string source)
    {
        if (!Uri.TryCreate(visited[current].Address, source, out var address))
            return;
        try
        {
            if (await Stage.WebRequest.GetTexture(address.AbsoluteUri) is not { } picture)
                return;
            image.RegisterForDispose(picture);
            image.Sprite = new(picture);
            var width = Math.Min(PageWidth, picture.Width);
            image.Node.Size = new(width, width * picture.Height / picture.Width);
        }
        catch (WebRequestErrorException error)
        {
            Stage.Log.Write("page", error.Message);
        }
    }
}
