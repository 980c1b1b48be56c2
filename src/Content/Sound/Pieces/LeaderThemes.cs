using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>One banner song for all themes: each has it at its own pace, in another mode or on another instrument.</summary>
public static class LeaderThemes
{
    const string Song = """
        1 1_ 2_ 3 5 | 6_ 5_ 3_ 2_ 3 - | 5 6_ 1'_ 5 3 | 2_ 3_ 5_ 3_ 2 - |
        1 1_ 2_ 3 5 | 6_ 1'_ 6_ 5_ 3 - | 2. 3_ 2_ 1_ 6,_ 2_ | 1 - - 0 |
        """;

    const string Broad = """
        1 - 2 3 | 5 - - 3 | 6 - 5 3 | 2 - - 0 |
        1 - 2 3 | 6 - - 5 | 3 - 2 6, | 1 - - 0 |
        """;

    const string Running = """
        1_ 1_ 5,_ 1_ 2_ 1_ 3_ 5_ | 6_ 5_ 3_ 5_ 2_ 3_ 3 | 5_ 5_ 6_ 1'_ 5_ 6_ 3 | 2_ 3_ 5_ 3_ 2_ 1_ 2 |
        1_ 1_ 5,_ 1_ 2_ 1_ 3_ 5_ | 6_ 1'_ 6_ 5_ 3_ 5_ 3 | 2_ 3_ 5_ 3_ 2_ 1_ 6,_ 2_ | 1 0 1 0 |
        """;

    const string Galloping = """
        1_ 1= 1= 2_ 3_ 5 5 | 6_ 6= 5= 3_ 2_ 3 - | 5_ 5= 6= 1'_ 6_ 5 3 | 2_ 2= 3= 5_ 3_ 2 0 |
        1_ 1= 1= 2_ 3_ 5 5 | 6_ 6= 1'= 6_ 5_ 3 - | 2_ 2= 3= 2_ 1_ 6, 2 | 1 - - 0 |
        """;

    const string Roots = "1, 6,, 1, 5,, 1, 6,, 5,, 1,";
    const string BroadRoots = "1, 1, 6,, 5,, 1, 6,, 5,, 1,";

    /// <summary>Strength that knows no doubt: lute and great drum, on the dark sixth step.</summary>
    public static Piece Hegemon()
    {
        var (lute, bass, drum) = (new Lute { Pan = -0.2f }, new Zither { Pan = 0.2f, Volume = 0.45f }, new BigDrum { Volume = 0.9f });
        return new(53, 4, 112, mode: 4)
        {
            new Section("1, 1,") { { drum, "f 1! 0_ 5_ 1 5 | 1! 5_ 5_ 1 0" }, { bass, "mf A - A - | A - A -" } },
            new Section(Roots) { { lute, "f " + Song }, { bass, "mf A_ A_ B A_ A_ C" }, { drum, "mf 1! 0_ 5_ 1 5 | 1! 5_ 5_ 1 0" } },
            new Section("1, 1,") { { lute, "f 1~ - - - | 1 0 0 0" }, { bass, "mf A - B - | A - - -" }, { drum, "mf 1 0 0 0 | 1 0 0 0" } },
        };
    }

    /// <summary>A man of the people: flute and woodblock, bright and unhurried.</summary>
    public static Piece Founder()
    {
        var (flute, dulcimer, bass) = (new Flute { Volume = 0.7f, Pan = 0.2f, ReverbLevel = 0.4f }, new Dulcimer { Volume = 0.5f, Pan = -0.4f }, new Zither { Volume = 0.7f });
        var block = new Woodblock { Pan = 0.5f, Volume = 0.3f };
        return new(62, 4, 92)
        {
            new Section("1, 5,,") { { bass, "mp A B C B" }, { block, "p 3 0_ 1_ 3 0" } },
            new Section(Roots) { { flute, "mf up " + Song }, { bass, "mp A B C B" }, { dulcimer, "p 0 up B+C 0 B+C" }, { block, "p 3 0_ 1_ 3 0" } },
            new Section("6,, 1,") { { dulcimer, "mp 6_ 5_ 3_ 5_ 2 3 | 1 - - -" }, { bass, "mp A B C B | A - - -" } },
        };
    }

    /// <summary>The one who has read the book: zither alone, then a breath of reeds, on the open second step.</summary>
    public static Piece Strategist()
    {
        var (zither, bass, organ) = (new Zither { Pan = -0.2f }, new Zither { Pan = 0.2f, Volume = 0.7f }, new MouthOrgan { Pan = 0.4f, Volume = 0.3f, ReverbLevel = 0.6f });
        return new(60, 4, 72, mode: 1, reverbTime: 1.5f)
        {
            new Section("1,") { { bass, "p A B C D" } },
            new Section(BroadRoots) { { zither, "mf " + Broad }, { bass, "p A 0 B C" }, { organ, "pp up B+C - - -" } },
            new Section("1, 1,") { { zither, "mp 5_ 3_ 2_ 3_ 1^ - | 0 0 0 0" }, { bass, "p A - B - | A - - -" } },
        };
    }

    /// <summary>Never without the horse: fiddle over hoofbeats, on the wide fifth step.</summary>
    public static Piece Rider()
    {
        var (fiddle, bass, block) = (new Fiddle { Volume = 0.7f, Pan = 0.1f }, new Lute { Volume = 0.8f, Pan = -0.3f }, new Woodblock { Pan = 0.4f, Volume = 0.35f });
        var drum = new BigDrum { Volume = 0.8f };
        return new(57, 4, 122, mode: 3)
        {
            new Section("1, 1,") { { block, "mp 1_ 1= 3= 1_ 1= 3= 1_ 1= 3= 1_ 1= 3=" }, { bass, "mf A 0 A 0" } },
            new Section(Roots)
            {
                { fiddle, "f " + Galloping },
                { bass, "mf A_ B_ C A_ B_ C" },
                { block, "mp 1_ 1= 3= 1_ 1= 3= 1_ 1= 3= 1_ 1= 3=" },
                { drum, "mp 1 0 5 0" },
            },
            new Section("1, 1,") { { bass, "mf A_ B_ C A_ B_ C | A 0 0 0" }, { fiddle, "mf 1'^ - - - | 1' 0 0 0" }, { drum, "mp 1 0 5 0 | 1 0 0 0" } },
        };
    }

    /// <summary>Grace with a blade in its sleeve: bells and zither, on the restless third step.</summary>
    public static Piece Lady()
    {
        var (bells, zither, flute) = (new Bells { Volume = 0.9f, Pan = 0.2f, ReverbLevel = 0.45f }, new Zither { Pan = -0.3f, Volume = 0.7f }, new Flute { Volume = 0.4f, Pan = 0.4f, ReverbLevel = 0.6f });
        return new(60, 4, 80, mode: 2, reverbTime: 1.5f)
        {
            new Section("1, 1,") { { zither, "p A_ B_ C_ D_ C B" } },
            new Section(Roots) { { bells, "mf up " + Song }, { zither, "p A_ B_ C_ D_ C B" }, { flute, "pp up 1 - - - | 6 - - - | 5 - - - | 2 - - 0" } },
            new Section("6,, 1,") { { zither, "mp A_ B_ C_ D_ C B | A - - -" }, { bells, "p up 3 2 1 - | 0 0 0 0" } },
        };
    }

    /// <summary>Old, patient, never beaten twice: the tune in the reeds, slow drums below.</summary>
    public static Piece Elder()
    {
        var (organ, bass, drum) = (new MouthOrgan { Volume = 0.7f, ReverbLevel = 0.45f }, new Zither { Pan = -0.2f, Volume = 0.9f }, new BigDrum { Volume = 0.7f, ReverbLevel = 0.5f });
        return new(53, 4, 84, mode: 4, reverbTime: 1.5f)
        {
            new Section("1, 1,") { { bass, "mp A - B - | C - B -" }, { drum, "p 1 0 0 0" } },
            new Section(BroadRoots) { { organ, "mf up " + Broad }, { bass, "mp A - B_ C_ B" }, { drum, "p 1 0 0 5_ 5_" } },
            new Section("1, 1,") { { bass, "mp A B C B | A - - -" }, { drum, "p 1 0 0 0 | 1 0 0 0" } },
        };
    }

    /// <summary>He can wait: a low fiddle over single strokes of the zither, and a bell for every day that passes.</summary>
    public static Piece Warden()
    {
        var (fiddle, bass, bells) = (new Fiddle { Volume = 0.6f, ReverbLevel = 0.4f }, new Zither { Pan = -0.3f, Volume = 0.8f }, new Bells { Volume = 0.5f, Pan = 0.4f, ReverbLevel = 0.6f });
        return new(55, 4, 76, mode: 2, reverbTime: 1.5f)
        {
            new Section("1, 1,") { { bass, "mp A - - B | C - B -" }, { bells, "pp 1 - - -" } },
            new Section(BroadRoots) { { fiddle, "mf " + Broad }, { bass, "mp A - B C" }, { bells, "pp 0 0 0 5" } },
            new Section("1, 1,") { { bass, "mp A B C B | A - - -" }, { bells, "pp 5 - 3 - | 1 - - -" } },
        };
    }

    /// <summary>Laughs at walls and laws: dulcimer at a run, small drum and cymbals.</summary>
    public static Piece Outlaw()
    {
        var (dulcimer, lute, small) = (new Dulcimer { Pan = 0.2f }, new Lute { Pan = -0.3f, Volume = 0.8f }, new SmallDrum { Pan = 0.4f, Volume = 0.4f });
        var cymbals = new Cymbals { Pan = -0.5f, Volume = 0.3f };
        return new(60, 4, 116)
        {
            new Section("1, 1,") { { lute, "mf A 0_ A_ B 0" }, { small, "mp 1_ 1_ 5 1_ 1_ 5" } },
            new Section(Roots)
            {
                { dulcimer, "f up " + Running },
                { lute, "mf A 0_ A_ B 0" },
                { small, "mp 1_ 1_ 5 1_ 1_ 5" },
                { cymbals, "p 0 0 0 0 | 0 0 0 1x" },
            },
            new Section("5,, 1,") { { lute, "f 5_ 5_ 3_ 5_ 2 3 | 1 0 1 0" }, { small, "mp 1 0 5 0 | 1 0 1 0" }, { cymbals, "mp 0 0 0 0 | 1x 0 1x 0" } },
        };
    }
}
