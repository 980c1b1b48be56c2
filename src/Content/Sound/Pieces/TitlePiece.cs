using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>The lamp is lit. The theme rests on step 6 and reaches for the fifth above; the middle turns to the bright side and comes back.</summary>
public static class TitlePiece
{
    const string Theme = """
        6 3'_ 2'_ 3' - | 2'_ 1'_ 6_ 5_ 6^ - | 1' 2'_ 3'_ 5'^ 3'_ 2'_ | 3' - - 0 |
        6 3'_ 2'_ 3' 5'_ 6'_ | 5'_ 3'_ 2'_ 1'_ 2' - | 3'_ 2'_ 1'_ 2'_ 5 6_ 1'_ | 6 - - 0 |
        """;

    const string Middle = """
        5. 6_ 1' 2' | 3'_ 5'_ 3'_ 2'_ 1' - | 6. 1'_ 5 3_ 5_ | 2 - - 0 |
        5. 6_ 1' 2' | 3' 5'_ 6'_ 5' 3' | 2'_ 3'_ 2'_ 1'_ 6 5_ 6_ | 1' - - 0 |
        """;

    const string ThemeRoots = "6,, 6,, 1, 6,, 6,, 2, 5,, 6,,";

    public static Piece Create()
    {
        var zither = new Zither { Pan = -0.3f, Volume = 0.85f };
        var bass = new Zither { Pan = 0.15f, Volume = 0.75f };
        var flute = new Flute { Pan = 0.25f, Volume = 0.75f, ReverbLevel = 0.45f };
        var fiddle = new Fiddle { Pan = -0.1f, Volume = 0.6f, ReverbLevel = 0.4f };
        var organ = new MouthOrgan { Pan = 0.45f, Volume = 0.35f, ReverbLevel = 0.5f };
        var dulcimer = new Dulcimer { Pan = 0.5f, Volume = 0.55f };
        var drum = new BigDrum { ReverbLevel = 0.4f };
        var gong = new Gong { Pan = 0.2f, Volume = 0.6f, ReverbLevel = 0.5f };

        return new Piece(60, 4, 76)
        {
            new Section("6,, 6,,")
            {
                { gong, "p 1 - - - | 0 0 0 0" },
                { bass, "p 0 0 A B | C B D/ -" },
            },
            new Section(ThemeRoots) { { zither, "mf " + Theme }, { bass, "p A 0 B C | A B C 0" } },
            new Section(ThemeRoots)
            {
                { flute, "mf " + Theme },
                { zither, "p A_ B_ C_ D_ C B" },
                { dulcimer, """
                    mp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 3'_ 5'_ 6'_ 5'_ 3'_ 2'_ |
                    0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 6_ 1'_ 2'_ 3'_ 5' |
                    """ },
                { organ, "p up B+C - - -" },
            },
            new Section("1, 1, 6,, 5,, 1, 6,, 5,, 1,")
            {
                { fiddle, "mf " + Middle },
                { dulcimer, "p up A_ B_ D_ B_ C_ B_ D_ B_" },
                { bass, "mp A - B -" },
                { drum, "pp 1 0 0 5" },
            },
            new Section(ThemeRoots, slowdown: 0.3f)
            {
                { flute, "f " + Theme },
                { fiddle, "mp " + Theme },
                { zither, "mp A_ B_ C_ D_ E_ D_ C_ B_" },
                { organ, "p up B+C - - -" },
                { drum, "mp 1 0 5_ 5_ 0 | 1 0 5 5_ 5_" },
            },
            new Section("6,, 6,,")
            {
                { bass, "p A B C D\\ | A+C - - -" },
                { gong, "pp 0 0 0 0 | 1 - - -" },
            },
        };
    }
}
