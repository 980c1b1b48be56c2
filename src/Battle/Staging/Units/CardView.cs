using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>A card as seen in a hand: its face, its back, and the marks on it.</summary>
sealed class CardView
{
    const float DraggedOpacity = 0.35f;

    readonly CardFront front;
    readonly Group faceGroup;
    readonly Image back;
    readonly Node cursor, shade, change;

    public CardView(Node node, UnitParams unit, ItemSleeve? sleeve)
    {
        // Touches also count where the card lay before it rose.
        _ = new HitArea(node);
        Face = new Node("Face", node) { Size = CardFront.Size };
        _ = new HitArea(Face);
        faceGroup = new(Face);
        cursor = AddGlow(Face).Node;
        front = new(Face);
        front.Show(unit);
        shade = AddShade(Face, 0.5f);
        change = AddChangeMark(Face);
        back = new Image(new Node("Back", node).Fill());
        if (sleeve is not null)
            back.Show(sleeve.AssetBundle(), sleeve.Asset());
        ViewCursor(false, isDimmed: false);
        SetCardChange(false);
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

    /// <summary>Fades the card in the hand while the player drags it.</summary>
    public void SetFaded(bool isFaded) => faceGroup.Fade(isFaded ? DraggedOpacity : 1, 0.15f);

    public void SetCardChange(bool on) => change.Active = on;

    public void ViewParams(bool hand) => front.ViewParams(hand);

    public void ViewCursor(bool show, bool isDimmed) => (cursor.Active, shade.Active) = (show, isDimmed);

    public void UpdateParam(QaUnitParam record) => front.UpdateParam(record);

    /// <summary>A thin glowing edge. The card is painted slightly smaller than its place.</summary>
    static Image AddGlow(Node card)
    {
        const float scale = 0.62f, glowWidth = 16;
        var size = CardFront.Size / scale + new Vector2(2 * glowWidth);
        var glow = card.Picture("glow-card", size.X, size.Y);
        (glow.Node.Scale, glow.Node.Position) = (new(scale), new(0, -1));
        return glow;
    }

    /// <summary>Marks an exchange: the card is darkened, with an icon on it.</summary>
    static Node AddChangeMark(Node face)
    {
        var mark = AddShade(face, 0.38f);
        AddGlow(mark).Tint = Colours.Vermilion;
        mark.Picture("mark-change", 40, 40);
        return mark;
    }

    static Node AddShade(Node face, float darkness)
    {
        var shade = new Node("Shade", face).Fill(2);
        _ = new Image(shade) { Tint = Colours.Lacquer with { A = darkness }, TakesInput = false };
        return shade;
    }
}
