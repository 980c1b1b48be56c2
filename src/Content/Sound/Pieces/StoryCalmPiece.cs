using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>An evening by the river. Flute over zither, resting on step 5, with long breaths.</summary>
public static class StoryCalmPiece
{
    const string River = """
        5 - 6_ 1'_ 2' | 1'_ 6_ 5_ 6_ 5 - | 3 5_ 6_ 1' 6_ 5_ | 2 - - 0 |
        5 - 6_ 1'_ 2' | 3'_ 2'_ 1'_ 2'_ 6^ - | 1' 6_ 5_ 3_ 5_ 2_ 3_ | 5 - - 0 |
        """;

    const string Boat = """
        2' - 3'_ 2'_ 1' | 6 - 5_ 6_ 1' | 2' 1'_ 6_ 5 3 | 5 - - 0 |
        1' - 2'_ 1'_ 6 | 5 - 3_ 5_ 6 | 5_ 3_ 2_ 3_ 5 6 | 5 - - 0 |
        """;

    const string RiverRoots = "5,, 1, 6,, 2, 5,, 6,, 1, 5,,";

    public static Piece Create()
    {
        var flute = new Flute { Pan = 0.2f, Volume = 0.85f, ReverbLevel = 0.55f };
        var zither = new Zither { Pan = -0.3f, Volume = 0.75f, ReverbLevel = 0.4f };
        var fiddle = new Fiddle { Pan = 0.4f, Volume = 0.6f, ReverbLevel = 0.55f };
        var bells = new Bells { Pan = -0.55f, Volume = 0.3f, ReverbLevel = 0.6f };

        return new Piece(65, 4, 63, reverbTime: 1.8f)
        {
            new Section("5,, 5,,") { { zither, "p A B C D | E\\ - C B" } },
            new Section(RiverRoots) { { flute, "mp " + River }, { zither, "p A_ B_ C - 0 | A_ B_ D_ C_ 0 0" } },
            new Section("2, 6,, 2, 5,, 1, 1, 2, 5,,")
            {
                { zither, "mp " + Boat },
                { fiddle, "pp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 5 6 1' | 6 - - - | 5 - - 3 | 2 - 3 - | 5 - - 0" },
                { bells, "pp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 2' 0 0 0" },
            },
            new Section("5,, 6,, 1, 5,,", slowdown: 0.3f)
            {
                { flute, "mp 5 - 6_ 1'_ 2' | 3'_ 2'_ 1'_ 2'_ 6^ - | 1' 6_ 5_ 3_ 5_ 2_ 3_ | 5 - - 0" },
                { fiddle, "pp 2 - - - | 3 - - - | 5 - - 1 | 2 - - 0" },
                { zither, "p A B C B | A B C B | A B C B | A B C -" },
            },
        };
    }
}
