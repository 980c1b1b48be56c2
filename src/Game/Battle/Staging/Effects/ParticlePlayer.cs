using System.Numerics;

namespace Morvesk;

/// <summary>Plays any effect by its name, on the board or over everything.</summary>
sealed class ParticlePlayer : BattlePart, IParticlePlayer
{
    public ParticlePlayer(Node node) : base(node)
    {
        Stage.Put<IParticlePlayer>(this);
        Stage.Put(this);
    }

    /// <summary>All are ready from the start, so this only tells of names that nobody has made.</summary>
    public void LoadParticle(string name)
    {
        if (name.Length > 0 && !EffectTable.Knows(name))
            Stage.Log.Write("effect", $"there is none named {name}");
    }

    /// <returns>Whether there is such an effect.</returns>
    public bool Play(string name, Vector3 place, float seconds)
    {
        CameraUtil.Play(name, place, seconds);
        return EffectTable.Knows(name);
    }

    /// <param name="place">On the canvas.</param>
    public bool PlayOver(string name, Vector2 place)
    {
        ParticleUI.Play(name, place);
        return EffectTable.Knows(name);
    }
}
