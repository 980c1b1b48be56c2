using System.Collections.Concurrent;

namespace Morvesk.Platform.Tests;

public sealed class SoundTests : IDisposable
{
    readonly TestStage test = new() { KeepsErrors = true };
    readonly Sheet sheet = new();
    readonly Ear ear;

    public SoundTests()
    {
        ear = new(sheet);
        test.Stage.Put<ISpeaker>(ear);
        Sounds.Add("sheet", sheet);
    }

    Sounds Sounds => test.Stage.Sounds;

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_latest_music_wins_however_long_it_takes_to_load()
    {
        Sounds.Music.Play("sheet", 1);
        Settle();
        sheet.Slow.Reset();
        Sounds.Music.Play("sheet", 2);
        Sounds.Music.Play("sheet", 3);
        test.Until(() => ear.Heard.Count == 2);
        sheet.Slow.Set();
        Settle();
        test.Seconds(1);
        Assert.Equal("1 ended, 3 at 1", ear.ToString());

        sheet.Slow.Reset();
        Sounds.Music.Play("sheet", 4);
        Sounds.Music.Stop();
        sheet.Slow.Set();
        Settle();
        test.Seconds(1);
        Assert.Equal("1 ended, 3 ended", ear.ToString());
        Assert.Equal(["music sheet 1", "music sheet 2", "music sheet 3", "music sheet 4", "music stops"], test.Journal.Select(entry => entry.Text));
    }

    [Fact]
    public void Music_fades_while_the_next_begins()
    {
        Sounds.Music.Volume = 0.5f;
        Sounds.Music.Play("sheet", 1);
        Settle();
        Assert.Equal("1 at 0", ear.ToString());
        test.Seconds(0.05);
        Assert.Equal("1 at 0.5", ear.ToString());

        Sounds.Music.Play("sheet", 3);
        Settle();
        test.Seconds(1);
        Sounds.Music.Play("sheet", 1);
        test.Seconds(0.25);
        Assert.Equal("1 ended, 3 at 0.25, 1 at 0.5", ear.ToString());
        Sounds.Music.Volume = 1;
        Assert.Equal("1 ended, 3 at 0.5, 1 at 1", ear.ToString());
    }

    [Fact]
    public void At_full_volume_a_sound_is_as_loud_as_it_was_recorded()
    {
        Sounds.Effects.Full = 0.4f;
        Sounds.Effects.Volume = 0.8f;
        Sounds.Effects.Play("sheet", "short");
        Settle();
        Assert.Equal("short at 1", ear.ToString());
        Sounds.Effects.Volume = 0.1f;
        Assert.Equal("short at 0.25", ear.ToString());
    }

    [Fact]
    public void Effects_overlap_and_are_loaded_once()
    {
        for (var i = 0; i < 3; i++)
        {
            Sounds.Effects.Play("sheet", "short");
            Settle();
            test.Frames();
        }
        Assert.Equal("short at 1, short at 1, short at 1", ear.ToString());
        Assert.Equal(1, sheet.Asked);

        for (var i = 0; i < 50; i++)
        {
            Sounds.Effects.Play("sheet", "short");
            test.Frames();
        }
        Assert.Equal(16, ear.Heard.Count(sound => !sound.HasEnded));
    }

    [Fact]
    public void Two_of_a_kind_in_one_frame_are_no_louder_than_one()
    {
        PlayTwo(); // both wait until it is loaded
        Settle();
        Assert.Equal("short at 1", ear.ToString());
        test.Frames();
        PlayTwo();
        Assert.Equal("short at 1, short at 1", ear.ToString());

        Sounds.Effects.Stop();
        PlayTwo(); // the one that leaves is no reason to be silent
        Assert.Equal(3, ear.Heard.Count);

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
        Settle();
        Assert.True(Sounds.Voices.HasEnded);
        Assert.Empty(ear.Heard);
        Assert.Equal(errors, test.Journal.Count(entry => entry.Error is not null));
    }

    [Fact]
    public void Without_a_device_a_sound_lasts_just_as_long()
    {
        test.Stage.Put<ISpeaker>(new Silence(test.Stage));
        Sounds.Voices.Play("sheet", "short");
        Assert.False(Sounds.Voices.HasEnded);
        Settle();
        test.Seconds(0.9);
        Assert.False(Sounds.Voices.HasEnded);
        test.Seconds(0.2);
        Assert.True(Sounds.Voices.HasEnded);
    }

    /// <summary>Until everything has come from its sheet.</summary>
    void Settle() => test.Until(() => !Sounds.IsLoading);

    /// <summary>Numbers are endless music, the even ones slow to load; names are calls of a second.</summary>
    sealed class Sheet : ICueSheet
    {
        readonly ConcurrentDictionary<Recording, Cue> names = new(ReferenceEqualityComparer.Instance);

        public ManualResetEventSlim Slow { get; } = new();

        public int Asked { get; private set; }

        public Cue NameOf(Recording recording) => names[recording];

        public Recording? Find(Cue cue)
        {
            Asked++;
            if (cue.Name is null && cue.Number % 2 == 0)
                Slow.Wait();
            if (cue == "broken")
                throw new InvalidDataException("The file is damaged.");
            if (cue == "none")
                return null;
            var recording = new Recording([new byte[4 * 100]], 4 * 100, Loops: cue.Name is null, Rate: 100);
            names[recording] = cue;
            return recording;
        }
    }

    sealed class Ear(Sheet sheet) : ISpeaker
    {
        public List<Playback> Heard { get; } = [];

        public IPlayback Play(Recording recording, float volume)
        {
            Heard.Add(new(sheet.NameOf(recording)) { Volume = volume });
            return Heard[^1];
        }

        public override string ToString() => string.Join(", ", Heard);
    }

    sealed class Playback(Cue cue) : IPlayback
    {
        public float Volume { get; set; }

        public bool HasEnded { get; private set; }

        public void Dispose() => HasEnded = true;

        public override string ToString() => $"{cue} " + (HasEnded ? "ended" : $"at {Math.Round(Volume, 2)}");
    }
}
