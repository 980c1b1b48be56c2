using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>Whispers in the tent. A low pulse that stumbles, a fiddle that will not settle: it rests on step 3, the most restless of the five.</summary>
public static class StoryTensePiece
{
    const string Whisper = """
        3 - - 5_ 3_ | 2 - 3 0 | 6 - - 1'_ 6_ | 5_ 6_ 3 - 0 |
        1' - 6_ 5_ 6 | 3 - 5_ 3_ 2 | 1_ 2_ 3_ 5_ 2 1 | 3 - - 0 |
        """;

    const string WhisperRoots = "3,, 3,, 6,, 3,, 6,, 3,, 1, 3,,";
    const string Pulse = "mp A_ 0_ A_ A_ 0_ A_ B_ 0_ | A_ 0_ A_ 0_ A_ 0_ 0";

    public static Piece Create()
    {
        var fiddle = new Fiddle { Pan = 0.2f, Volume = 0.6f, ReverbLevel = 0.45f };
        var bass = new Lute { Pan = -0.3f, Volume = 0.9f };
        var zither = new Zither { Pan = -0.1f, Volume = 0.5f, ReverbLevel = 0.4f };
        var dulcimer = new Dulcimer { Pan = 0.5f, Volume = 0.35f, ReverbLevel = 0.5f };
        var organ = new MouthOrgan { Pan = -0.5f, Volume = 0.25f, ReverbLevel = 0.6f };
        var drum = new BigDrum { Volume = 0.7f, ReverbLevel = 0.5f };
        var block = new Woodblock { Pan = 0.4f, Volume = 0.25f, ReverbLevel = 0.6f };

        return new Piece(62, 4, 84)
        {
            new Section("3,, 3,,") { { bass, Pulse }, { drum, "p 1 0 0 0 | 0 0 0 5_ 1_" } },
            new Section(WhisperRoots) { { fiddle, "mp " + Whisper }, { bass, Pulse }, { drum, "p 1 0 0 0 | 0 0 0 5_ 1_" } },
            new Section("6,, 6,, 3,, 3,, 2, 2, 3,, 3,,")
            {
                { zither, "mp 6~ - - - | 0 0 3'_ 1'_ 6 | 5~ - - - | 0 0 6_ 5_ 3 | 2~ - - - | 0 0 5_ 3_ 2 | 3~ - - - | 0 0 0 0" },
                { organ, "p< up B+C - - - | mp> B+C - - 0" },
                { drum, "p 1 0 0 1 | 0 0 0 0" },
                { block, "pp 0 0 3_ 3_ 3 | 0 0 0 0" },
            },
            new Section(WhisperRoots)
            {
                { fiddle, "mf up " + Whisper },
                { dulcimer, "pp up A_ B_ A_ B_ A_ B_ A_ B_" },
                { bass, Pulse },
                { drum, "mp 1 0_ 1_ 0 5 | 1 0 0 5_ 5_" },
            },
            new Section("6,, 3,, 3,, 3,,", slowdown: 0.2f)
            {
                { fiddle, "mp 1' - 6_ 5_ 6 | 3 - - - | 0 0 0 0 | 0 0 0 0" },
                { bass, "mp A 0 A_ 0_ 0 | A 0 A_ 0_ 0 | A 0 0 0 | A 0 0 0" },
                { drum, "p 1 0 0 0" },
            },
        };
    }
}
