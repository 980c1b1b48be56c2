using staticdata;
using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>The terrain on a cell: it appears, flickers or ripples, and goes. Its picture keeps still, so that the ground need not be repainted.</summary>
sealed class GroundModel : BattlePart
{
    const string Arrive = "Trigger_Arrive", Leave = "Trigger_NextAnimation";

    const float FadeSeconds = 0.5f, ParticleSeconds = 2;

    static readonly StateMachine Machine = new StateMachine()
        .FromAnyState().To("Ending", Fired(Leave))
        .State("Lying").To("Arriving", Fired(Arrive))
        .State("Arriving", new Motion("Arriving").Scale("", (0, 0), (0.5f, 1, Ease.OutBack))).To("Lying", Ended)
        .State("Ending", new Motion("Ending").Fade("", (0, 1), (FadeSeconds, 0)));

    readonly BoardObject ground;
    readonly Image picture;
    readonly Animator animator;

    public GroundModel(BoardCell cell, BoardObject ground) : base(new Node("TerrainEffect", cell.Node) { Size = new(0.95f) })
    {
        this.ground = ground;
        _ = new Group(Node);
        picture = new(Node) { TakesInput = false };
        animator = new(Node, Machine);
    }

    /// <param name="name">The picture of the terrain, fresh or worn.</param>
    public async Task Load(string name)
    {
        await picture.Load(ground.AssetBundle(), name);
        _ = Run(PlayIdleEffects);
    }

    public void Appear()
    {
        animator.Trigger(Arrive);
        SoundManager.PlaySE(GroundEffects.GetSound(ground));
        Play(GroundEffects.Appear(ground));
    }

    public async Task Disappear()
    {
        animator.Trigger(Leave);
        await Seconds(FadeSeconds);
        Node.Destroy();
    }

    async Task PlayIdleEffects()
    {
        while (GroundEffects.Idle(ground) is { Length: > 0 } idleBursts)
        {
            await Seconds(Stage.Random.Between(0.7f, 1.3f));
            Play(idleBursts);
        }
    }

    void Play(Burst[] bursts) => CameraUtil.Play(Node.WorldPosition, ParticleSeconds, bursts);
}
