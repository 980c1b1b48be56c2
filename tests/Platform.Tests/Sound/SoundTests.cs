using System.Collections.Concurrent;

namespace Morvesk.Platform.Tests;

public sealed class SoundTests : IDisposable
{
    readonly TestStage test = new() { AllowsErrors = true };
    readonly Sheet sheet = new();
    readonly RecordingSpeaker speaker;

    public SoundTests()
    {
        speaker = new(sheet);
        test.Stage.Register<ISpeaker>(speaker);
        Sounds.Add("sheet", sheet);
    }

    Sounds Sounds => test.Stage.Sounds;

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_latest_music_wins_however_long_it_takes_to_load()
    {
        Sounds.Music.Play("sheet", 1);
        WaitUntilLoaded();
        sheet.Gate.Reset();
        Sounds.Music.Play("sheet", 2);
        Sounds.Music.Play("sheet", 3);
        test.RunUntil(() => speaker.Playbacks.Count == 2);
        sheet.Gate.Set();
        WaitUntilLoaded();
        test.RunSeconds(1);
        Assert.Equal("1 ended, 3 at 1", speaker.ToString());

        sheet.Gate.Reset();
        Sounds.Music.Play("sheet", 4);
        Sounds.Music.Stop();
        sheet.Gate.Set();
        WaitUntilLoaded();
        test.RunSeconds(1);
        Assert.Equal("1 ended, 3 ended", speaker.ToString());
        Assert.Equal(["music sheet 1", "music sheet 2", "music sheet 3", "music sheet 4", "music stops"], test.Journal.Select(entry => entry.Text));
    }

    [Fact]
    public void Music_fades_while_the_next_begins()
    {
        Sounds.Music.Volume = 0.5f;
        Sounds.Music.Play("sheet", 1);
        WaitUntilLoaded();
        Assert.Equal("1 at 0", speaker.ToString());
        test.RunSeconds(0.05);
        Assert.Equal("1 at 0.5", speaker.ToString());

        Sounds.Music.Play("sheet", 3);
        WaitUntilLoaded();
        test.RunSeconds(1);
        Sounds.Music.Play("sheet", 1);
        test.RunSeconds(0.25);
        Assert.Equal("1 ended, 3 at 0.25, 1 at 0.5", speaker.ToString());
        Sounds.Music.Volume = 1;
        Assert.Equal("1 ended, 3 at 0.5, 1 at 1", speaker.ToString());
    }

    [Fact]
    public void At_full_volume_a_sound_is_as_loud_as_it_was_recorded()
    {
        Sounds.Effects.ReferenceVolume = 0.4f;
        Sounds.Effects.Volume = 0.8f;
        Sounds.Effects.Play("sheet", "short");
        WaitUntilLoaded();
        Assert.Equal("short at 1", speaker.ToString());
        Sounds.Effects.Volume = 0.1f;
        Assert.Equal("short at 0.25", speaker.ToString());
    }

    [Fact]
    public void Effects_overlap_and_are_loaded_once()
    {
        for (var i = 0; i < 3; i++)
        {
            Sounds.Effects.Play("sheet", "short");
            WaitUntilLoaded();
            test.RunFrames();
        }
        Assert.Equal("short at 1, short at 1, short at 1", speaker.ToString());
        Assert.Equal(1, sheet.RequestCount);

        for (var i = 0; i < 50; i++)
        {
            Sounds.Effects.Play("sheet", "short");
            test.RunFrames();
        }
        Assert.Equal(16, speaker.Playbacks.Count(sound => !sound.HasEnded));
    }

    [Fact]
    public void Two_of_a_kind_in_one_frame_are_no_louder_than_one()
    {
        PlayTwo(); // both wait until it is loaded
        WaitUntilLoaded();
        Assert.Equal("short at 1", speaker.ToString());
        test.RunFrames();
        PlayTwo();
        Assert.Equal("short at 1, short at 1", speaker.ToString());

        Sounds.Effects.Stop();
        PlayTwo(); // the one that leaves is no reason to be silent
        Assert.Equal(3, speaker.Playbacks.Count);

        void PlayTwo()
        {
            Sounds.Effects.Play("sheet", "short");
            Sounds.Effects.Play("sheet", "short");
        }
    }

    [Theory]
    [InlineData("sheet", "none", 0)]
    [InlineData("other", "short", 0)]
    [InlineData("sheet", "broken", 1)]
    public void What_cannot_be_played_is_silent_and_over_at_once(string name, string cue, int errors)
    {
        Sounds.Voices.Play(name, cue);
        WaitUntilLoaded();
        Assert.True(Sounds.Voices.HasEnded);
        Assert.Empty(speaker.Playbacks);
        Assert.Equal(errors, test.Journal.Count(entry => entry.Error is not null));
    }

    [Fact]
    public void Without_a_device_a_sound_lasts_just_as_long()
    {
        test.Stage.Register<ISpeaker>(new SilentSpeaker(test.Stage));
        Sounds.Voices.Play("sheet", "short");
        Assert.False(Sounds.Voices.HasEnded);
        WaitUntilLoaded();
        test.RunSeconds(0.9);
        Assert.False(Sounds.Voices.HasEnded);
        test.RunSeconds(0.2);
        Assert.True(Sounds.Voices.HasEnded);
    }

    /// <summary>Until everything has come from its sheet.</summary>
    void WaitUntilLoaded() => test.RunUntil(() => !Sounds.IsLoadingClips);

    /// <summary>Numbers are endless music, the even ones slow to load; names are calls of a second.</summary>
    sealed class Sheet : ICueSheet
    {
        readonly ConcurrentDictionary<AudioClip, Cue> cues = new(ReferenceEqualityComparer.Instance);

        public ManualResetEventSlim Gate { get; } = new();

        public int RequestCount { get; private set; }

        public Cue GetCue(AudioClip clip) => cues[clip];

        public AudioClip? Find(Cue cue)
        {
            RequestCount++;
            if (cue.Name is null && cue.Number % 2 == 0)
                Gate.Wait();
            if (cue == "broken")
                throw new InvalidDataException("The file is damaged.");
            if (cue == "none")
                return null;
            var clip = new AudioClip([new byte[4 * 100]], 4 * 100, Loops: cue.Name is null, SampleRate: 100);
            cues[clip] = cue;
            return clip;
        }
    }

    sealed class RecordingSpeaker(Sheet sheet) : ISpeaker
    {
        public List<Playback> Playbacks { get; } = [];

        public IPlayback Play(AudioClip clip, float volume)
        {
            Playbacks.Add(new(sheet.GetCue(clip)) { Volume = volume });
            return Playbacks[^1];
        }

        public override string ToString() => string.Join(", ", Playbacks);
    }

    sealed class Playback(Cue cue) : IPlayback
    {
        public float Volume { get; set; }

        public bool HasEnded { get; private set; }

        public void Dispose() => HasEnded = true;

        public override string ToString() => $"{cue} " + (HasEnded ? "ended" : $"at {Math.Round(Volume, 2)}");
    }
}
