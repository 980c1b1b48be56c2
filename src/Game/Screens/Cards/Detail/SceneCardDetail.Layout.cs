using System.Numerics;

namespace Morvesk;

partial class SceneCardDetail
{
    const float Width = 616, CardWidth = 300, CardHeight = CardWidth * 4 / 3, TitleHeight = 80, Above = 18, TabHeight = 62;

    /// <summary>The normal position of the large card, from the middle of the upper edge.</summary>
    static readonly Vector2 Rest = new((CardWidth - Width) / 2, -TitleHeight - Above - CardHeight / 2);

    readonly Backdrop ground;
    readonly Group surroundings;
    readonly Text nameText;
    readonly Text meritText;
    readonly Text readingText;
    readonly Text forceText;
    readonly Image forceImage;
    readonly Text attributeText;
    readonly Image attributeImage;
    readonly Text specialText;
    readonly Text voiceText;
    readonly Text numberText;
    readonly Node voicePanel;
    readonly Node strip;
    readonly Node abilityPanel;
    readonly Node formationPanel;
    readonly Node movePanel;
    readonly Node detailPanel;
    readonly CardMovePosition movePosition;
    readonly PushButton bookmark;
    readonly PushButton destroyButton;
    readonly PushButton nextButton;
    readonly PushButton previousButton;
    readonly Node bookInformation;
    readonly Text bookText;
    readonly Image cardMaskImage;
    readonly CardInformation cardInfo;
    readonly LivingCard living;

    Node CardPosition => cardInfo.Node.Parent!;

    public SceneCardDetail(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        _ = new Zone(layer);
        // A swipe over the large card must not count as a tap.
        _ = new CustomButtonEvent(layer) { use_OnBeginDrag = true };
        ground = new(layer, "", "ground-plain");

        var around = layer.Inside(0, 0, 0, 0, "Around");
        surroundings = new(around);
        var bar = around.Top(TitleHeight, gap: 0).Covered("title-bar", Ground.Kind.Lacquer);
        bar.RoundButton("Button_Back", "back", OnBack, size: 72).At(Anchor.Left, 10, 4);
        nameText = bar.Title().Within(380);
        meritText = bar.Counter("ingot", 138).At(Anchor.Right, -14, 6);

        var page = around.Rest();
        (page.Anchor, page.SizeDelta) = (new(new(0.5f, 0), new(0.5f, 1)), page.SizeDelta with { X = Width });
        var head = page.Top(CardHeight + Above, gap: 8);
        var sheet = head.Place(Width - CardWidth - 14, CardHeight - 12, "About").At(Anchor.TopRight, 0, -Above - 4).Sheet();
        var lines = sheet.Column(gap: 8).At(Anchor.TopLeft, 0, -4);
        lines.Get<Column>()!.Align = new(0, 1);
        readingText = lines.Note("", 268).Aligned(TextAlign.Left);
        (forceText, var flag) = Line(lines);
        flag.Show("", "icon-formation-dark@34");
        (attributeText, attributeImage) = Line(lines);
        specialText = lines.Sentence("", 268, 20).Aligned(TextAlign.Left);
        specialText.LineSpacing = 1.25f;
        voicePanel = sheet.Place(286, 64, "Voice").At(Anchor.BottomLeft);
        voicePanel.RoundButton("Button_Voice", "sound", Greet, size: 64).At(Anchor.Left);
        voiceText = voicePanel.Label("", 20).Within(140).At(Anchor.Left, 72, 2);
        numberText = sheet.Label("", 30).At(Anchor.BottomRight, -6, 14);

        var foot = page.Bottom(100, gap: 0).Row(10);
        previousButton = foot.RoundButton("Button_Prev", "back", SetPrev, size: 72);
        bookmark = foot.DarkButton("Button_Bookmark", "Protect", "bound", Protect, width: 208);
        destroyButton = foot.RedButton("Button_Destroy", "Sell", "ingot", AskToSell, width: 208);
        bookInformation = foot.Place(330, 76, "HowToGet");
        bookText = bookInformation.Covered("panel-lacquer", Ground.Kind.Lacquer).Label("", 22).Within(290).At(0, 3);
        nextButton = foot.RoundButton("Button_Next", "next", SetNext, size: 72);

        strip = page.Top(TabHeight, gap: -6).Row(4);
        var paper = page.Rest().Parchment();
        forceImage = paper.Picture(250, 250).At(Anchor.BottomRight, 14, -10).SetAlpha(0.4f);
        (abilityPanel, formationPanel, movePanel, detailPanel) = (Panel("Skills"), Panel("Formation"), Panel("Moves"), Panel("Tale"));
        _ = new Zone(formationPanel);
        formationPanel.OnTap(() =>
        {
            if (menuSendData.formation.Length > 0)
                ExplainSkills();
        });
        movePosition = new CardMovePosition(movePanel).At(-120, 0);
        movePosition.Node.Scale = new(2.2f);
        var legend = movePanel.Column(gap: 16).At(Anchor.Right, -8);
        legend.Get<Column>()!.Align = new(0, 0.5f);
        foreach (var (sign, words) in ((string, string)[])[("move", "can go there"), ("strike", "can strike there"), ("shot", "can shoot there")])
        {
            var line = legend.Row(10);
            line.Picture($"reach-{sign}", 40, 40);
            line.Label(words, 21);
        }

        var mask = new Node("CardMask", layer).Fill();
        cardMaskImage = new Image(mask).Show("", "mask-black");
        cardMaskImage.SetAlpha(0);
        mask.OnTap(ViewCard);
        mask.Hide();

        var card = layer.Place(CardWidth, CardHeight, "Button_Card");
        (card.Anchor, card.Position) = (Anchor.Top, Rest);
        card.OnTap(ViewCard);
        cardInfo = new(card, CardWidth);
        living = new(cardInfo.GetMainPanel(), CardWidth);
        living.Node.Index = 2; // over the picture, and under the numbers

        Node Panel(string name) => paper.Inside(0, 0, 0, 0, name);

        static (Text, Image) Line(Node column)
        {
            var row = column.Row(8);
            var sign = row.Picture(34, 34);
            return (row.Label("", 24).Within(224), sign);
        }
    }

    (Toggle, Node)[] MakeTabs((string Name, string Label, Node Panel)[] pages)
    {
        var width = (Width - 40) / Math.Max(3, pages.Length);
        return Array.ConvertAll(pages, page => (strip.Tab(page.Name, page.Label, () => Turn(page.Panel), width, letters: 22), page.Panel));
    }
}
