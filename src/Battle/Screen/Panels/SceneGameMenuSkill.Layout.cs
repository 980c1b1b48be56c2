namespace Morvesk;

partial class SceneGameMenuSkill
{
    const float ListWidth = 500, MaxHeight = 960, MinHeight = 340, VerticalPadding = 124;

    readonly Window window;
    readonly Node skillMenuParent, abilityGroup, formationGroup, currentStateGroup, stateGroup, unitGroup;

    public SceneGameMenuSkill(Node node) : base(node)
    {
        window = Window(GetGameText("GAMEMENU_CARDDETAIL_TITLE"), MaxHeight);
        window.CloseButton(Close);
        skillMenuParent = window.Content.ScrollList(gap: 24);
        abilityGroup = AddGroup("Skills");
        formationGroup = AddGroup("Formations");
        currentStateGroup = AddGroup("In force now");
        stateGroup = AddGroup("States that it brings");
        unitGroup = AddGroup("Cards that it brings");
    }

    /// <summary>A titled list, hidden while empty.</summary>
    Node AddGroup(string title)
    {
        var group = skillMenuParent.Column();
        group.Get<Column>()!.Align = new(0, 1);
        group.Active = false;
        var header = group.Box(ListWidth, 30);
        header.Label(title, 21).Aligned(TextAlign.Left).At(Anchor.Left).Tint = Colours.Vermilion;
        _ = new Image(new Node("Line", header) { Size = new(ListWidth, 2), Anchor = Anchor.Bottom }) { Tint = Colours.Vermilion with { A = 0.35f }, TakesInput = false };
        return group;
    }

    /// <summary>Fits the window to the list, if there is room.</summary>
    void Fit() => window.Height = Math.Clamp(skillMenuParent.Get<Column>()!.GetPreferredHeight(ListWidth) + VerticalPadding, MinHeight, MaxHeight);
}
