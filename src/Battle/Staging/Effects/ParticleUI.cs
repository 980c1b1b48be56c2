using System.Numerics;

namespace Morvesk;

/// <summary>Plays effects over cards and panels.</summary>
sealed class ParticleUI : BattlePart, IParticleUI
{
    const float EffectSeconds = 5;

    readonly Node layer;

    public ParticleUI(Node node) : base(node)
    {
        Stage.Register<IParticleUI>(this);
        Stage.Register(this);
        layer = new("Particles", node);
    }

    public void Play(UIParticle kind, UnitParams unit) => Play(kind, unit.GetView().Node.Bounds.Center);

    /// <param name="position">Position on the canvas.</param>
    public void Play(UIParticle kind, Vector2 position) => Play(GetEffectName(kind), position);

    public void Play(string effect, Vector2 position)
    {
        if (EffectTable.Contains(effect))
            Play(effect, position, EffectTable.CreateBursts(effect));
    }

    public void Play(Vector2 position, params Burst[] bursts) => Play("Effect", position, bursts);

    void Play(string name, Vector2 position, Burst[] bursts) => Burst.PlayAndDestroy(new(name, layer) { Position = position }, EffectSeconds, bursts);

    static string GetEffectName(UIParticle kind) => kind switch
    {
        UIParticle.PP_ACCESS => "point",
        UIParticle.PP_CONSUME => "point-spent",
        UIParticle.ORDER_PARTICLE => "order",
        UIParticle.DESTROY_CARD => "burnt",
        UIParticle.DRAW_START => "draw",
        UIParticle.CARD_USE_COMMON => "played",
        >= UIParticle.SUMMON_RARITY_N => $"landing-{kind - UIParticle.SUMMON_RARITY_N + 1}",
        >= UIParticle.CARD_USE_N => $"played-{kind - UIParticle.CARD_USE_N + 1}",
        _ => $"drawn-{kind - UIParticle.DRAW_CARD_N + 1}",
    };
}
