namespace Morvesk;

partial class SceneDeckDetail
{
    readonly Group canvasgroup;
    readonly Text textname;
    readonly LivingCutin imageleader;
    readonly Image imagesleeve;
    readonly Text textleader;
    readonly Text textplay;
    readonly Text textnum;
    readonly CostGraph costgraph;
    readonly PushButton buttonoutputcode;

    public SceneDeckDetail(Node node) : base(node)
    {
        var window = Window("Deck", 1020);
        canvasgroup = window.Node.Get<Group>()!;
        window.CloseButton(Cancel);
        var inside = window.Inside;

        var head = inside.Top(64);
        head.RoundButton("Button_ChangeName", "edit", ChangeName, size: 60).At(Anchor.Right);
        textname = head.Label("", 32).Typed().Within(420).At(-34, 0);

        var foot = inside.Bottom(92);
        foot.GoldButton("Button_Change", "Edit", "edit", Edit, width: 380);
        var second = inside.Bottom(76).Row(10);
        second.FlatButton("Button_Detail", "Cards", "cards", () => Open(SceneName.SceneDeckCardList, deckinfo.deckparam), width: 168);
        buttonoutputcode = second.FlatButton("Button_OutputCode", "Share", "letter", Share, width: 168);
        second.FlatButton("Button_Delete", "Delete", "discard", AskToDelete, width: 168);

        var board = inside.Bottom(150).Board();
        textnum = board.Label("", 30).At(Anchor.Left, 8);
        costgraph = new(board, 340, 106);
        costgraph.At(Anchor.Right, 0);

        textplay = inside.Bottom(56).Sentence("", 510, 21).Aligned(TextAlign.Center);
        var stage = inside.Rest();
        var leader = stage.Place(290, stage.Size.Y, "Button_Leader").At(Anchor.Left, 0);
        Press(leader, () => Open(SceneName.SceneCardDetail, deckinfo.deckparam.general_card_id));
        _ = new Clip(leader.Place(290, 352, "View").At(Anchor.Top));
        leader.Find("View")!.Picture("glow-lamp", 330, 330).At(0, 10);
        imageleader = new(leader.Find("View")!.Place(0, 0, "Floor").At(Anchor.Bottom, 0, 14), 0.58f);
        textleader = leader.Label("", 24).Within(280).At(Anchor.Bottom, 0, 4);

        var sleeve = stage.Place(210, stage.Size.Y, "Button_Sleeve").At(Anchor.Right, -10);
        Press(sleeve, () => Open(SceneName.SceneDeckSleeveChange, deckinfo));
        imagesleeve = sleeve.Picture(192, 256).At(0, 22);
        sleeve.Label("Change the sleeve", 20).Within(206).At(Anchor.Bottom, 0, 4);

        static void Press(Node place, Action act)
        {
            _ = new Zone(place);
            _ = new Button(place) { WhenPressed = new() { Scale = 0.97f } };
            place.OnTap(act);
        }
    }
}
