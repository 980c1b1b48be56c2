using Morvesk.Content.Sound.Cues;

namespace Morvesk.Content.Sound;

/// <summary>Every sound of the game, made from code. The same cue and take always give the same samples.</summary>
public static class Sounds
{
    /// <param name="cue">A number of <see cref="CueList"/>.</param>
    /// <param name="take">The same sound played again, close but not identical; for a call another puppet's voice.</param>
    /// <returns>Null for a number without a sound.</returns>
    public static Pcm? Render(int cue, int take = 0)
    {
        if (CueList.Find(cue) is not { } found)
            return null;

        var clip = found.Render(take);
        clip.Scale(found.Volume);
        return Pcm.From(clip, found.Loops);
    }
}
