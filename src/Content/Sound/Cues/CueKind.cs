namespace Morvesk.Content.Sound.Cues;

public enum CueKind
{
    Music,
    Effect,

    /// <summary>A short shout or murmur of a puppet, without words.</summary>
    Call,
}
