using Microsoft.Xna.Framework.Audio;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Plays sounds through the machine's sound device.</summary>
sealed class Speaker : ISpeaker
{
    /// <summary>Seconds between checks that the sound device is still there.</summary>
    const float CheckInterval = 3;

    readonly Stage stage;
    readonly SilentSpeaker silence;
    readonly List<Playback> playing = [];

    Speaker(Stage stage)
    {
        (this.stage, silence) = (stage, new(stage));
        stage.RunEachFrame(FramePhase.LateUpdate, Feed);
        stage.Run(Watch);
    }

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
            return new SilentSpeaker(stage);
        }
    }

    public IPlayback Play(AudioClip clip, float volume)
    {
        try
        {
            var playback = new Playback(clip, volume);
            playing.Add(playback);
            return playback;
        }
        catch (InstancePlayLimitException)
        {
            return silence.Play(clip, volume);
        }
    }

    static async Task Watch()
    {
        while (true)
        {
            await Wait.RealSeconds(CheckInterval);
            await Wait.InBackground(SoundDevice.ReconnectIfLost);
        }
    }

    void Feed()
    {
        playing.RemoveAll(static playback => playback.IsDisposed);
        foreach (var playback in playing)
        {
            try
            {
                playback.Feed();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                stage.Log.Error("reading a sound", error);
                playback.StopFeeding();
            }
        }
    }
}
