using staticdata;
using static Morvesk.Content.Data.Computer.Temper;

namespace Morvesk.Content.Data.Computer;

/// <summary>
/// The weights of <see cref="Fierce"/>. Some hundred thousand battles found them, with all decks, on all boards and from both sides: whoever
/// beat the tempers of before most often went on, unless he led the defenceless into danger or his riders past an open edge.
/// </summary>
static class FierceWeights
{
    public static AIConfigHand Hand(int temper, int troop) => new()
    {
        // Spearmen, infantry, cavalry, mounted archers, archers, engines.
        P_PUTABLE         = Of(troop,  15,  15,  15,  22,  19,  14),
        P_MY_BOSS_FR      = Of(troop,  26,  19,  12,  11,  10,  18) + Lean(temper, bold: -12, careful: 15),
        P_MY_BOSS_FR_LR   = Of(troop,  16,   8,   3,   3,  15,  18) + Lean(temper, bold: -5, careful: 10),
        P_MY_BOSS_SIDE    = Of(troop,  -3,  -8,  -8,  -3,   9,   0) + Lean(temper, bold: -5, careful: 0),
        P_E_FR_L_BEFORE   = Of(troop,   9,   4,   0,   9,  -3,   5),
        P_E_FR_2          = Of(troop,   0,   0,   7,   7,  11,  13),
        P_E_1ST_FAR_FR    = Of(troop,  -8, -13, -26, -16,  -6, -10),
        P_E_BOSS_FR       = Of(troop,  51,  67,  78,  42,  52,  43) + Lean(temper, bold: 0, careful: -10),
        P_E_BOSS_FR_LR    = Of(troop,  32,  49,  31,  29,  38,   6) + Lean(temper, bold: 10, careful: -8),
        P_E_BOSS_FR_3     = Of(troop,   4,  12,  18,  16,   9,  15),
    };

    public static AIConfigboard Board(int temper, int troop) => troop == Soldier.Leader ? Leader() : new()
    {
        P_FORWARD         = Of(troop,  -7,  -9,  40,  40, -19, -13),
        P_E_BOSS_APPROACH = Of(troop,  47,  44,  58,  39,  62,  18) + Lean(temper, bold: 10, careful: -6),
        P_BOSS_FR_FAR     = Of(troop, -13, -20, -18, -19, -10,   0),
        P_BEFORE_BOUNCE   = Of(troop,  38,  21,   5,   5,  34,  40),
        P_E_BOSS          = Of(troop,  95, 132,  83,  99,  97,  90) + Lean(temper, bold: 30, careful: 0),
        P_E_OTHER         = Of(troop,  85, 117,  77,  89,  80,  83),
        P_E_KOUHEI        = Of(troop,  71, 101,  67,  70,  70,  72),
        P_E_1ST_FR        = Of(troop,  79, 105,  77,  75,  75,  77),
        P_INDIRECT        = Of(troop,  41,  62,  37,  52,  59,  61),
        P_E_CHANCE        = Of(troop,   3, -24,   1,   8,   5, -34),
    };

    static AIConfigboard Leader() => new()
    {
        P_FORWARD = -42, P_E_BOSS_APPROACH = 6, P_BOSS_FR_FAR = 11, P_BEFORE_BOUNCE = 7, P_E_BOSS = 5, P_E_OTHER = -10,
        P_E_KOUHEI = -27, P_E_1ST_FR = -2, P_INDIRECT = -13, P_E_CHANCE = -33, P_USE_FORMATION = 200,
    };

    static int Of(int troop, params ReadOnlySpan<int> weights) => weights[Soldier.UnitTypes.IndexOf(troop)];
}
