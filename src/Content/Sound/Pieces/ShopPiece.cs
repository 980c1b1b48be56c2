using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>A market at the city gate: quick hammers, a joking lute, a woodblock for the abacus.</summary>
public static class ShopPiece
{
    const string Patter = """
        5_ 5_ 6_ 5_ 3_ 5_ 1' | 6_ 1'_ 6_ 5_ 3 0 | 2_ 2_ 3_ 5_ 6_ 5_ 3 | 2_ 3_ 2_ 1_ 2 0 |
        5_ 5_ 6_ 5_ 3_ 5_ 1' | 2'_ 3'_ 2'_ 1'_ 6 0 | 5_ 6_ 5_ 3_ 2_ 5_ 3_ 2_ | 1 5, 1 0 |
        """;

    const string Haggling = """
        1' 0_ 6_ 5 3 | 5_ 6_ 1'_ 2'_ 6 0 | 5 0_ 3_ 2 1 | 2_ 3_ 5_ 3_ 2 0 |
        3' 0_ 2'_ 1' 6 | 1'_ 2'_ 1'_ 6_ 5 0 | 3_ 5_ 6_ 5_ 3_ 2_ 1_ 6,_ | 5, 5 1 0 |
        """;

    const string PatterRoots = "1, 6,, 2, 5,, 1, 6,, 5,, 1,";
    const string HagglingRoots = "1, 6,, 1, 5,, 6,, 5,, 6,, 1,";

    public static Piece Create()
    {
        var dulcimer = new Dulcimer { Pan = -0.3f, Volume = 0.75f };
        var lute = new Lute { Pan = 0.35f, Volume = 0.85f };
        var flute = new Flute { Pan = 0.1f, Volume = 0.55f, ReverbLevel = 0.45f };
        var bass = new Zither { Pan = -0.1f, Volume = 0.6f };
        var block = new Woodblock { Pan = 0.55f, Volume = 0.4f };
        var drum = new SmallDrum { Pan = -0.5f, Volume = 0.3f };

        return new Piece(58, 4, 102)
        {
            new Section("1, 1,") { { bass, "mp A 0 B 0" }, { block, "p 3 0_ 5_ 3 0" } },
            new Section(PatterRoots) { { dulcimer, "mf up " + Patter }, { bass, "mp A 0 B 0" }, { block, "p 3 0_ 5_ 3 0" } },
            new Section(HagglingRoots)
            {
                { lute, "mf up " + Haggling },
                { dulcimer, "p 0 up B+C 0 B+C" },
                { bass, "mp A 0 B 0" },
                { block, "pp 0 3 0 3_ 5_" },
            },
            new Section(PatterRoots)
            {
                { flute, "mp up " + Patter },
                { dulcimer, "mp 0 0 0 0 | 0 0 0 up 3_ 5_ | 6 0 0 0 | 0 0 0 5_ 6_ | 1' 0 0 0 | 0 0 0 6_ 5_ | 3 0 0 0 | 0 0 5_ 3_ 1" },
                { lute, "p 0 B 0 C_ B_" },
                { bass, "mp A 0 B 0" },
                { drum, "pp 1 0 5 0 | 1 0 5_ 5_ 0" },
            },
            new Section("6,, 6,, 2, 2, 5,, 5,, 1, 1,")
            {
                { lute, "mp up 3 3_ 2_ 1 6, | 0 0 0 0 | 5 5_ 3_ 2 1 | 0 0 0 0 | 6 5_ 3_ 5 2 | 0 0 0 0 | 3_ 5_ 2_ 3_ 1 0 | 0 0 0 0" },
                { dulcimer, "mp up 0 0 0 0 | 3 3_ 5_ 6 3 | 0 0 0 0 | 2 2_ 3_ 5 6 | 0 0 0 0 | 5 6_ 1'_ 2' 5 | 0 0 0 0 | 0 5_ 3_ 1 0" },
                { bass, "p A - B -" },
            },
        };
    }
}
