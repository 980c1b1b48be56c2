namespace Morvesk;

partial class FormationWindow
{
    readonly Node formationPanel, content, ready;
    readonly Group formationWindowCG, formationButtonCG;
    readonly List<SelectFormation> buttonList = [];
    readonly PushButton formationButton, buttonFormation;
    readonly Text textTitle, textInfo, disabledText;

    public FormationWindow(Node node) : base(node)
    {
        Stage.Put<IFormationWindow>(this);
        Stage.Put(this);
        var place = GameUI.uiT.Place(76, 76, "Formation");
        place.Position = new(-266, 360);
        formationButtonCG = new(place);
        ready = place.BreathingGlow("fx-ring", 108, 108);
        ready.Active = false;
        formationButton = place.RoundButton("Button_Formation", "formation", OpenByHand, size: 76);
        formationButton.Node.Active = false;

        formationPanel = new Node("FormationPanel", node) { Size = node.Size, Active = false };
        formationWindowCG = new(formationPanel) { Opacity = 0 };
        var window = formationPanel.Place(640, 322, "FormationWindow").At(Anchor.Bottom, 0, -4);
        var inside = window.Parchment();
        content = inside.Row(gap: 12).At(Anchor.TopLeft, 4, -4);
        buttonFormation = inside.GoldButton("Button_DoFormation", Game("FORMATION_BUTTON_ACCEPT"), "formation", Accept, 236).At(Anchor.TopRight, 0, 0);
        textTitle = inside.Heading().Aligned(TextAlign.Left).Within(560).At(Anchor.TopLeft, 4, -130);
        textInfo = inside.Sentence("", 560, 22).Aligned(TextAlign.Left).At(Anchor.TopLeft, 4, -168);
        disabledText = inside.Note("", 236).At(Anchor.TopRight, 0, -94);
        window.RoundButton("Button_CloseFormationWindow", "close", CloseByHand, style: ButtonStyle.Red, size: 72).At(Anchor.TopRight, -6, 64);
    }
}
