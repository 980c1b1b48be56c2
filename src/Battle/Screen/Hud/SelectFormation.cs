using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One formation in the list.</summary>
sealed class SelectFormation : Component
{
    const float Size = 76;

    readonly Image formationImage;
    readonly Node formationAccept;

    public SelectFormation(Node parent, Action<SelectFormation> choose) : base(parent.Box(Size, Size, "SelectFormation"))
    {
        formationImage = new(Node);
        formationAccept = Node.Picture("cursor", Size + 16, Size + 16).Node;
        _ = new Button(Node) { PressedLook = new() { Scale = 0.95f } };
        Node.OnTap(() => choose(this));
    }

    public FormationCoordinate? GetFormation { get; private set; }

    public void SetButton(FormationCoordinate placement)
    {
        GetFormation = placement;
        if (placement.Formation() is { } formation)
            formationImage.Show(formation.AssetBundle(), formation.AssetIcon());
    }

    public void Select(bool active)
    {
        formationAccept.Active = active;
        formationImage.SetAlpha(active ? 1 : 0.7f);
    }
}
