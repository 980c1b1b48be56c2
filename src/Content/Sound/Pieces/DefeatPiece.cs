using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Music;

namespace Morvesk.Content.Sound.Pieces;

/// <summary>The lamp burns low: a falling fiddle over a zither, and one soft drum.</summary>
public static class DefeatPiece
{
    public static Piece Create() => new(60, 4, 66, ringOut: 3, reverbTime: 1.8f)
    {
        new Section("6,, 5,, 6,,", slowdown: 0.4f)
        {
            { new Fiddle { Volume = 0.75f, ReverbLevel = 0.5f }, "mf 3'^ - 2'_ 1'_ 6 | 1'_ 6_ 5_ 3_ 5 - | mp 6 - - - |" },
            { new Zither { Pan = -0.3f, Volume = 0.8f }, "mp A B C 0 | A B C 0 | p A+C - - -" },
            { new BigDrum { Volume = 0.8f, ReverbLevel = 0.5f }, "p 1 0 0 0 | 1 0 0 0 | 1 0 0 0" },
        },
    };
}
