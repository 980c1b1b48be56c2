using staticdata;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>The chance that a treasure gains a level.</summary>
static class MixingRates
{
    /// <summary>The chance that each copy adds, by its own level, in hundredths of a percent. Nobody can spend copies of a higher level than the treasure has.</summary>
    public static readonly HoumotsuLot[] All =
    [
        new() { ID = 1, mix_lot = [0, 3400] },
        new() { ID = 2, mix_lot = [0, 1200, 4000] },
    ];
}
