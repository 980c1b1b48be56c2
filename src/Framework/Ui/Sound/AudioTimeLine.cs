namespace Morvesk;

/// <summary>An effect at its time.</summary>
/// <param name="fire_time">In seconds.</param>
/// <param name="one_shot">If not, the sequence waits here for ever.</param>
public sealed record AudioTimeLine(CutSceneSoundID sound_id, float fire_time, bool one_shot = true);
