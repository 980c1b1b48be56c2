namespace Morvesk.Gallery;

/// <summary>Music, effects and calls by number, with their volumes.</summary>
static class SoundPage
{
    public static void Build(Node page)
    {
        var sounds = page.Stage.Sounds;
        var column = page.Box(600, 900).Parchment().Column(20);
        foreach (var (name, player, sheet, cues) in ((string, SoundPlayer, string, int[])[])
        [
            ("Music", sounds.Music, "MainBGM", [104, 102, 110]), ("Effects", sounds.Effects, "MainSE", [200, 206, 227]), ("Calls", sounds.Voices, "MainVoice", [0, 1, 2]),
        ])
        {
            column.Heading(name);
            var volume = column.Slider($"Slider_{name}");
            volume.Max = player.ReferenceVolume;
            volume.Value.Value = player.Volume;
            volume.Value.Subscribe(value => player.Volume = value).DisposeWith(page);
            var row = column.Row();
            foreach (var cue in cues)
                row.DarkButton($"Button_{name}_{cue}", $"{cue}", "", () => player.Play(sheet, cue), width: 160);
        }
        column.DarkButton("Button_Silence", "Silence", "", sounds.Music.Stop);
    }
}
