using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>
/// All is thrown in. It uses the bitter tones of the old shadow-play singers: steps 3 and 6 give way to 4 and a lowered 7, and the lines fall back on 5.
/// </summary>
public static class BattleStormPiece
{
    const string Storm = """
        5 5_ 7b_ 1' 2' | 4'_ 2'_ 1'_ 7b_ 1' - | 2' 2'_ 4'_ 5' 4'_ 2'_ | 1'_ 2'_ 1'_ 7b_ 5 - |
        5 5_ 7b_ 1' 2' | 4'_ 5'_ 4'_ 2'_ 4' - | 2'_ 1'_ 7b_ 1'_ 2' 7b_ 6_ | 5 - - 0 |
        """;

    const string Lament = """
        2'~ - 1'~ - | 7b_ 1'_ 2'_ 7b_ 5 - | 4'~ - 2'~ - | 1'_ 2'_ 4'_ 2'_ 1' - |
        5'. 4'_ 2'_ 4'_ 1'_ 2'_ | 7b. 1'_ 7b_ 5_ 4_ 5_ | 7b_ 1'_ 2'_ 4'_ 2'_ 1'_ 7b_ 6_ | 5 - - 0 |
        """;

    const string StormRoots = "5,, 1, 5,, 5,, 5,, 4, 5,, 5,,";
    const string LamentRoots = "5,, 5,, 4, 1, 5,, 5,, 5,, 5,,";
    const string Thunder = "1! 0_ 5_ 1 5 | 1! 0_ 5_ 1 0 | 1! 5_ 5_ 1 5 | 1!_ 1_ 5 0_ 5_ 5_ 5_";
    const string Drive = "A_ A_ B_ A_ C_ A_ B_ A_";

    public static Piece Create()
    {
        var fiddle = new Fiddle { Pan = 0.2f, Volume = 0.6f };
        var flute = new Flute { Pan = 0.4f, Volume = 0.65f, ReverbLevel = 0.4f };
        var lute = new Lute { Pan = -0.35f, Volume = 0.95f };
        var dulcimer = new Dulcimer { Pan = 0.45f, Volume = 0.55f };
        var bass = new Zither { Pan = -0.1f, Volume = 0.36f };
        var drum = new BigDrum { ReverbLevel = 0.3f };
        var small = new SmallDrum { Pan = 0.3f, Volume = 0.45f };
        var cymbals = new Cymbals { Pan = -0.45f, Volume = 0.4f, ReverbLevel = 0.4f };
        var gong = new Gong { Pan = 0.3f, Volume = 0.4f, ReverbLevel = 0.5f };

        return new Piece(60, 4, 132)
        {
            new Section("5,, 5,, 5,, 5,,")
            {
                { drum, "mp< 1~ - - - | 1~ - - - | f 1! 5_ 5_ 1 5 | 1!_ 1_ 5 0_ 5_ 5_ 5_" },
                { bass, "mf 0 0 0 0 | 0 0 0 0 | " + Drive + " | " + Drive },
                { gong, "mp 1 - - - | 0 0 0 0 | 0 0 0 0 | 0 0 0 0" },
            },
            new Section(StormRoots) { { fiddle, "f " + Storm }, { bass, "mf " + Drive }, { drum, "mf " + Thunder }, { lute, "mp up A_ B_ 0 A_ B_ 0" } },
            new Section(LamentRoots)
            {
                { lute, "f " + Lament },
                { bass, "mf " + Drive },
                { drum, "mf " + Thunder },
                { cymbals, "mp 1x 0 0 0 | 0 0 0 0" },
            },
            new Section("5,, 5,, 4, 4, 1, 1, 5,, 5,,")
            {
                { drum, "f 1! 0 0 0 | 0 0 5_ 5_ 5" },
                { small, "mf 0 0 0 0 | 1_ 1_ 5_ 1_ 0 0" },
                { fiddle, "mf 0 0 0 0 | 0 0 0 0 | 0 4'^ - - | 2'_ 1'_ 2' - 0 | 0 0 0 0 | 0 0 0 0 | 0 2'^ - - | 1'_ 7b_ 5 - 0" },
                { dulcimer, "mf 5'_ 5'_ 4'_ 2'_ 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 4'_ 4'_ 2'_ 1'_ 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 0 0" },
                { bass, "mf A - - - | 0 0 0 0" },
                { cymbals, "mp 1 - - - | 0 0 0 0 | 0 0 0 0 | 0 0 0 0" },
            },
            new Section(StormRoots)
            {
                { flute, "f " + Storm },
                { fiddle, "mf " + Storm },
                { dulcimer, "mp up A_ B_ A_ B_ C_ B_ A_ B_" },
                { bass, "f " + Drive },
                { drum, "f " + Thunder },
                { cymbals, "mp 0 0 0 0 | 0 0 0 1x" },
            },
            new Section(LamentRoots, slowdown: 0.15f)
            {
                { lute, "f " + Lament },
                { fiddle, "mp 5 - - - | 5 - - - | 4 - - - | 1' - - - | 2' - - - | 2' - - - | 2' - - - | 5 - - 0" },
                { bass, "f " + Drive },
                { drum, "f " + Thunder },
                { small, "mp 0 1_ 1_ 0 5" },
            },
        };
    }
}
