using Microsoft.Xna.Framework.Audio;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Plays sounds through the machine's sound device.</summary>
sealed class Speaker(Stage stage) : ISpeaker
{
    readonly Silence silence = new(stage);

    /// <summary>A machine without a sound device gets a silent speaker and a line in the log.</summary>
    public static ISpeaker Open(Stage stage)
    {
        try
        {
            SoundEffect.Initialize();
            return new Speaker(stage);
        }
        catch (Exception error) when (error is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            stage.Log.Write("sound", $"There is no sound device, so everything stays silent: {error.Message}");
            return new Silence(stage);
        }
    }

    public IPlayback Play(Recording recording, float volume)
    {
        var sound = new SoundEffect(recording.Samples, recording.Rate, AudioChannels.Stereo);
        var instance = sound.CreateInstance();
        (instance.Volume, instance.IsLooped) = (volume, recording.Loops);
        try
        {
            instance.Play();
            return new Playback(sound, instance);
        }
        catch (InstancePlayLimitException)
        {
            sound.Dispose();
            return silence.Play(recording, volume);
        }
    }

    sealed class Playback(SoundEffect sound, SoundEffectInstance instance) : IPlayback
    {
        public float Volume { set => instance.Volume = value; }

        public bool HasEnded => instance.State == SoundState.Stopped;

        public void Dispose()
        {
            instance.Dispose();
            sound.Dispose();
        }
    }
}
