using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>Two champions ride out. Lute and fiddle strike at each other in short phrases, the stage drums count the blows, and both hold their breath once.</summary>
public static class DuelPiece
{
    const string Strikes = """
        6_ 6_ 6_ 1'_ 6 3 | 5_ 6_ 5_ 3_ 6 0 | 0 0 0 0 | 0 0 0 0 |
        1'_ 1'_ 1'_ 2'_ 1' 5 | 6_ 1'_ 6_ 5_ 3 0 | 0 0 0 0 | 0 0 0 0 |
        """;

    const string Answers = """
        0 0 0 0 | 0 0 0 0 | 3' - 2'_ 1'_ 6 | 1'_ 2'_ 1'_ 6_ 5 0 |
        0 0 0 0 | 0 0 0 0 | 5' - 3'_ 2'_ 1' | 2'_ 3'_ 1'_ 5_ 6 0 |
        """;

    const string Locked = """
        3'_ 3'_ 2'_ 3'_ 5' 3' | 2'_ 2'_ 1'_ 2'_ 3' 2' | 1'_ 2'_ 3'_ 1'_ 2'_ 1'_ 6 | 5_ 6_ 1'_ 2'_ 3' - |
        6' 5'_ 3'_ 5' 2' | 3'_ 5'_ 3'_ 2'_ 1' 6 | 1'_ 2'_ 1'_ 6_ 5 5_ 3_ | 6 - - 0 |
        """;

    const string StrikeRoots = "6,, 6,, 6,, 5,, 1, 6,, 1, 6,,";
    const string LockedRoots = "6,, 5,, 6,, 1, 6,, 1, 5,, 6,,";

    public static Piece Create()
    {
        var lute = new Lute { Pan = -0.45f };
        var fiddle = new Fiddle { Pan = 0.45f, Volume = 0.65f };
        var bass = new Zither { Volume = 0.6f };
        var drum = new BigDrum { ReverbLevel = 0.3f };
        var small = new SmallDrum { Pan = 0.15f, Volume = 0.5f };
        var gong = new Gong(small: true) { Pan = -0.2f, Volume = 0.3f, ReverbLevel = 0.45f };
        var cymbals = new Cymbals { Pan = 0.3f, Volume = 0.35f, ReverbLevel = 0.4f };

        return new Piece(58, 4, 124)
        {
            new Section("6,, 6,, 6,, 6,,")
            {
                { small, "mf 1 0 1 0 | 1 1 1 1 | mp< 1_ 1_ 1_ 1_ 1_ 1_ 1_ 1_ | f 1~ - - 0" },
                { gong, "mf 1 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 0 1" },
                { cymbals, "mp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 0 1x" },
            },
            new Section(StrikeRoots)
            {
                { lute, "f up " + Strikes },
                { fiddle, "f " + Answers },
                { bass, "mf up A 0 0 B" },
                { drum, "mf 1 0 0 5_ 5_" },
                { small, "mp 0 1 0 0 | 0 1_ 1_ 0 5" },
            },
            new Section(StrikeRoots)
            {
                { fiddle, "f up " + Strikes },
                { lute, "f " + Answers },
                { bass, "mf up A_ A_ 0 B_ B_ 0" },
                { drum, "f 1 0_ 5_ 0 5 | 1 5_ 5_ 0 1x" },
                { gong, "mp 0 0 0 0 | 0 0 0 1x" },
            },
            new Section("6,, 6,, 6,, 6,,")
            {
                { lute, "mf< up 6~ - - - | f 6~ - - 0 | 0 0 0 0 | 0 0 0 0" },
                { drum, "mp 0 0 0 0 | 0 0 0 1! | 0 0 0 0 | 0 0 mf 5_ 5_ 5_ 5_" },
                { gong, "mf 0 0 0 0 | 0 0 0 1 | 0 0 0 0 | 0 0 0 0" },
            },
            new Section(LockedRoots)
            {
                { fiddle, "f " + Locked },
                { lute, "mf up A_ B_ C_ B_ A_ B_ C_ B_" },
                { bass, "mf up A 0 B 0" },
                { drum, "f 1! 0_ 5_ 1 5 | 1! 5_ 5_ 1 5" },
                { small, "mp 0 1_ 1_ 0 1" },
            },
            new Section(LockedRoots, slowdown: 0.15f)
            {
                { lute, "f " + Locked },
                { fiddle, "mf 3' - - - | 2' - - - | 1' - 6 - | 5 - - - | 6 - - - | 1' - - - | 5 - - - | 6 - - 0" },
                { bass, "mf up A 0 B 0" },
                { drum, "f 1! 0_ 5_ 1 5 | 1! 5_ 5_ 1 5" },
                { cymbals, "mp 0 0 0 1x | 0 0 0 0" },
            },
        };
    }
}
