using System.Runtime.InteropServices;
using Morvesk.Content.Sound;
using Morvesk.Content.Sound.Cues;
using Xunit;

namespace Morvesk.Content.Tests.Sound;

public class SoundTests
{
    [Fact]
    public void Every_short_sound_is_heard_and_none_is_clipped()
    {
        var wrong = CueList.All.Where(cue => cue.Kind != CueKind.Music).AsParallel().Where(cue =>
            GetPeak(Sounds.Render(cue.Number)!) is < 2000 or > 28000);
        Assert.Empty(wrong.Select(cue => cue.Name));
    }

    [Fact]
    public void Music_is_the_same_each_time_and_loops_without_a_click()
    {
        var music = Sounds.Render(143)!;
        Assert.True(music.Loops);
        Assert.Equal(music.Samples, Sounds.Render(143)!.Samples);

        var frames = MemoryMarshal.Cast<byte, short>(music.Samples.AsSpan());
        var maxStep = 0;
        for (var i = 2; i < frames.Length; i++)
            maxStep = Math.Max(maxStep, Math.Abs(frames[i] - frames[i - 2]));
        Assert.InRange(Math.Abs(frames[0] - frames[^2]), 0, maxStep / 4);
    }

    [Fact]
    public void Each_take_of_a_call_sounds_different() =>
        Assert.NotEqual(Sounds.Render(300, take: 1)!.Samples, Sounds.Render(300, take: 2)!.Samples);

    [Fact]
    public void A_number_without_a_sound_is_silent() => Assert.Null(Sounds.Render(99999));

    [Fact]
    public void All_ids_of_the_game_have_a_sound()
    {
        var ids = Enumerable.Range(2000, 77).Concat(Enumerable.Range(20000, 24));
        Assert.All(ids, id => Assert.Contains(id, GameSounds.Effects));
        var cues = GameSounds.Effects.Values.Concat(GameSounds.Music.Values).Concat(GameSounds.TitleCalls)
            .Concat(Enumerable.Range(10, 30).Select(line => GameSounds.GetCallCue(line * 10)));
        Assert.All(cues, cue => Assert.NotNull(CueList.Find(cue)));
    }

    static int GetPeak(Pcm sound)
    {
        var peak = 0;
        foreach (var value in MemoryMarshal.Cast<byte, short>(sound.Samples.AsSpan()))
            peak = Math.Max(peak, Math.Abs((int)value));
        return peak;
    }
}
