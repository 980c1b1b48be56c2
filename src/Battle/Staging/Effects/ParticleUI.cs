using System.Numerics;

namespace Morvesk;

/// <summary>Plays effects over cards and panels.</summary>
sealed class ParticleUI : BattlePart, IParticleUI
{
    const float Lasting = 5;

    readonly Node layer;

    public ParticleUI(Node node) : base(node)
    {
        Stage.Put<IParticleUI>(this);
        Stage.Put(this);
        layer = new("Particles", node);
    }

    public void Play(UIParticle kind, UnitParams unit) => Play(kind, unit.Look().Node.Bounds.Center);

    /// <param name="place">Position on the canvas.</param>
    public void Play(UIParticle kind, Vector2 place) => Play(NameOf(kind), place);

    public void Play(string effect, Vector2 place)
    {
        if (EffectTable.Knows(effect))
            Play(effect, place, EffectTable.Make(effect));
    }

    public void Play(Vector2 place, params Burst[] bursts) => Play("Effect", place, bursts);

    void Play(string name, Vector2 place, Burst[] bursts) => Burst.Play(new(name, layer) { Position = place }, Lasting, bursts);

    static string NameOf(UIParticle kind) => kind switch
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
