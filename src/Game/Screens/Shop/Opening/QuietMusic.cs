namespace Morvesk;

/// <summary>Lowers the music for as long as the stage is there, whichever way the player leaves it.</summary>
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
        // Its return outlives this.
        if (sound.Alive() is { } music)
            music.Tween(heard, LocalStore.GetBGM(), ReturnTime, music.SetBGMVolume);
    }

    void SetVolume(float volume) => sound!.SetBGMVolume(heard = volume);
}
