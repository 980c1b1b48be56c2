using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Plays the particles of abilities by name, on the board or in front of everything.</summary>
sealed class ParticlePlayer : BattlePart, IParticlePlayer
{
    readonly Dictionary<string, EffectParticle> particles = [];

    public ParticlePlayer(Node node) : base(node)
    {
        Stage.Put<IParticlePlayer>(this);
        Stage.Put(this);
        // The first effect of a battle must not wait for its pictures.
        _ = Run(LoadAll);
    }

    public void LoadParticle(EffectParticle particle)
    {
        if (particles.TryAdd(particle.name, particle))
            _ = Run(() => Stage.Assets.Load<Sprite>("", particle.picture));
    }

    async Task LoadAll()
    {
        foreach (var timeline in await Stage.Assets.LoadAll<string>("particledirector-bundle@v1"))
        {
            foreach (var particle in Json.Read<AbilityPlayBase>(timeline).particleObject)
                LoadParticle(particle);
        }
    }

    /// <param name="place">Position in the world.</param>
    /// <param name="rotation">Relative to the player's view.</param>
    /// <param name="side">The side whose points they fly to, if they do.</param>
    /// <returns>Whether particles with this name exist.</returns>
    public bool Play(string name, Vector3 place, Vector3 rotation, float seconds, Actor side)
    {
        if (!particles.TryGetValue(name, out var particle))
            return false;
        CameraUtil.Play(place, seconds, Movements.Make(particle, CameraUtil.WayTo(CanvasUI.PlaceOfPoints(side), place)) with { Rotation = rotation });
        return true;
    }

    /// <param name="place">Position on the canvas.</param>
    /// <inheritdoc cref="Play"/>
    public bool PlayOver(string name, Vector2 place, Vector3 rotation, Actor side)
    {
        if (!particles.TryGetValue(name, out var particle))
            return false;
        ParticleUI.Play(place, Movements.Make(particle, CanvasUI.PlaceOfPoints(side) - place) with { Rotation = rotation });
        return true;
    }
}
