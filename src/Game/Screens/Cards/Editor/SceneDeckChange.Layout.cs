using System.Numerics;

namespace Morvesk;

partial class SceneDeckChange
{
    /// <summary>The border between deck and collection, relative to the middle of the canvas.</summary>
    const float THRESHOLD_LINE = -126;

    const float GridCard = 93, TitleBarHeight = 80, HeadHeight = 226;

    readonly PartsDeckChangeBg deckBackground;
    readonly Text deckCountText;
    readonly CostGraph costGraph;
    readonly DeckCardStatus cardStatus;
    readonly Node leaderParent;
    readonly Node subLeaderParent;
    readonly Node subLeaderBox;
    readonly Node empty;
    readonly Node collectionLight;
    readonly Node deckLight;
    readonly Node subLeaderLight;
    readonly Node selected;
    readonly Group info;
    readonly Text infoText;
    readonly Text hintText;
    readonly Toggle subLeaderToggle;

    public SceneDeckChange(Node node) : base(node)
    {
        var layer = Layer();
        // In a taller window, the border keeps its distance from the middle.
        var below = new Node("Collection", layer) { Anchor = new(Vector2.Zero, new(1, 0.5f)), Pivot = new(0.5f, 0), SizeDelta = new(0, THRESHOLD_LINE) };
        var above = new Node("DeckArea", layer) { Anchor = new(new(0, 0.5f), Vector2.One), Pivot = new(0.5f, 1), SizeDelta = new(0, -THRESHOLD_LINE) };
        above.Top(TitleBarHeight, gap: 6);

        var foot = below.Bottom(94, gap: 0);
        hintText = below.Bottom(24, gap: 0).Label("", 18);
        hintText.Tint = Colours.Heading;
        var collection = below.Rest();
        MakeGrid(collection, columns: 6, GridCard);
        collectionLight = Light(collection);
        MakeFoot(foot, turn: 220, corner: 276).GoldButton("Button_Save", "Save", "check", CheckSave, width: 266);

        var lane = above.Bottom(198, gap: 0);
        new Image(lane) { TakesInput = false }.Show("", "panel-inset");
        empty = lane.Label("Drag the first card here", 24).Node;
        MakeStrip(lane.Inside(16, 0, 16, 0, "Strip"));
        deckLight = Light(lane);

        var head = above.Top(HeadHeight, gap: 4).Place(616, HeadHeight, "Head");
        deckBackground = new(head);
        deckCountText = deckBackground.Board.Label("", 34).At(Anchor.TopRight, 0, 6);
        var graph = deckBackground.Board.Place(356, 112, "Button_Graph").At(Anchor.Bottom, 0, -6);
        _ = new Zone(graph);
        costGraph = new(graph, 356, 112);
        graph.OnTap(TurnGraph);

        var middle = above.Rest().Place(616, 176, "Leaders").At(Anchor.Bottom, 0, 4);
        leaderParent = Slot(middle, "Leader", 6);
        subLeaderParent = Slot(middle, "Sub-leader", 132);
        subLeaderBox = subLeaderParent.Place(CardWidth + 14, CardWidth * 4 / 3 + 14, "SUBLEADERBOXCOLLIDER");
        _ = new Zone(subLeaderBox);
        subLeaderLight = Light(subLeaderBox);
        var tools = middle.Place(340, 176, "Tools").At(Anchor.Right, 0);
        var row = tools.Top(76).Row(10);
        row.FlatButton("Button_Auto", "Build it for me", "", AskAutoDeck, width: 212);
        row.FlatButton("Button_Detail", "Cards", "", ShowCards, width: 118);
        subLeaderToggle = tools.Top(56).Choice("Button_SubLeader", "Only sub-leaders", ShowSubLeaders, 280);

        cardStatus = new(above.Inside(12, TitleBarHeight + 4, 12, 0).Place(616, HeadHeight + 10, "Status").At(Anchor.Top), CloseStatus);

        selected = node.Picture("cursor", CardWidth + 26, CardWidth * 4 / 3 + 26).Node;
        selected.Hide();
        var hint = middle.Place(560, 58, "Info").At(Anchor.Top, 0, 128);
        info = new(hint) { Opacity = 0, BlocksInput = false };
        infoText = hint.Covered("panel-red", Ground.Kind.Lacquer).Sentence("", 520, 22).Aligned(TextAlign.Center);
        Glow(DeckDrop.FliesBack);

        static Node Light(Node place)
        {
            var light = place.Inside(-12, -12, -12, -12, "Light");
            new Image(light) { TakesInput = false }.Show("", "glow-frame");
            return light;
        }

        static Node Slot(Node row, string name, float x)
        {
            var slot = row.Place(CardWidth, 176, name).At(Anchor.Left, x);
            slot.Picture("card-slot", CardWidth, CardWidth * 4 / 3).At(Anchor.Top);
            slot.Label(name, 18).At(Anchor.Bottom);
            return slot.Place(CardWidth, CardWidth * 4 / 3, "Card").At(Anchor.Top);
        }
    }
}
