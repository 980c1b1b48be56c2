using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>The card: its face with the numbers, its back, and the marks on it.</summary>
sealed class CardView
{
    public static readonly Vector2 Size = new(74, 99);

    const float Plate = 21;

    readonly Image back, cursor, change;
    readonly Node attackPlate, healthPlate;
    readonly Text cost, attack, health;
    readonly UnitParams unit;

    public CardView(Node node, UnitParams unit, ItemSleeve? sleeve)
    {
        this.unit = unit;
        var data = unit.GetCardData();
        Face = new Node("Face", node) { Size = Size };
        cursor = Face.Picture("cursor", Size.X + 14, Size.Y + 14);
        new Image(new Node("Picture", Face).Fill()).Show(data.AssetBundleCard(), $"{data.AssetCard()}_small");
        var corner = new Vector2(-Size.X / 2 + 10, Size.Y / 2 - 12);
        cost = Number("stat-cost", corner, out _);
        attack = Number("stat-attack", new(corner.X, -corner.Y + Plate), out attackPlate);
        health = Number("stat-health", new(corner.X, -corner.Y), out healthPlate);
        change = Face.Picture("icon-retry@46", 46, 46);
        back = new Image(new Node("Back", node).Fill()) { TakesInput = true };
        if (sleeve is not null)
            back.Show(sleeve.AssetBundle(), sleeve.Asset());
        attackPlate.Active = healthPlate.Active = !unit.IsSpell;
        ViewCursor(false);
        SetCardChange(false);
        UpdateParam(unit.qaUnit);
        _ = new CustomButtonEvent(node)
        {
            use_OnPointerDown = true, use_OnPointerUp = true, use_OnPointerEnter = true, use_OnPointerExit = true,
            use_OnBeginDrag = true, use_OnDrag = true, use_OnEndDrag = true,
        };
    }

    public Node Face { get; }

    public void ViewCard(bool show)
    {
        Face.Active = show;
        if (!show)
            back.Node.Active = false;
    }

    public void SetCardBackFace(bool isBack) => (back.Node.Active, Face.Active) = (isBack, !isBack);

    public void SetCardChange(bool on) => change.Node.Active = on;

    public void ViewParams(bool hand)
    {
    }

    public void ViewCursor(bool show) => cursor.Node.Active = show;

    public void UpdateParam(QaUnitParam record)
    {
        cost.Value = $"{record.cost}";
        attack.Value = $"{record.ATK()}";
        health.Value = $"{record.HP()}";
    }

    Text Number(string plate, Vector2 place, out Node node)
    {
        node = Face.Picture(plate, Plate, Plate).Node;
        node.Position = place;
        return new Text(new Node("Number", node).Fill()) { Face = Platform.Face.Serif, Size = 15, Outline = new(Colours.Lacquer, 2) };
    }
}
