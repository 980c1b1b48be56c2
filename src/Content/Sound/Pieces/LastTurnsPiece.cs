using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>The sand runs out: a ticking block, a heart under it, and one short call that climbs a tone each time.</summary>
public static class LastTurnsPiece
{
    const string Climb = """
        6_ 6_ 1'_ 6_ 2' 1' | 6_ 6_ 1'_ 6_ 3' - | 1'_ 1'_ 2'_ 1'_ 3' 2' | 1'_ 1'_ 2'_ 1'_ 5' - |
        2'_ 2'_ 3'_ 2'_ 5' 3' | 2'_ 2'_ 3'_ 2'_ 6' - | 5'_ 3'_ 2'_ 3'_ 1'_ 2'_ 6_ 1'_ | 6 - - 0 |
        """;

    const string ClimbRoots = "6,, 6,, 1, 1, 2, 2, 5,, 6,,";
    const string Tick = "mp 3_ 1_ 3_ 1_ 3_ 1_ 3_ 1_";
    const string Heart = "1_ 1_ 0 1_ 1_ 0";

    public static Piece Create()
    {
        var lute = new Lute { Pan = -0.3f, Volume = 0.95f };
        var fiddle = new Fiddle { Pan = 0.2f, Volume = 0.6f };
        var dulcimer = new Dulcimer { Pan = 0.45f, Volume = 0.6f };
        var bass = new Zither { Volume = 0.6f };
        var drum = new BigDrum { ReverbLevel = 0.3f };
        var block = new Woodblock { Pan = 0.5f, Volume = 0.3f };
        var gong = new Gong(small: true) { Pan = -0.5f, Volume = 0.3f, ReverbLevel = 0.5f };

        return new Piece(57, 4, 138)
        {
            new Section("6, 6,") { { block, Tick }, { drum, "mf " + Heart } },
            new Section(ClimbRoots) { { lute, "mf " + Climb }, { bass, "mp up A 0 0 B" }, { block, Tick }, { drum, "mf " + Heart } },
            new Section("6,, 6,, 6,, 6,, 5,, 5,, 6,, 6,,")
            {
                { fiddle, "mf< 3'^ - - - | - - 5'_ 3'_ 2' | f> 3' - - - | - - 0 0 | mf 2' - - - | - - 3'_ 2'_ 1' | 6 - - - | - - 0 0" },
                { dulcimer, "mp up A_ B_ A_ B_ A_ B_ A_ B_" },
                { bass, "mf up A - - -" },
                { drum, "mf " + Heart },
            },
            new Section(ClimbRoots)
            {
                { fiddle, "f " + Climb },
                { dulcimer, "mf up " + Climb },
                { lute, "mp up up A_ A_ B_ A_ C_ A_ B_ A_" },
                { bass, "mf up A 0 0 B" },
                { block, Tick },
                { drum, "f " + Heart + " | 1!_ 1_ 5_ 5_ 1_ 1_ 5" },
                { gong, "mp 0 0 0 0 | 0 0 0 1" },
            },
            new Section("6,, 5,, 6,, 6,, 6,, 5,, 6,, 6,,")
            {
                { lute, "mf up 6~ - - - | 5~ - 3_ 5_ 2 | 6_ 0_ 0 0 0 | 0 0 0 0 | 1'~ - - - | 2'~ - 1'_ 2'_ 5 | 6_ 0_ 0 0 0 | 0 0 0 0" },
                { block, Tick },
                { drum, "mf 1 0 0 0 | 0 0 0 5_ 5_ | " + Heart + " | " + Heart },
            },
        };
    }
}
