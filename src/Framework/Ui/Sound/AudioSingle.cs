namespace Morvesk;

/// <summary>Plays an effect when a clip of its object calls it.</summary>
public sealed class AudioSingle(Node node) : GameComponent(node)
{
    /// <param name="id">One of <see cref="CutSceneSoundID"/>; clips know whole numbers only.</param>
    public void PlaySE(int id) => SoundManager.PlaySE(id);
}
