using System.Numerics;

namespace Morvesk;

/// <summary>Plays the particles of abilities by their names, on the board or over everything.</summary>
sealed class ParticlePlayer : BattlePart, IParticlePlayer
{
    readonly Dictionary<string, Burst> particles = [];

    public ParticlePlayer(Node node) : base(node)
    {
        Stage.Put<IParticlePlayer>(this);
        Stage.Put(this);
    }

    public void LoadParticle(EffectParticle particle)
    {
        if (particles.TryAdd(particle.name, Movements.Make(particle)))
            _ = Run(() => Stage.Assets.Load<Sprite>("", particle.picture));
    }

    /// <param name="place">In the world.</param>
    /// <param name="rotation">Against the player's view.</param>
    /// <returns>Whether there are such particles.</returns>
    public bool Play(string name, Vector3 place, Vector3 rotation, float seconds)
    {
        if (!particles.TryGetValue(name, out var burst))
            return false;
        CameraUtil.Play(place, seconds, burst with { Rotation = rotation });
        return true;
    }

    /// <param name="place">On the canvas.</param>
    /// <returns>Whether there are such particles.</returns>
    public bool PlayOver(string name, Vector2 place, Vector3 rotation)
    {
        if (!particles.TryGetValue(name, out var burst))
            return false;
        ParticleUI.Play(place, burst with { Rotation = rotation });
        return true;
    }
}
