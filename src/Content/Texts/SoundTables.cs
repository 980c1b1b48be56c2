using Morvesk.Content.Sound;
using staticdata;

namespace Morvesk.Content.Texts;

/// <summary>Music and effects, by the numbers that the game uses for them. All of them ship with the game.</summary>
static class SoundTables
{
    const int Menu = 1, Battle = 2;

    public static readonly Bgm[] Music =
        [.. GameSounds.Music.Select(sound => new Bgm { ID = sound.Key, cueid = sound.Value, cuesheet = "MainBGM", type = Menu, version = 1 })];

    public static readonly Se[] Effects =
        [.. GameSounds.Effects.Select(sound => new Se { ID = sound.Key, cueid = sound.Value, cuesheet = "MainSE", type = GetKind(sound.Key), version = 1 })];

    static int GetKind(int effect) => effect is > 2020 and < 20000 or > 20006 ? Battle : Menu;
}
