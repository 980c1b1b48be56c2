namespace Morvesk;

/// <summary>An effect and the time at which it plays.</summary>
/// <param name="fire_time">In seconds.</param>
/// <param name="one_shot">False makes the sequence wait here for ever.</param>
public sealed record AudioTimeLine(CutSceneSoundID sound_id, float fire_time, bool one_shot = true);
