using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Plays the particles of abilities by name, on the board or in front of everything.</summary>
sealed class ParticlePlayer : BattlePart, IParticlePlayer
{
    readonly Dictionary<string, EffectParticle> particles = [];

    public ParticlePlayer(Node node) : base(node)
    {
        Stage.Register<IParticlePlayer>(this);
        Stage.Register(this);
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

    /// <param name="position">Position in the world.</param>
    /// <param name="rotation">Relative to the player's view.</param>
    /// <param name="side">The side whose points they fly to, if they do.</param>
    /// <returns>Whether particles with this name exist.</returns>
    public bool Play(string name, Vector3 position, Vector3 rotation, float seconds, Actor side)
    {
        if (!particles.TryGetValue(name, out var particle))
            return false;
        CameraUtil.Play(position, seconds,
            ParticleMovements.CreateBurst(particle, CameraUtil.GetEffectPathTo(CanvasUI.GetPointsPosition(side), position)) with { Rotation = rotation });
        return true;
    }

    /// <param name="position">Position on the canvas.</param>
    /// <inheritdoc cref="Play"/>
    public bool PlayOnCanvas(string name, Vector2 position, Vector3 rotation, Actor side)
    {
        if (!particles.TryGetValue(name, out var particle))
            return false;
        ParticleUI.Play(position, ParticleMovements.CreateBurst(particle, CanvasUI.GetPointsPosition(side) - position) with { Rotation = rotation });
        return true;
    }
}
