namespace Morvesk;

partial class SceneDeckDetail
{
    readonly Group canvasGroup;
    readonly Text nameText;
    readonly LivingCutin leaderImage;
    readonly Image sleeveImage;
    readonly Text leaderText;
    readonly Text playText;
    readonly Text countText;
    readonly CostGraph costGraph;
    readonly PushButton codeButton;

    public SceneDeckDetail(Node node) : base(node)
    {
        var window = Window("Deck", 1020);
        canvasGroup = window.Node.Get<Group>()!;
        window.CloseButton(Cancel);
        var inside = window.Inside;

        var head = inside.Top(64);
        head.RoundButton("Button_ChangeName", "edit", ChangeName, size: 60).At(Anchor.Right);
        nameText = head.Label("", 32).Typed().Within(420).At(-34, 0);

        var foot = inside.Bottom(92);
        foot.GoldButton("Button_Change", "Edit", "edit", Edit, width: 380);
        var second = inside.Bottom(76).Row(10);
        second.FlatButton("Button_Detail", "Cards", "cards", () => Open(SceneName.SceneDeckCardList, deckInfo.deckparam), width: 168);
        codeButton = second.FlatButton("Button_OutputCode", "Share", "letter", Share, width: 168);
        second.FlatButton("Button_Delete", "Delete", "discard", AskToDelete, width: 168);

        var board = inside.Bottom(150).Board();
        countText = board.Label("", 30).At(Anchor.Left, 8);
        costGraph = new(board, 340, 106);
        costGraph.At(Anchor.Right, 0);

        playText = inside.Bottom(56).Sentence("", 510, 21).Aligned(TextAlign.Center);
        var stage = inside.Rest();
        var leader = stage.Place(290, stage.Size.Y, "Button_Leader").At(Anchor.Left, 0);
        Press(leader, () => Open(SceneName.SceneCardDetail, deckInfo.deckparam.general_card_id));
        _ = new Clip(leader.Place(290, 352, "View").At(Anchor.Top));
        leader.Find("View")!.Picture("glow-lamp", 330, 330).At(0, 10);
        leaderImage = new(leader.Find("View")!.Place(0, 0, "Floor").At(Anchor.Bottom, 0, 14), 0.58f);
        leaderText = leader.Label("", 24).Within(280).At(Anchor.Bottom, 0, 4);

        var sleeve = stage.Place(210, stage.Size.Y, "Button_Sleeve").At(Anchor.Right, -10);
        Press(sleeve, () => Open(SceneName.SceneDeckSleeveChange, deckInfo));
        sleeveImage = sleeve.Picture(192, 256).At(0, 22);
        sleeve.Label("Change the sleeve", 20).Within(206).At(Anchor.Bottom, 0, 4);

        static void Press(Node place, Action act)
        {
            _ = new Zone(place);
            _ = new Button(place) { WhenPressed = new() { Scale = 0.97f } };
            place.OnTap(act);
        }
    }
}
