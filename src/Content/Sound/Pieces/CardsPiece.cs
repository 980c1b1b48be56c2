using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>Cards are laid out and weighed: lute and dulcimer talk it over. The tune rests on step 2, undecided and open.</summary>
public static class CardsPiece
{
    const string Question = """
        2 5_ 6_ 5 2 | 3_ 5_ 3_ 2_ 1 2 | 5 6_ 1'_ 2' 1'_ 6_ | 5 - 6 0 |
        2' 1'_ 6_ 5 6 | 5_ 6_ 5_ 3_ 2 5 | 3_ 2_ 1_ 2_ 6, 1 | 2 - - 0 |
        """;

    const string Reply = """
        6 6_ 5_ 6 1' | 2' - 3'_ 2'_ 1' | 6 5_ 6_ 3 5 | 6 - - 0 |
        5 5_ 3_ 5 6 | 1' - 2'_ 1'_ 6 | 5 3_ 5_ 1 3 | 2 - - 0 |
        """;

    const string QuestionRoots = "2, 1, 5,, 5,, 2, 2, 6,, 2,";
    const string ReplyRoots = "6,, 2, 6,, 6,, 5,, 1, 1, 2,";

    public static Piece Create()
    {
        var lute = new Lute { Pan = -0.35f, Volume = 0.9f };
        var dulcimer = new Dulcimer { Pan = 0.35f, Volume = 0.75f };
        var bass = new Zither { Volume = 0.7f };
        var flute = new Flute { Pan = 0.15f, Volume = 0.55f, ReverbLevel = 0.5f };
        var organ = new MouthOrgan { Pan = -0.5f, Volume = 0.25f, ReverbLevel = 0.6f };
        var block = new Woodblock { Pan = 0.5f, Volume = 0.35f };

        return new Piece(62, 4, 80)
        {
            new Section(QuestionRoots) { { lute, "mf " + Question }, { bass, "p A - B_ C_ B" } },
            new Section(ReplyRoots)
            {
                { dulcimer, "mf " + Reply },
                { lute, "p 0 B 0 C" },
                { bass, "p A - - B" },
                { block, "pp 1 0 0 3_ 1_" },
            },
            new Section(QuestionRoots)
            {
                { flute, "mp up " + Question },
                { lute, """
                    mp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 0 5_ 3_ |
                    2 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 2'_ 1'_ 6_ 1'_ 2' |
                    """ },
                { dulcimer, "pp up A_ B_ C_ B_ D_ B_ C_ B_" },
                { bass, "p A - B -" },
                { organ, "pp up A+B - - -" },
            },
            new Section("6,, 5,, 2, 2,", slowdown: 0.3f)
            {
                { lute, "mp 6~ - 5_ 3_ 5 | 3 2_ 1_ 2 - | 0 0 0 0 | 0 0 0 0" },
                { dulcimer, "p 0 0 0 0 | 0 0 0 0 | 5_ 6_ 5_ 3_ 5 1 | 2 - - -" },
                { bass, "p A - B - | A - B - | A - B - | A - - -" },
            },
        };
    }
}
