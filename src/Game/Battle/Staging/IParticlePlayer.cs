namespace Morvesk;

public interface IParticlePlayer
{
    /// <summary>Makes the particles of this name ready, once.</summary>
    void LoadParticle(string name);
}
