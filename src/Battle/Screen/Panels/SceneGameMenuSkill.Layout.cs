namespace Morvesk;

partial class SceneGameMenuSkill
{
    const float Width = 500, Tallest = 960, Shortest = 340, AroundList = 124;

    readonly Window window;
    readonly Node skillMenuParent, abilityGroup, formationGroup, currentStateGroup, stateGroup, unitGroup;

    public SceneGameMenuSkill(Node node) : base(node)
    {
        window = Window(Game("GAMEMENU_CARDDETAIL_TITLE"), Tallest);
        window.CloseButton(Close);
        skillMenuParent = window.Inside.Scroll(gap: 24);
        abilityGroup = Group("Skills");
        formationGroup = Group("Formations");
        currentStateGroup = Group("In force now");
        stateGroup = Group("States that it brings");
        unitGroup = Group("Cards that it brings");
    }

    /// <summary>A titled list, hidden while empty.</summary>
    Node Group(string title)
    {
        var group = skillMenuParent.Column();
        group.Get<Column>()!.Align = new(0, 1);
        group.Active = false;
        var head = group.Place(Width, 30);
        head.Label(title, 21).Aligned(TextAlign.Left).At(Anchor.Left).Tint = Colours.Vermilion;
        _ = new Image(new Node("Line", head) { Size = new(Width, 2), Anchor = Anchor.Bottom }) { Tint = Colours.Vermilion with { A = 0.35f }, TakesInput = false };
        return group;
    }

    /// <summary>Fits the window to the list, if there is room.</summary>
    void Fit() => window.Height = Math.Clamp(skillMenuParent.Get<Column>()!.WantedHeight(Width) + AroundList, Shortest, Tallest);
}
