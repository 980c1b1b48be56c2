using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Music;

/// <summary>A written note, counted in beats from the start of its part.</summary>
public readonly record struct ScoreNote(float Start, float Length, int Pitch, int Step, float Strength, Ornament Ornament);
