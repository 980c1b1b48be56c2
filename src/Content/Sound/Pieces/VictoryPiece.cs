using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>The gates open: a call that climbs to the top of the scale, all gongs after it.</summary>
public static class VictoryPiece
{
    const string Call = "5_ 5_ 5_ 1'_ 2' 3' | 5' - 3'_ 5'_ 6' | 5'_ 6'_ 5'_ 3'_ 2' 5' |";

    public static Piece Create() => new(62, 4, 108, ringOut: 2.5f, reverbTime: 1.8f)
    {
        new Section("1, 5,, 5,, 1, 1,")
        {
            { new Flute { Pan = 0.3f, Volume = 0.6f, ReverbLevel = 0.45f }, "f " + Call + " 1''~ - - - | 1'' - 0 0" },
            { new Lute { Pan = -0.35f }, "f " + Call + " 1'~ - - - | 1' 0 0 0" },
            { new Dulcimer { Pan = 0.5f, Volume = 0.6f }, "mf up A_ B_ C_ B_ A_ B_ C_ B_ | A_ B_ C_ B_ A_ B_ C_ B_ | A_ B_ C_ B_ A_ B_ C_ B_ | 1_ 3_ 5_ 1'_ 3'_ 5'_ 1''_ 5'_ | 1'+5'+1'' - - -" },
            { new MouthOrgan { Pan = -0.5f, Volume = 0.35f, ReverbLevel = 0.5f }, "mf up B+C - - -" },
            { new Zither { Volume = 0.5f }, "f A - B - | A - B - | A - B - | A - C/ - | A+C - - -" },
            { new BigDrum(), "f 1 5_ 5_ 1 5 | 1 5_ 5_ 1 5 | mf< 1~ - - - | f 1 5_ 5_ 1 5_ 5_ | ff 1 0 0 0" },
            { new Gong { Pan = 0.2f, Volume = 0.5f, ReverbLevel = 0.5f }, "mf 0 0 0 0 | 0 0 0 0 | 0 0 0 0 | 1 - - - | 0 0 0 0" },
            { new Cymbals { Pan = -0.3f, Volume = 0.4f }, "mf 1 - - - | 0 0 0 0 | 0 0 0 0 | 1 - 1x 0 | 1 - - -" },
        },
    };
}
