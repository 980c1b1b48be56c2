using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// The status of a unit: attack, health and soldier type, or a leader's crown, on the front edge of its stand, where they stay within its
/// cell; the mark of a target on its body; and the icons of its states.
/// </summary>
sealed class UnitModelStatus : BattlePart
{
    public const float DefaultPointScale = 1, LargePointScale = 1.5f;

    /// <summary>The cell width for which sizes and positions are given. They shrink with the cells.</summary>
    const float DefaultCellWidth = 119;

    /// <summary>The smallest scale of the numbers, so that they can still be read.</summary>
    const float MinScale = 0.74f;

    const float PlateSize = 55, TypeSize = 26, PlateOffset = 38, EdgeHeight = -14, MarkHeight = 34;

    /// <summary>Numbers that the edge of the canvas would cut off stay this near to its middle.</summary>
    const float MaxX = 290, OffScreenX = 360;

    readonly UnitParams unit;
    readonly UnitFigure figure;
    readonly Node edge;
    readonly Group group, edgeGroup;
    readonly StatPlate attack, health;
    readonly Image hitMark;
    readonly Image? type;
    readonly StateSigns states;
    readonly Dictionary<int, StateEffect> stateEffects = [];
    Tween? markAnimation, fadeOut;

    public UnitModelStatus(Node layer, UnitParams unit, UnitFigure figure) : base(new Node($"Status_{unit.GetUID()}", layer) { Active = false })
    {
        (this.unit, this.figure) = (unit, figure);
        group = new(Node);
        states = new(Node);
        edge = new("Edge", Node) { Position = new(0, EdgeHeight) };
        edgeGroup = new(edge);
        if (unit.ShownRecord.soldier.IsLeader())
            edge.Picture(unit.Owner == BattleData.myActor ? "mark-crown-own" : "mark-crown-other", 36, 36).At(0, 4);
        else
            type = edge.Picture(TypeSize, TypeSize);
        attack = new(edge, "stat-attack", PlateSize) { Position = new(-PlateOffset, 0) };
        health = new(edge, "stat-health", PlateSize) { Position = new(PlateOffset, 0) };
        hitMark = new(Node.Box(50, 50, "HitMark")) { TakesInput = false };
        hitMark.Node.Position = new(0, MarkHeight);
        ClearHitMark();
        UpdateParam(unit.ShownRecord);
    }

    /// <summary>Position of the attack number on the canvas.</summary>
    public Vector2 AttackNumberPosition => attack.Node.Bounds.Center;

    /// <summary>Whether a point of the canvas is on one of the numbers, or on the icon between them.</summary>
    public bool Contains(Vector2 point) => Node.ActiveInTree && (attack.Contains(point) || health.Contains(point)
        || edge.ToLocal(point) is { } position && MathF.Abs(position.X) < PlateOffset && MathF.Abs(position.Y) < TypeSize / 2);

    /// <summary>Dims the status to draw attention to other units, or lights it again.</summary>
    public void SetDimmed(bool isDimmed) => edgeGroup.Opacity = isDimmed ? 0.4f : 1;

    /// <summary>Shows or hides the status with the figure.</summary>
    public void View(bool show)
    {
        Node.Active = show;
        // This frame's update may already be over.
        if (show)
            UpdatePosition();
    }

    /// <summary>Called when the unit has entered or left the board.</summary>
    public void SetUnitStatus(UNIT_STATUS status)
    {
        switch (status)
        {
            case UNIT_STATUS.FIELD:
                Reset();
                View(figure.Node.Active);
                break;
            case UNIT_STATUS.RETURN:
                Node.Active = false;
                break;
            case UNIT_STATUS.DESTROY:
                fadeOut = group.Fade(0, 0.25f);
                break;
        }
    }

    public void UpdateParam(QaUnitParam record)
    {
        type?.Show("", SoldierSigns.GetBadge(record.soldier.ID, record.owner == BattleData.myActor));
        attack.Show(record.ATK(), record.maxatk);
        health.Show(record.HP(), record.maxhp);
    }

    /// <summary>Marks a target. The first mark stays until it is cleared.</summary>
    public void ViewHitMark(bool taunt, bool range)
    {
        if (hitMark.Node.Active)
            return;
        hitMark.Show("", (range, taunt) switch
        {
            (true, true) => "mark-shot-taunt",
            (true, false) => "mark-shot",
            (false, true) => "mark-hit-taunt",
            _ => "mark-hit",
        });
        hitMark.Node.Active = true;
        (hitMark.Node.Scale, hitMark.Tint) = (Vector3.One, Color.Clear);
        markAnimation = hitMark.Node.Sequence().Then(hitMark.Node.ScaleTo(1.5f, 0.3f)).With(hitMark.Fade(1, 0.3f)).Then(hitMark.Node.ScaleTo(1, 0.3f));
    }

    public void ClearHitMark()
    {
        markAnimation?.Kill();
        hitMark.Node.Active = false;
    }

    public void StateActive(bool on, UnitValue value) => states.Show(on ? value.value.units?.states.Select(state => state.contents) ?? [] : []);

    /// <summary>Shows the name of a state, rising from the figure.</summary>
    public void ViewStateText(AbilityContents state) => states.ShowText(state);

    /// <summary>Each state adds one effect, which stays until it breaks.</summary>
    public void AddStateEffect(int id, string effect, bool on)
    {
        if (!stateEffects.ContainsKey(id))
            stateEffects[id] = new(Node, effect) { Node = { Active = on } };
    }

    public void ActiveStateEffect(int id, bool on)
    {
        if (stateEffects.TryGetValue(id, out var effect))
            effect.Node.Active = on;
    }

    public void DestroyStateEffect(int id)
    {
        if (!stateEffects.Remove(id, out var effect))
            return;
        effect.ShowBreaking();
        effect.Run(async () =>
        {
            await Seconds(3);
            effect.Node.Destroy();
        });
    }

    public void DamageScale()
    {
        health.Node.Scale = new(LargePointScale);
        health.Node.ScaleTo(DefaultPointScale, 0.25f);
    }

    /// <summary>Clears the marks and states from the unit's previous time on the board.</summary>
    void Reset()
    {
        fadeOut?.Kill();
        group.Opacity = 1;
        states.Clear();
        ClearHitMark();
        foreach (var effect in stateEffects.Values)
            effect.Node.Destroy();
        stateEffects.Clear();
    }

    protected override void OnLateUpdate() => UpdatePosition();

    void UpdatePosition()
    {
        var foot = figure.Node.WorldPosition;
        var scale = CameraUtil.GetScale(foot) * BattleField.CellSize / DefaultCellWidth;
        var position = CameraUtil.Get3DTo2DPoint(foot);
        if (MathF.Abs(position.X) is > MaxX and <= OffScreenX)
            position.X = MathF.CopySign(MaxX, position.X);
        (Node.Position, Node.Scale) = (position, new(scale));
        edge.Scale = new(MathF.Max(1, MinScale / scale));
    }
}
