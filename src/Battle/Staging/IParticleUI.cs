namespace Morvesk;

public interface IParticleUI
{
    /// <summary>Plays an effect over the unit's card.</summary>
    void Play(UIParticle kind, UnitParams unit);
}

public enum UIParticle
{
    PP_ACCESS,
    PP_CONSUME,
    ORDER_PARTICLE,
    DESTROY_CARD,
    DRAW_CARD_N,
    DRAW_CARD_R,
    DRAW_CARD_SR,
    DRAW_CARD_SSR,
    DRAW_CARD_DR,
    DRAW_START,
    CARD_USE_COMMON,
    CARD_USE_N,
    CARD_USE_R,
    CARD_USE_SR,
    CARD_USE_SSR,
    CARD_USE_DR,
    SUMMON_RARITY_N,
    SUMMON_RARITY_R,
    SUMMON_RARITY_SR,
    SUMMON_RARITY_SSR,
    SUMMON_RARITY_DR,
}
