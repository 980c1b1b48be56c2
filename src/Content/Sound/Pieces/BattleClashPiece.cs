using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>The lines meet. The beat falls in three, three and two; the tune rests on step 2 and keeps leaping over its own end.</summary>
public static class BattleClashPiece
{
    const string Charge = """
        2 - 5 6 | 1'_ 6_ 5_ 6_ 2' - | 3'_ 2'_ 1'_ 6_ 5 6 | 5_ 3_ 2_ 3_ 5 - |
        2 - 5 6 | 1'_ 2'_ 3'_ 5'_ 2' - | 1'_ 6_ 5_ 3_ 5 1 | 2 - - 0 |
        """;

    const string Shields = """
        6 6_ 1'_ 5 5_ 6_ | 3 3_ 5_ 2 - | 5 5_ 6_ 1' 2' | 3'_ 2'_ 1'_ 2'_ 6 - |
        2'. 3'_ 2'_ 1'_ 6_ 1'_ | 5. 6_ 5_ 3_ 2_ 3_ | 5_ 6_ 1'_ 2'_ 5 3 | 2 - - 0 |
        """;

    const string ChargeRoots = "2, 2, 6,, 5,, 2, 2, 1, 2,";
    const string ShieldRoots = "6,, 6,, 5,, 6,, 2, 5,, 1, 2,";
    const string Hooves = "1! 0_ 5!_ 0 5 | 1! 0_ 5!_ 0 0 | 1! 0_ 5!_ 0 5_ 5_ | 1! 0_ 5!_ 0_ 1_ 5";

    public static Piece Create()
    {
        var fiddle = new Fiddle { Pan = 0.2f, Volume = 0.6f };
        var flute = new Flute { Pan = 0.4f, Volume = 0.55f, ReverbLevel = 0.4f };
        var lute = new Lute { Pan = -0.35f, Volume = 0.95f };
        var dulcimer = new Dulcimer { Pan = 0.5f, Volume = 0.55f };
        var bass = new Zither { Pan = -0.1f, Volume = 0.5f };
        var drum = new BigDrum { ReverbLevel = 0.3f };
        var small = new SmallDrum { Pan = 0.3f, Volume = 0.4f };
        var cymbals = new Cymbals { Pan = -0.45f, Volume = 0.35f, ReverbLevel = 0.4f };

        return new Piece(62, 4, 118)
        {
            new Section("2, 2, 2, 2,")
            {
                { drum, "mf " + Hooves },
                { bass, "mf A. A. B | A. A. C" },
                { cymbals, "p 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 0 1x" },
            },
            new Section(ChargeRoots)
            {
                { lute, "f " + Charge },
                { bass, "mf A. A. B | A. A. C" },
                { drum, "mf " + Hooves },
            },
            new Section(ShieldRoots)
            {
                { fiddle, "mf " + Shields },
                { lute, "mp up A_ B_ C_ A_ B_ C_ A_ B_" },
                { bass, "mp A. A. B" },
                { drum, "mp " + Hooves },
                { small, "p 0 1 0 1_ 1_" },
            },
            new Section("2, 2, 5,, 5,, 6,, 6,, 2, 2,")
            {
                { dulcimer, "mf 2'_ 2'_ 0 0 0 | 0 0 0 0 | 5'_ 5'_ 0 0 0 | 0 0 0 0 | 6_ 1'_ 2'_ 1'_ 6 0 | 0 0 0 0 | 5_ 6_ 5_ 3_ 2 0 | 0 0 0 0" },
                { flute, "mf 0 0 0 0 | 0 5_ 6_ 2' 0 | 0 0 0 0 | 0 6_ 1'_ 5' 0 | 0 0 0 0 | 0 1'_ 2'_ 3' 0 | 0 0 0 0 | 0 2'_ 3'_ 5'_ 6'_ 5'" },
                { drum, "mp 1 0 0 0 | 0 0 5 5" },
                { bass, "mp A - - - | 0 0 0 0" },
            },
            new Section(ChargeRoots)
            {
                { fiddle, "f " + Charge },
                { flute, "mf 6 - - - | 5 - 6 - | 3' - - 2' | 1' - 2' - | 6 - - - | 5' - - 3' | 3' - 2' 1' | 2' - - 0" },
                { lute, "mf up A_ B_ C_ A_ B_ C_ A_ B_" },
                { bass, "mf A. A. B | A. A. C" },
                { drum, "f " + Hooves },
                { cymbals, "p 0 0 0 0 | 0 0 0 1x" },
            },
            new Section(ShieldRoots, slowdown: 0.15f)
            {
                { lute, "f " + Shields },
                { dulcimer, "mp up A_ B_ C_ A_ B_ C_ A_ B_" },
                { bass, "mf A. A. B" },
                { drum, "f " + Hooves },
                { small, "mp 0 1 0 1_ 1_" },
            },
        };
    }
}
