namespace Morvesk;

public interface IParticlePlayer
{
    /// <summary>Prepares particles to be played by name, once each.</summary>
    void LoadParticle(EffectParticle particle);
}
