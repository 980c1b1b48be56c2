using staticdata;

namespace Morvesk;

/// <summary>All sound of the game, by the numbers of the sound tables. 0 plays nothing, and stops nothing.</summary>
public sealed partial class SoundManager(Node node) : SingletonComponent<SoundManager>(node), IBattleSound
{
    // The actual volumes at the player's highest setting. There, sounds are as loud as they were recorded.
    const float BGMRate = 0.2f, SERate = 0.4f, VoiceRate = 0.8f;

    const int None = -1, TitleCallCount = 5;

    static readonly string[] ShippedSheets = ["MainBGM", "MainSE", MainVoice];
    const string MainVoice = "MainVoice";

    /// <summary>The music that was requested last, and the one that plays until that is loaded.</summary>
    int nowBGM = None, playingBGM = None;

    Sounds Sounds => Stage.Sounds;

    /// <summary>Loads the sounds that ship with the game.</summary>
    public async Task Init()
    {
        (Sounds.Music.ReferenceVolume, Sounds.Effects.ReferenceVolume, Sounds.Voices.ReferenceVolume) = (BGMRate, SERate, VoiceRate);
        foreach (var sheet in ShippedSheets)
            await LoadSheet(sheet, "");
    }

    public void SetBGMVolume(float volume) => Sounds.Music.Volume = volume * BGMRate;
    public void SetSEVolume(float volume) => Sounds.Effects.Volume = volume * SERate;
    public void SetVoiceVolume(float volume) => Sounds.Voices.Volume = volume * VoiceRate;

    /// <summary>The volume after scaling: music goes up to 0.2.</summary>
    public float GetBGMVolume() => Sounds.Music.Volume;
    public float GetSEVolume() => Sounds.Effects.Volume;
    public float GetVoiceVolume() => Sounds.Voices.Volume;

    /// <summary>Music that is already playing goes on. Of several requests the latest wins.</summary>
    public void PlayBGM(int id)
    {
        if (id == nowBGM)
            return;
        if (Data.Sound.GetBgmData(id) is not { } music)
        {
            SoundError(id);
            return;
        }
        nowBGM = id;
        Run(async () =>
        {
            await LoadSheet(music.cuesheet, music.AssetBundle());
            if (nowBGM != id || playingBGM == id)
                return;
            playingBGM = id;
            Sounds.Music.Play(music.cuesheet, music.cueid);
        });
    }

    public void PlayLeaderBGM(int leaderid) => PlayBGM(leaderid switch
    {
        100001 => BGM.XiangYu,
        100171 or 100981 => BGM.LiuBang,
        100321 => BGM.ZhugeLiang,
        100491 => BGM.CaoCao,
        100661 => BGM.YuJi,
        100821 => BGM.WangJian,
        101141 => BGM.SimaYi,
        _ => BGM.Menus,
    });

    public void StopBGM()
    {
        nowBGM = playingBGM = None;
        Sounds.Music.Stop();
    }

    public void PlaySE(int id)
    {
        if (Sounds.Effects.Volume > 0 && FindSE(id) is { } effect)
            Sounds.Effects.Play(effect.cuesheet, effect.cueid);
    }

    public void StopSE() => Sounds.Effects.Stop();

    /// <summary>Sounds of cut-scenes are heard whatever the volume of the effects.</summary>
    public void CutscenePlaySound(CutSceneSoundID id)
    {
        if (FindSE((int)id) is { } effect)
            Sounds.CutScenes.Play(effect.cuesheet, effect.cueid);
    }

    /// <summary>Greets the player at the title, then begins the music.</summary>
    public void PlayTitleCall()
    {
        Sounds.Voices.Play(MainVoice, Stage.Random.Next(TitleCallCount));
        var before = nowBGM;
        Run(async () =>
        {
            await Until(() => Sounds.Voices.HasEnded);
            // The next screen may have begun music of its own.
            if (nowBGM == before)
                PlayBGM(BGM.Menus);
        });
    }

    /// <summary>Plays a sample for setting the volume.</summary>
    public void PlayOptionCall() => Sounds.Voices.Play(MainVoice, 0);

    /// <summary>Loads the sheet of effects whose name contains this text.</summary>
    public async Task LoadSeReady(string name)
    {
        if (Array.Find(SD.sd_Se, row => row.cuesheet.Contains(name)) is { } effect)
            await LoadSheet(effect.cuesheet, effect.AssetBundle());
    }

    async Task LoadSheet(string name, string bundle)
    {
        if (!Sounds.HasSheet(name))
            await AddSheetData(name, bundle);
    }

    async Task AddSheetData(string name, string bundle)
    {
        if (await Stage.Assets.Load<ICueSheet>(bundle, name, owner: this) is { } sheet)
            Sounds.Add(name, sheet);
    }

    Se? FindSE(int id)
    {
        var effect = Data.Sound.GetSeData(id);
        if (effect is null)
            SoundError(id);
        return effect;
    }

    void SoundError(int id)
    {
        if (id != 0)
            Stage.Log.Error("playing a sound", new KeyNotFoundException($"**none sound data id:{id}"));
    }
}
