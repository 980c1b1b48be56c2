namespace Morvesk.Platform;

/// <summary>Plays nothing, but lasts as long as the sound would, so that code that waits for its end works as usual.</summary>
public sealed class SilentSpeaker(Stage stage) : ISpeaker
{
    public IPlayback Play(AudioClip clip, float volume) =>
        new Playback(stage.Clock, clip.Loops ? double.PositiveInfinity : stage.Clock.RealNow + clip.Seconds);

    sealed class Playback(Clock clock, double end) : IPlayback
    {
        public float Volume { set { } }

        public bool HasEnded => clock.RealNow >= end;

        public void Dispose() { }
    }
}
