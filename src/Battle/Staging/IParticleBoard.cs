namespace Morvesk;

public interface IParticleBoard
{
    void Play(BoardParticle kind, UnitParams unit, float seconds);
}

public enum BoardParticle
{
    SUMMON_RARITY_N = 0,
    SUMMON_RARITY_R = 1,
    SUMMON_RARITY_SR = 2,
    SUMMON_RARITY_SSR = 3,
    UNIT_DESTROY = 5,
}
