namespace Morvesk;

public interface IParticleUI
{
    /// <summary>Over the unit's card.</summary>
    void Play(UIParticle kind, UnitParams unit);
}

public enum UIParticle
{
    DRAW_START = 9,
}
