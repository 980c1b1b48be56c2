using System.Numerics;

namespace Morvesk;

partial class SceneCardDetail
{
    const float Width = 616, CardWidth = 300, CardHeight = CardWidth * 4 / 3, TitleHeight = 80, TopMargin = 18, TabHeight = 62;

    /// <summary>The normal position of the large card, from the middle of the upper edge.</summary>
    static readonly Vector2 RestPosition = new((CardWidth - Width) / 2, -TitleHeight - TopMargin - CardHeight / 2);

    readonly Backdrop backdrop;
    readonly Group surroundings;
    readonly Text nameText;
    readonly Text playerMeritText;
    readonly Text readingText;
    readonly Text clanText;
    readonly Image clanImage;
    readonly Text soldierTypeText;
    readonly Image soldierTypeImage;
    readonly Text soldierSpecialText;
    readonly Text voiceActorText;
    readonly Text countText;
    readonly Node voicePanel;
    readonly Node tabStrip;
    readonly Node abilityPanel;
    readonly Node formationPanel;
    readonly Node movePanel;
    readonly Node talePanel;
    readonly CardMovePosition movePosition;
    readonly PushButton bookmark;
    readonly PushButton sellButton;
    readonly PushButton nextButton;
    readonly PushButton previousButton;
    readonly Node howToGetPanel;
    readonly Text howToGetText;
    readonly Image zoomBackground;
    readonly CardInformation cardInfo;
    readonly AnimatedCard animatedCard;

    Node CardPosition => cardInfo.Node.Parent!;

    public SceneCardDetail(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        _ = new HitArea(layer);
        // A swipe over the large card must not count as a tap.
        _ = new CustomButtonEvent(layer) { use_OnBeginDrag = true };
        backdrop = new(layer, "", "ground-plain");

        var around = layer.Inset(0, 0, 0, 0, "Around");
        surroundings = new(around);
        var bar = around.Top(TitleHeight, gap: 0).Panel("title-bar", Ground.Kind.Lacquer);
        bar.RoundButton("Button_Back", "back", OnBack, size: 72).At(Anchor.Left, 10, 4);
        nameText = bar.Title().FitWidth(380);
        playerMeritText = bar.Counter("ingot", 138).At(Anchor.Right, -14, 6);

        var page = around.RemainingSpace();
        (page.Anchor, page.SizeDelta) = (new(new(0.5f, 0), new(0.5f, 1)), page.SizeDelta with { X = Width });
        var header = page.Top(CardHeight + TopMargin, gap: 8);
        var sheet = header.Box(Width - CardWidth - 14, CardHeight - 12, "About").At(Anchor.TopRight, 0, -TopMargin - 4).Sheet();
        var lines = sheet.Column(gap: 8).At(Anchor.TopLeft, 0, -4);
        lines.Get<Column>()!.Align = new(0, 1);
        readingText = lines.Note("", 268).Aligned(TextAlign.Left);
        (clanText, var flag) = AddLine(lines);
        flag.Show("", "icon-formation-dark@34");
        (soldierTypeText, soldierTypeImage) = AddLine(lines);
        soldierSpecialText = lines.Paragraph("", 268, 20).Aligned(TextAlign.Left);
        soldierSpecialText.LineHeight = 1.25f;
        voicePanel = sheet.Box(286, 64, "Voice").At(Anchor.BottomLeft);
        voicePanel.RoundButton("Button_Voice", "sound", PlayGreeting, size: 64).At(Anchor.Left);
        voiceActorText = voicePanel.Label("", 20).FitWidth(140).At(Anchor.Left, 72, 2);
        countText = sheet.Label("", 30).At(Anchor.BottomRight, -6, 14);

        var footer = page.Bottom(100, gap: 0).Row(10);
        previousButton = footer.RoundButton("Button_Prev", "back", SetPrev, size: 72);
        bookmark = footer.DarkButton("Button_Bookmark", "Protect", "bound", ToggleProtection, width: 208);
        sellButton = footer.RedButton("Button_Destroy", "Sell", "ingot", ConfirmSale, width: 208);
        howToGetPanel = footer.Box(330, 76, "HowToGet");
        howToGetText = howToGetPanel.Panel("panel-lacquer", Ground.Kind.Lacquer).Label("", 22).FitWidth(290).At(0, 3);
        nextButton = footer.RoundButton("Button_Next", "next", SetNext, size: 72);

        tabStrip = page.Top(TabHeight, gap: -6).Row(4);
        var paper = page.RemainingSpace().Parchment();
        clanImage = paper.Picture(250, 250).At(Anchor.BottomRight, 14, -10).SetAlpha(0.4f);
        (abilityPanel, formationPanel, movePanel, talePanel) = (AddPanel("Skills"), AddPanel("Formation"), AddPanel("Moves"), AddPanel("Tale"));
        _ = new HitArea(formationPanel);
        formationPanel.OnTap(() =>
        {
            if (menuSendData.formation.Length > 0)
                ExplainSkills();
        });
        movePosition = new CardMovePosition(movePanel).At(-120, 0);
        movePosition.Node.Scale = new(2.2f);
        var legend = movePanel.Column(gap: 16).At(Anchor.Right, -8);
        legend.Get<Column>()!.Align = new(0, 0.5f);
        foreach (var (sign, text) in ((string, string)[])[("move", "can go there"), ("strike", "can strike there"), ("shot", "can shoot there")])
        {
            var line = legend.Row(10);
            line.Picture($"reach-{sign}", 40, 40);
            line.Label(text, 21);
        }

        var mask = new Node("CardMask", layer).Fill();
        zoomBackground = new Image(mask).Show("", "mask-black");
        zoomBackground.SetAlpha(0);
        mask.OnTap(ViewCard);
        mask.Hide();

        var card = layer.Box(CardWidth, CardHeight, "Button_Card");
        (card.Anchor, card.Position) = (Anchor.Top, RestPosition);
        card.OnTap(ViewCard);
        cardInfo = new(card, CardWidth);
        animatedCard = new(cardInfo.GetMainPanel(), CardWidth);
        animatedCard.Node.Index = 2; // over the picture, and under the numbers

        Node AddPanel(string name) => paper.Inset(0, 0, 0, 0, name);

        static (Text, Image) AddLine(Node column)
        {
            var row = column.Row(8);
            var sign = row.Picture(34, 34);
            return (row.Label("", 24).FitWidth(224), sign);
        }
    }

    (Toggle, Node)[] CreateTabs((string Name, string Label, Node Panel)[] pages)
    {
        var width = (Width - 40) / Math.Max(3, pages.Length);
        return Array.ConvertAll(pages, page => (tabStrip.Tab(page.Name, page.Label, () => SelectPanel(page.Panel), width, fontSize: 22), page.Panel));
    }
}
