using System.Globalization;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The points of both sides.</summary>
sealed class CanvasUI : BattlePart, ICanvasUI
{
    const float Letters = 30;

    readonly PointLanterns lanterns;
    readonly Text textppB, textppT;

    public CanvasUI(Node node) : base(node)
    {
        Stage.Put<ICanvasUI>(this);
        Stage.Put(this);
        lanterns = new(GameUI.uiB) { Node = { Position = new(-190, -296) } };
        textppB = Points(GameUI.uiB);
        textppB.Node.Position = new(-168, -338);
        GameUI.uiT.Icon("cost", 34).At(-169, 484);
        textppT = Points(GameUI.uiT);
        (textppT.Node.Position, textppT.Node.Scale) = (new(-151, 484), new(0.75f));
    }

    public void UpdatePP(byte[] cells, int maxPP, Actor side, bool use)
    {
        var isMine = side == BattleData.myActor;
        var hasBonus = cells.Contains((byte)PointSlot.Bonus);
        var usable = cells.Count(slot => (PointSlot)slot is PointSlot.Usable or PointSlot.Bonus);
        (isMine ? textppB : textppT).Value =
            string.Format(CultureInfo.InvariantCulture, hasBonus ? DefineText.PP_BONUS_FORMAT : DefineText.PP_FORMAT, usable, maxPP);
        if (isMine)
            lanterns.Show(cells);
    }

    public void SetSelectCard(UnitParams unit)
    {
    }

    public void SetSelectField(UnitParams unit)
    {
    }

    public void ViewSelectReset()
    {
    }

    public void TurnEndRotation(bool on)
    {
    }

    static Text Points(Node parent)
    {
        var text = parent.Label("", Letters).Aligned(TextAlign.Left);
        text.Node.Pivot = new(0, 0.5f);
        return text;
    }
}
