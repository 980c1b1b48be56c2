using Morvesk.Content.Sound;
using Morvesk.Content.Sound.Cues;

namespace Morvesk.ArtSheets;

static class SoundFiles
{
    public static int Save(string folder, string[] names)
    {
        Directory.CreateDirectory(folder);
        foreach (var cue in CueList.All.Where(cue => names.Length == 0 || names.Contains(cue.Name)))
        {
            var sound = Sounds.Render(cue.Number)!;
            using var file = new BinaryWriter(File.Create(Path.Combine(folder, $"{cue.Number}-{cue.Name}.wav")));
            file.Write("RIFF"u8);
            file.Write(36 + sound.Samples.Length);
            file.Write("WAVEfmt "u8);
            file.Write(16);
            file.Write((short)1);
            file.Write((short)Pcm.Channels);
            file.Write(Pcm.SampleRate);
            file.Write(Pcm.SampleRate * Pcm.Channels * sizeof(short));
            file.Write((short)(Pcm.Channels * sizeof(short)));
            file.Write((short)(8 * sizeof(short)));
            file.Write("data"u8);
            file.Write(sound.Samples.Length);
            file.Write(sound.Samples);
            Console.WriteLine($"{cue.Number} {cue.Name}: {sound.Length.TotalSeconds:0.0} s{(sound.Loops ? ", loops" : "")}");
        }
        return 0;
    }
}
