using System.Numerics;

namespace Morvesk;

partial class SceneDeckChange
{
    /// <summary>The border between deck and collection, relative to the middle of the canvas.</summary>
    const float THRESHOLD_LINE = -126;

    const float GridCardWidth = 93, TitleBarHeight = 80, HeaderHeight = 226;

    readonly PartsDeckChangeBg deckBanner;
    readonly Text deckCountText;
    readonly CostGraph costGraph;
    readonly DeckCardStatus selectedCardStatus;
    readonly Node leaderParent;
    readonly Node subLeaderParent;
    readonly Node subLeaderDropArea;
    readonly Node empty;
    readonly Node collectionHighlight;
    readonly Node deckHighlight;
    readonly Node subLeaderHighlight;
    readonly Node selected;
    readonly Group refusalGroup;
    readonly Text refusalText;
    readonly Text guideText;
    readonly Toggle subLeaderToggle;

    public SceneDeckChange(Node node) : base(node, CardInfoType.DECK)
    {
        var layer = Layer();
        // In a taller window, the border keeps its distance from the middle.
        var lowerArea = new Node("Collection", layer) { Anchor = new(Vector2.Zero, new(1, 0.5f)), Pivot = new(0.5f, 0), SizeDelta = new(0, THRESHOLD_LINE) };
        var upperArea = new Node("DeckArea", layer) { Anchor = new(new(0, 0.5f), Vector2.One), Pivot = new(0.5f, 1), SizeDelta = new(0, -THRESHOLD_LINE) };
        upperArea.Top(TitleBarHeight, gap: 6);

        var footer = lowerArea.Bottom(94, gap: 0);
        guideText = lowerArea.Bottom(24, gap: 0).Label("", 18);
        guideText.Tint = Colours.Heading;
        var collection = lowerArea.RemainingSpace();
        CreateGrid(collection, columns: 6, GridCardWidth);
        collectionHighlight = AddHighlight(collection);
        FillFooter(footer, pagerWidth: 220, cornerWidth: 276).GoldButton("Button_Save", "Save", "check", CheckSave, width: 266);

        var stripArea = upperArea.Bottom(198, gap: 0);
        new Image(stripArea) { TakesInput = false }.Show("", "panel-inset");
        empty = stripArea.Label("Drag the first card here", 24).Node;
        CreateStrip(stripArea.Inset(16, 0, 16, 0, "Strip"));
        deckHighlight = AddHighlight(stripArea);

        var header = upperArea.Top(HeaderHeight, gap: 4).Box(616, HeaderHeight, "Head");
        deckBanner = new(header);
        deckCountText = deckBanner.Board.Label("", 34).At(Anchor.TopRight, 0, 6);
        var graph = deckBanner.Board.Box(356, 112, "Button_Graph").At(Anchor.Bottom, 0, -6);
        _ = new HitArea(graph);
        costGraph = new(graph, 356, 112);
        graph.OnTap(SwitchGraph);

        var middle = upperArea.RemainingSpace().Box(616, 176, "Leaders").At(Anchor.Bottom, 0, 4);
        leaderParent = AddSlot(middle, "Leader", 6);
        subLeaderParent = AddSlot(middle, "Sub-leader", 132);
        subLeaderDropArea = subLeaderParent.Box(CardWidth + 14, CardWidth * 4 / 3 + 14, "SUBLEADERBOXCOLLIDER");
        _ = new HitArea(subLeaderDropArea);
        subLeaderHighlight = AddHighlight(subLeaderDropArea);
        var tools = middle.Box(340, 176, "Tools").At(Anchor.Right, 0);
        var row = tools.Top(76).Row(10);
        row.FlatButton("Button_Auto", "Build it for me", "", ConfirmAutoDeck, width: 212);
        row.FlatButton("Button_Detail", "Cards", "", OpenDeckCardList, width: 118);
        subLeaderToggle = tools.Top(56).RadioButton("Button_SubLeader", "Only sub-leaders", ToggleSubLeaders, 280);

        selectedCardStatus = new(upperArea.Inset(12, TitleBarHeight + 4, 12, 0).Box(616, HeaderHeight + 10, "Status").At(Anchor.Top), CloseStatus);

        selected = node.Picture("cursor", CardWidth + 26, CardWidth * 4 / 3 + 26).Node;
        selected.Hide();
        var hint = middle.Box(560, 58, "Info").At(Anchor.Top, 0, 128);
        refusalGroup = new(hint) { Opacity = 0, CatchesPointer = false };
        refusalText = hint.Panel("panel-red", Ground.Kind.Lacquer).Paragraph("", 520, 22).Aligned(TextAlign.Center);
        HighlightTarget(DeckDrop.FliesBack);

        static Node AddHighlight(Node parent)
        {
            var highlight = parent.Inset(-12, -12, -12, -12, "Light");
            new Image(highlight) { TakesInput = false }.Show("", "glow-frame");
            return highlight;
        }

        static Node AddSlot(Node row, string name, float x)
        {
            var slot = row.Box(CardWidth, 176, name).At(Anchor.Left, x);
            slot.Picture("card-slot", CardWidth, CardWidth * 4 / 3).At(Anchor.Top);
            slot.Label(name, 18).At(Anchor.Bottom);
            return slot.Box(CardWidth, CardWidth * 4 / 3, "Card").At(Anchor.Top);
        }
    }
}
