using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>Behind the stage, between two plays: zither and flute speak in turn, with air between them.</summary>
public static class MenuPiece
{
    const string Tune = """
        5 3_ 5_ 1' - | 6_ 5_ 3_ 2_ 3^ - | 2 3_ 5_ 6^ 5_ 3_ | 2 - - 0 |
        5 3_ 5_ 1' 2' | 3'_ 2'_ 1'_ 6_ 5 - | 3 5_ 3_ 2_ 1_ 6,_ 2_ | 1 - - 0 |
        """;

    const string TuneRoots = "1, 6,, 2, 5,, 1, 1, 5,, 1,";

    public static Piece Create()
    {
        var zither = new Zither { Pan = -0.25f };
        var bass = new Zither { Pan = 0.2f, Volume = 0.7f };
        var flute = new Flute { Pan = 0.3f, Volume = 0.85f, ReverbLevel = 0.5f };
        var bells = new Bells { Pan = -0.5f, Volume = 0.4f, ReverbLevel = 0.5f };
        var organ = new MouthOrgan { Pan = 0.5f, Volume = 0.25f, ReverbLevel = 0.6f };
        var dulcimer = new Dulcimer { Pan = 0.45f, Volume = 0.45f };

        return new Piece(62, 4, 66, reverbTime: 1.5f)
        {
            new Section(TuneRoots)
            {
                { zither, "mp " + Tune },
                { bass, "p A 0 B 0 | A B 0 0" },
            },
            new Section("1, 2, 5,, 5,, 6,, 6,, 5,, 5,,")
            {
                { flute, """
                    mp 0 0 5 6_ 1'_ | 2' - - 3'_ 2'_ | 1' 6_ 1'_ 5 - | 0 0 0 0 |
                    0 0 3' 2'_ 1'_ | 6 - - 1'_ 6_ | 1' 6_ 1'_ 2' - | 0 0 0 0 |
                    """ },
                { zither, """
                    mp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 5_ 6_ 1'_ 6_ 5 |
                    0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 2_ 3_ 5_ 6_ 2'^ |
                    """ },
                { bass, "p A B C 0" },
                { bells, "p 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 5 0 0 0" },
            },
            new Section(TuneRoots, slowdown: 0.3f)
            {
                { flute, "mp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 5_ 6_ 1'_ 2'_ | 3' - 2'_ 1'_ 6 | 5 - 6 1' | 5 - - 6 | 1' - - 0" },
                { zither, "mf " + Tune },
                { bass, "p A B C B" },
                { organ, "pp up B+C - - -" },
                { dulcimer, "pp 0 up C_ B_ D 0" },
            },
        };
    }
}
