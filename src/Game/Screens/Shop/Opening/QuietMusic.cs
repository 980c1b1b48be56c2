namespace Morvesk;

/// <summary>Lowers the music while the stage is open, and restores it however the player leaves.</summary>
sealed class QuietMusic(Node node) : GameComponent(node)
{
    const float LowVolume = 0.1f, FullFadeTime = 3, RestoreTime = 1;

    SoundManager? sound;
    float currentVolume;

    protected override void OnStart()
    {
        (sound, currentVolume) = (SoundManager, LocalStore.GetBGM());
        if (currentVolume > LowVolume)
            this.Tween(currentVolume, LowVolume, (currentVolume - LowVolume) * FullFadeTime, SetVolume);
    }

    protected override void OnDestroy()
    {
        // This fade outlives the component.
        if (sound.Alive() is { } music)
            music.Tween(currentVolume, LocalStore.GetBGM(), RestoreTime, music.SetBGMVolume);
    }

    void SetVolume(float volume) => sound!.SetBGMVolume(currentVolume = volume);
}
