using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>A lasting effect on a unit: the shield of light that breaks when it takes a blow, or the guard in front of its leader.</summary>
sealed class StateEffect : GameComponent
{
    const string BreakTrigger = "Destroy";

    const float Size = 112, Height = 40;

    static readonly StateMachine Machine = new StateMachine()
        .FromAnyState().To("Breaking", Fired(BreakTrigger))
        .State("Hanging", new Motion("Hanging").Scale("", (0, 1.5f), (0.16f, 1, Ease.OutBack)).Fade("", (0, 0), (0.1f, 1)))
        .State("Breaking", new Motion("Breaking").Scale("", (0, 1), (0.25f, 1.3f)).Fade("", (0, 1), (0.25f, 0)));

    static readonly ParticleSettings Shards = new()
    {
        Count = 22, Area = new(70, 70), Life = (0.4f, 0.9f), Speed = (80, 300), Drag = 2, Acceleration = new(0, -500), Angle = (0, 360), Spin = (-500, 500), Sizes = [24, 18, 10],
        Colors = [Color.Hex(0xD8FFF0), Color.Hex(0x4FD0A8), Color.Hex(0x4FD0A8) with { A = 0 }],
    };

    readonly Animator animator;

    /// <param name="name">Picture in the particle bundle.</param>
    public StateEffect(Node parent, string name) : base(new Node(name, parent) { Position = new(0, Height) })
    {
        _ = new Group(Node);
        Node.Picture(Size, Size).Show("particle-bundle@v1", name);
        animator = new(Node, Machine);
    }

    /// <summary>Breaks into shards. The invisible rest stays until its node is destroyed.</summary>
    public void ShowBreaking()
    {
        animator.Trigger(BreakTrigger);
        Burst.PlayAndDestroy(new("Shards", Node.Parent!) { Position = Node.Position }, 1, [new("fx-shard", Shards)]);
    }
}
