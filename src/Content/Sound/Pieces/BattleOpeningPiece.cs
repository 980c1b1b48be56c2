using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>The first turns: banners go up, the lute walks, drums keep back. A broad tune on step 6 is asked by the fiddle and pressed on by the lute.</summary>
public static class BattleOpeningPiece
{
    const string Banners = """
        6 - 1'_ 2'_ 3' | 2'_ 1'_ 6_ 1'_ 2' - | 3' - 5'_ 6'_ 5'_ 3'_ | 2' - - 0 |
        6 - 1'_ 2'_ 3' | 5'^ 6'_ 5'_ 3' - | 2'_ 3'_ 2'_ 1'_ 6 5 | 6 - - 0 |
        """;

    const string Scouts = """
        3'_ 3'_ 5'_ 3'_ 6' 5' | 3'_ 5'_ 3'_ 2'_ 1' - | 2'_ 2'_ 3'_ 2'_ 5' 3' | 2'_ 3'_ 1'_ 2'_ 6 - |
        1' 2'_ 3'_ 5' 6' | 5'_ 3'_ 2'_ 3'_ 1' - | 6. 1'_ 2'_ 1'_ 6_ 5_ | 6 - - 0 |
        """;

    const string BannerRoots = "6,, 2, 1, 5,, 6,, 1, 5,, 6,,";
    const string ScoutRoots = "6,, 1, 5,, 6,, 1, 1, 6,, 6,,";
    const string Walk = "mp A_ C_ B_ C_ A_ C_ B_ C_";

    public static Piece Create()
    {
        var fiddle = new Fiddle { Pan = 0.15f, Volume = 0.6f };
        var flute = new Flute { Pan = 0.35f, Volume = 0.6f, ReverbLevel = 0.4f };
        var lute = new Lute { Pan = -0.35f, Volume = 0.85f };
        var dulcimer = new Dulcimer { Pan = 0.5f, Volume = 0.55f };
        var bass = new Zither { Pan = -0.1f, Volume = 0.65f };
        var drum = new BigDrum { Volume = 0.85f, ReverbLevel = 0.35f };
        var small = new SmallDrum { Pan = 0.3f, Volume = 0.35f };
        var gong = new Gong { Pan = -0.4f, Volume = 0.45f, ReverbLevel = 0.5f };

        return new Piece(55, 4, 106)
        {
            new Section("6, 6, 6, 6,")
            {
                { drum, "mp 1 0_ 5_ 0 5 | 1 0_ 5_ 5_ 5_ 0" },
                { lute, "p 0 0 0 0 | 0 0 0 0 | A_ C_ B_ C_ A_ C_ B_ C_ | A_ C_ B_ C_ A_ C_ B_ C_" },
                { gong, "p 1 - - - | 0 0 0 0 | 0 0 0 0 | 0 0 0 0" },
            },
            new Section(BannerRoots) { { fiddle, "mf " + Banners }, { lute, "up " + Walk }, { drum, "mp 1 0_ 5_ 0 5 | 1 0_ 5_ 5_ 5_ 0" } },
            new Section(ScoutRoots)
            {
                { lute, "mf " + Scouts },
                { bass, "mp up A 0 B 0" },
                { dulcimer, "p 0 up up B+C 0 B+C" },
                { drum, "mp 1 0 5 0" },
                { small, "p 0 1_ 1_ 0 5" },
            },
            new Section("6, 6, 5, 6,")
            {
                { drum, "mf 1 5_ 5_ 1 5 | 1 0 0 0" },
                { small, "mp 0 0 0 0 | 0 1_ 1_ 5_ 1_ 1" },
                { flute, "mp 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 0 0 1'_ 2'_ 3'_ 5'_" },
                { bass, "mp A - - - | 0 0 0 0" },
            },
            new Section(BannerRoots)
            {
                { flute, "mf up " + Banners },
                { fiddle, "mp 3' - - - | 2' - - 6 | 1' - - 5' | 5 - 6_ 1'_ 2'_ 1'_ | 6 - - - | 3' - - 5 | 2' - - 5 | 1' - - 0" },
                { lute, "up " + Walk },
                { drum, "mf 1 0_ 5_ 1 5 | 1 0_ 5_ 5_ 5_ 5" },
            },
            new Section(ScoutRoots, slowdown: 0.2f)
            {
                { dulcimer, "mf " + Scouts },
                { lute, "mp up A_ B_ 0 B_ C_ 0" },
                { bass, "mp up A 0 B 0" },
                { drum, "mf 1 0_ 5_ 1 5 | 1 0_ 5_ 5_ 5_ 0" },
                { small, "p 0 1_ 1_ 0 5" },
            },
        };
    }
}
