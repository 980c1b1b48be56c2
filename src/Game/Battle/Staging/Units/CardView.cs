using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>The card: its face with the numbers, its back, and the marks on it.</summary>
sealed class CardView
{
    public static readonly Vector2 Size = new(74, 99);

    readonly UnitParams unit;
    readonly Image back;
    readonly Node cursor, change;
    readonly StatPlate cost, attack, health;

    public CardView(Node node, UnitParams unit, ItemSleeve? sleeve)
    {
        this.unit = unit;
        var data = unit.GetCardData();
        Face = new Node("Face", node) { Size = Size };
        cursor = PlayableEdge(Face);
        new Image(new Node("Picture", Face).Fill()).Show(data.AssetBundleCard(), $"{data.AssetCard()}_hand");
        attack = new(Face, "stat-attack");
        health = new(Face, "stat-health");
        cost = new(Face, "stat-cost") { Place = new(-26, 35) };
        attack.Node.Active = health.Node.Active = !unit.IsSpell;
        change = ChangeMark(Face);
        back = new Image(new Node("Back", node).Fill());
        if (sleeve is not null)
            back.Show(sleeve.AssetBundle(), sleeve.Asset());
        ViewParams(false);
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

    public void SetCardChange(bool on) => change.Active = on;

    /// <summary>In the hand the next card covers the right part, so all numbers stand on the left edge there.</summary>
    public void ViewParams(bool hand)
    {
        attack.Place = new(-26, hand ? -15 : -37);
        health.Place = hand ? new(-26, -38) : new(25, -37);
    }

    public void ViewCursor(bool show) => cursor.Active = show;

    public void UpdateParam(QaUnitParam record)
    {
        cost.Show(record.cost, unit.GetCardData().cost, isCost: true);
        attack.Show(record.ATK(), unit.qaUnit.maxatk);
        health.Show(record.HP(), unit.qaUnit.maxhp);
    }

    /// <summary>A thin edge of light.</summary>
    static Node PlayableEdge(Node face)
    {
        const float scale = 0.5f, light = 17;
        var edge = face.Picture("glow-frame", Size.X / scale + 2 * light, Size.Y / scale + 2 * light).Node;
        edge.Scale = new(scale);
        return edge;
    }

    /// <summary>The card is darkened, with a red mark on it.</summary>
    static Node ChangeMark(Node face)
    {
        var mark = new Node("Change", face).Fill(2);
        _ = new Image(mark) { Tint = Colours.Lacquer with { A = 0.38f }, TakesInput = false };
        mark.Picture("round-red", 42, 42);
        mark.Icon("retry", 26);
        return mark;
    }
}
