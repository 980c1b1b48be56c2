namespace Morvesk;

/// <summary>Lowers the music while the stage is open, and restores it however the player leaves.</summary>
sealed class QuietMusic(Node node) : GameComponent(node)
{
    const float Low = 0.1f, SecondsForAll = 3, ReturnTime = 1;

    SoundManager? sound;
    float heard;

    protected override void OnStart()
    {
        (sound, heard) = (SoundManager, LocalStore.GetBGM());
        if (heard > Low)
            this.Tween(heard, Low, (heard - Low) * SecondsForAll, SetVolume);
    }

    protected override void OnDestroy()
    {
        // This fade outlives the component.
        if (sound.Alive() is { } music)
            music.Tween(heard, LocalStore.GetBGM(), ReturnTime, music.SetBGMVolume);
    }

    void SetVolume(float volume) => sound!.SetBGMVolume(heard = volume);
}
