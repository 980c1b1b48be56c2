namespace Morvesk;

partial class FormationWindow
{
    readonly Node formationPanel, content, ready;
    readonly Group formationWindowCG, formationButtonCG;
    readonly List<SelectFormation> buttonList = [];
    readonly PushButton formationButton, buttonFormation;
    readonly Text textTitle, textInfo, hintText;

    public FormationWindow(Node node) : base(node)
    {
        Stage.Register<IFormationWindow>(this);
        Stage.Register(this);
        var box = GameUI.uiT.Box(76, 76, "Formation");
        box.Position = new(-266, 360);
        formationButtonCG = new(box);
        ready = box.BreathingGlow("fx-ring", 108, 108);
        ready.Active = false;
        formationButton = box.RoundButton("Button_Formation", "formation", OpenIfAllowed, size: 76);
        formationButton.Node.Active = false;

        formationPanel = new Node("FormationPanel", node) { Size = node.Size, Active = false };
        formationWindowCG = new(formationPanel) { Opacity = 0 };
        var window = formationPanel.Box(640, 322, "FormationWindow").At(Anchor.Bottom, 0, -4);
        var inside = window.Parchment();
        content = inside.Row(gap: 12).At(Anchor.TopLeft, 4, -4);
        buttonFormation = inside.GoldButton("Button_DoFormation", GetGameText("FORMATION_BUTTON_ACCEPT"), "formation", Accept, 236).At(Anchor.TopRight, 0, 0);
        textTitle = inside.Heading().Aligned(TextAlign.Left).FitWidth(560).At(Anchor.TopLeft, 4, -130);
        textInfo = inside.Paragraph("", 560, 22).Aligned(TextAlign.Left).At(Anchor.TopLeft, 4, -168);
        hintText = inside.Note("", 236).At(Anchor.TopRight, 0, -94);
        window.RoundButton("Button_CloseFormationWindow", "close", CloseIfAllowed, style: ButtonStyle.Red, size: 72).At(Anchor.TopRight, -6, 64);
    }
}
