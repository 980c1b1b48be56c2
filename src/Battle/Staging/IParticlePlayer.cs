namespace Morvesk;

public interface IParticlePlayer
{
    /// <summary>Makes particles ready under their name, once.</summary>
    void LoadParticle(EffectParticle particle);
}
