namespace Morvesk;

partial class SceneDeckDetail
{
    readonly Group canvasGroup;
    readonly Text nameText;
    readonly AnimatedCutin leaderImage;
    readonly Image sleeveImage;
    readonly Text leaderText;
    readonly Text playStyleText;
    readonly Text countText;
    readonly CostGraph costGraph;
    readonly PushButton codeButton;

    public SceneDeckDetail(Node node) : base(node)
    {
        var window = Window("Deck", 1020);
        canvasGroup = window.Node.Get<Group>()!;
        window.CloseButton(Cancel);
        var content = window.Content;

        var header = content.Top(64);
        header.RoundButton("Button_ChangeName", "edit", ChangeName, size: 60).At(Anchor.Right);
        nameText = header.Label("", 32).AsPlainText().FitWidth(420).At(-34, 0);

        var footer = content.Bottom(92);
        footer.GoldButton("Button_Change", "Edit", "edit", Edit, width: 380);
        var second = content.Bottom(76).Row(10);
        second.FlatButton("Button_Detail", "Cards", "cards", () => Open(SceneName.SceneDeckCardList, deckInfo.deckparam), width: 168);
        codeButton = second.FlatButton("Button_OutputCode", "Share", "letter", Share, width: 168);
        second.FlatButton("Button_Delete", "Delete", "discard", ConfirmDelete, width: 168);

        var board = content.Bottom(150).Board();
        countText = board.Label("", 30).At(Anchor.Left, 8);
        costGraph = new(board, 340, 106);
        costGraph.At(Anchor.Right, 0);

        playStyleText = content.Bottom(56).Paragraph("", 510, 21).Aligned(TextAlign.Center);
        var stage = content.RemainingSpace();
        var leader = stage.Box(290, stage.Size.Y, "Button_Leader").At(Anchor.Left, 0);
        AddButton(leader, () => Open(SceneName.SceneCardDetail, deckInfo.deckparam.general_card_id));
        _ = new Clip(leader.Box(290, 352, "View").At(Anchor.Top));
        leader.Find("View")!.Picture("glow-lamp", 330, 330).At(0, 10);
        leaderImage = new(leader.Find("View")!.Box(0, 0, "Floor").At(Anchor.Bottom, 0, 14), 0.58f);
        leaderText = leader.Label("", 24).FitWidth(280).At(Anchor.Bottom, 0, 4);

        var sleeve = stage.Box(210, stage.Size.Y, "Button_Sleeve").At(Anchor.Right, -10);
        AddButton(sleeve, () => Open(SceneName.SceneDeckSleeveChange, deckInfo));
        sleeveImage = sleeve.Picture(192, 256).At(0, 22);
        sleeve.Label("Change the sleeve", 20).FitWidth(206).At(Anchor.Bottom, 0, 4);

        static void AddButton(Node area, Action onTap)
        {
            _ = new HitArea(area);
            _ = new Button(area) { PressedLook = new() { Scale = 0.97f } };
            area.OnTap(onTap);
        }
    }
}
