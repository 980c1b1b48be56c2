using System.Numerics;

namespace Morvesk;

/// <summary>A unit's puppet on the board. It always faces the player; actions move it away from its place and back.</summary>
sealed class UnitFigure : GameComponent
{
    /// <summary>How far a blow carries the figure, in board units: just far enough to reach a neighbour.</summary>
    const float Lunge = 0.95f;

    /// <summary>How far it steps aside to strike straight up or down the board, since weapons only point sideways.</summary>
    const float Sidestep = 0.5f;

    /// <summary>Canvas units per unit of a figure, for a cell of default width. More rows look less deep, so their figures are smaller.</summary>
    const float Size = 0.305f, ShrinkPerRow = 0.0125f, DefaultCellWidth = 119;

    const float TintStrength = 0.4f, DropHeight = 1.8f, DropSeconds = 0.16f, UnfoldSeconds = 0.4f, FoldSeconds = 0.15f;

    /// <summary>The tint of a darkened figure.</summary>
    static readonly Color DimmedTint = new(0.42f, 0.37f, 0.35f);

    static readonly Color OpponentTint = new(0.86f, 0.94f, 1);

    readonly UnitParams unit;
    readonly float size;
    readonly Node body;
    readonly Puppet puppet;
    PuppetAnimator? animator;
    Tween? dropping, recolouring, marching;
    Vector3 aim, position;
    float height;
    bool facesRight = true, isDimmed;
    Color tint;

    /// <param name="rows">The board's rows: no figure is higher than a row is deep.</param>
    public UnitFigure(Node world, UnitParams unit, int rows) : base(new Node($"Figure_{unit.GetUID()}", world) { Active = false })
    {
        this.unit = unit;
        size = (Size - ShrinkPerRow * rows) / DefaultCellWidth * BattleField.CellSize * (unit.model?.scale ?? 100) / 100;
        body = new Node("Body", Node);
        _ = new Billboard(body);
        puppet = new Puppet(new Node("Puppet", body) { Scale = new(size) });
    }

    /// <summary>The direction in which it aimed last; at first to the right.</summary>
    public Vector3 AimDirection { get; private set; } = new(BattleField.CellSize, 0, 0);

    /// <param name="isOwn">Whether it is the local player's. Those have warmer colours.</param>
    public async Task Load(bool isOwn)
    {
        SetTint(GetTint(isOwn));
        if (unit.model is { } model && await puppet.Load(model.AssetBundle(), isOwn ? model.player_unit : model.enemy_unit))
            animator = new PuppetAnimator(puppet) { Phase = unit.GetUID() * 0.618f };
    }

    /// <summary>Starts an action: "idle", "charge", "combat", "skill", "damage" or "death".</summary>
    public void Animate(string trigger) => animator?.Trigger(trigger);

    /// <summary>Restores the figure if it has fallen or was folded.</summary>
    public void StandUp()
    {
        body.Scale = Vector3.One;
        if (animator is { IsDown: true })
            animator.Trigger("idle");
    }

    /// <summary>Drops the figure onto its stand.</summary>
    public void Land() => dropping = this.Tween(DropHeight, 0, DropSeconds, value => height = value, Ease.InQuad);

    /// <summary>Unfolds the figure like paper, instead of dropping it.</summary>
    public void Unfold()
    {
        dropping?.Kill();
        (height, body.Scale) = (0, new(1, 0, 1));
        _ = body.ScaleY(1, UnfoldSeconds, Ease.OutBack);
    }

    /// <summary>Narrows the figure to the edge of a card.</summary>
    public Tween Fold() => body.ScaleX(0, FoldSeconds, Ease.InQuad);

    public void MoveTo(Vector3 to, float seconds)
    {
        marching?.Kill();
        position = to;
        marching = Node.MoveWorld(to, seconds, Ease.Linear);
    }

    /// <summary>Puts the figure there at once, unless it is there or on its way.</summary>
    public void SetPosition(Vector3 position)
    {
        if (position == this.position)
            return;
        marching?.Kill();
        Node.WorldPosition = this.position = position;
    }

    /// <summary>Turns around, like paper on a rod.</summary>
    /// <returns>The seconds that it takes; 0 if it already faces that way.</returns>
    public float Turn(bool right)
    {
        if (right == facesRight)
            return 0;
        facesRight = right;
        _ = puppet.Node.ScaleX(right ? size : -size, UnitActionController.TurnSeconds, Ease.Linear);
        return UnitActionController.TurnSeconds;
    }

    /// <summary>Sets the direction of its blows. Blows from there throw it back.</summary>
    /// <param name="direction">Direction on the board. Straight up or down, the figure doesn't turn.</param>
    /// <returns>The seconds that the turn takes.</returns>
    public float Aim(Vector3 direction)
    {
        if (direction == default)
            return 0;
        AimDirection = direction with { Y = 0 };
        aim = Vector3.Normalize(AimDirection);
        return MathF.Abs(aim.X) > 0.01f ? Turn(right: aim.X > 0) : 0;
    }

    /// <summary>Tints the figure slightly, so that it stays bright against the lamp.</summary>
    public void ChangeColor(Color colour, bool isOwn)
    {
        var (from, to) = (tint, GetTint(isOwn) * Color.Lerp(Color.White, colour, TintStrength));
        recolouring?.Kill();
        recolouring = this.Tween(0, 1, 0.5f, fraction => SetTint(fraction == 1 ? to : Color.Lerp(from, to, fraction)));
    }

    /// <summary>Dims the figure to draw attention to others, or lights it again.</summary>
    public void SetDimmed(bool isDimmed)
    {
        this.isDimmed = isDimmed;
        SetTint(tint);
    }

    protected override void OnLateUpdate()
    {
        var reach = animator?.LungeFraction ?? 0;
        var offset = aim * Lunge;
        if (reach > 0 && MathF.Abs(aim.X) < 0.01f)
            offset.X = facesRight ? -Sidestep : Sidestep;
        body.LocalPosition = offset * reach + new Vector3(0, height, 0);
    }

    void SetTint(Color colour)
    {
        tint = colour;
        puppet.Tint = isDimmed ? colour * DimmedTint : colour;
    }

    static Color GetTint(bool isOwn) => isOwn ? Color.White : OpponentTint;
}
