using System.Globalization;
using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The points of both sides, what the opponent is touching, and a light behind the player's leader on their turn, until time runs short.
/// </summary>
sealed class CanvasUI : BattlePart, ICanvasUI
{
    const float FontSize = 30;

    readonly PointLanterns lanterns;
    readonly Text pointsTextB, pointsTextT;
    readonly Node turnEndRotation, selection;

    public CanvasUI(Node node) : base(node)
    {
        Stage.Register<ICanvasUI>(this);
        Stage.Register(this);
        turnEndRotation = GameUI.uiB.Picture("rays@190x190", 190, 190).Node;
        (turnEndRotation.Position, turnEndRotation.Active) = (GameUI.OwnFacePosition, false);
        _ = new Rotate_Z(turnEndRotation) { RotateSpeed = -4 };
        lanterns = new(GameUI.uiB) { Node = { Position = new(-190, -296) } };
        pointsTextB = CreatePointsText(GameUI.uiB);
        pointsTextB.Node.Position = new(-168, -338);
        GameUI.uiT.Icon("cost", 34).At(-169, 484);
        pointsTextT = CreatePointsText(GameUI.uiT);
        (pointsTextT.Node.Position, pointsTextT.Node.Scale) = (new(-151, 484), new(0.75f));
        pointsTextB.Value = pointsTextT.Value = Format(DefineText.PP_FORMAT, 0, 0);

        selection = node.Picture("icon-eye@46", 46, 46).Node;
        selection.Active = false;
    }

    /// <summary>Position on the canvas.</summary>
    public Vector2 GetPointsPosition(Actor side) => side == BattleData.myActor ? lanterns.Node.Bounds.Center : pointsTextT.Node.Bounds.Center;

    public void UpdatePP(byte[] cells, int maxPP, Actor side, bool use)
    {
        var isMine = side == BattleData.myActor;
        var hasBonus = cells.Contains((byte)PointSlot.Bonus);
        var usable = cells.Count(slot => (PointSlot)slot is PointSlot.Usable or PointSlot.Bonus);
        (isMine ? pointsTextB : pointsTextT).Value = Format(hasBonus ? DefineText.PP_BONUS_FORMAT : DefineText.PP_FORMAT, usable, maxPP);
        if (isMine)
            lanterns.Show(cells, use);
    }

    public void SetSelectCard(UnitParams unit) => Select(unit.GetView().Node.Bounds.Center);

    public void SetSelectField(UnitParams unit) => Select(CameraUtil.Get3DTo2DPoint(unit.GetFigure().Node.WorldPosition) + new Vector2(0, 44));

    public void ViewSelectReset() => selection.Active = false;

    public void TurnEndRotation(bool on) => turnEndRotation.Active = on;

    void Select(Vector2 position) => (selection.Active, selection.Position) = (true, position);

    static string Format(string format, int points, int max) => string.Format(CultureInfo.InvariantCulture, format, points, max);

    static Text CreatePointsText(Node parent)
    {
        var text = parent.Label("", FontSize).Aligned(TextAlign.Left);
        text.Node.Pivot = new(0, 0.5f);
        return text;
    }
}
