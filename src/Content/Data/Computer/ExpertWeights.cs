using staticdata;
using static Morvesk.Content.Data.Computer.PlayStyle;

namespace Morvesk.Content.Data.Computer;

/// <summary>
/// The weights of <see cref="ExpertOffset"/>, selected in some hundred thousand battles with all decks, on all boards and from both sides: those
/// that beat the earlier styles most often were kept, unless they led the defenceless into danger or their riders past an open edge.
/// Only these weights look ahead: a style with any of the last five board weights also leaves out poor attacks and moves.
/// </summary>
static class ExpertWeights
{
    public static AIConfigHand ForHand(int baseStyle, int troop) => new()
    {
        // Spearmen, infantry, cavalry, mounted archers, archers, engines.
        P_PUTABLE         = Pick(troop,  16,  14,  23,  25,  28,  26),
        P_MY_BOSS_FR      = Pick(troop,  50,  34,  15,  31,   8,  21) + GetBias(baseStyle, bold: -12, careful: 15),
        P_MY_BOSS_FR_LR   = Pick(troop,  43,  29,  22,  32,  23,  44) + GetBias(baseStyle, bold: -5, careful: 10),
        P_MY_BOSS_SIDE    = Pick(troop, -15,   1,  -3,  -5,   4,  16) + GetBias(baseStyle, bold: -5, careful: 0),
        P_E_FR_L_BEFORE   = Pick(troop,  11,   5,  -2,  -3,  -6,  -4),
        P_E_FR_2          = Pick(troop,  -1,  10,  20,  12,  27,  28),
        P_E_1ST_FAR_FR    = Pick(troop, -22, -11, -27, -19, -17, -10),
        P_E_BOSS_FR       = Pick(troop,  51,  91,  83,  55,  52,  47) + GetBias(baseStyle, bold: 0, careful: -10),
        P_E_BOSS_FR_LR    = Pick(troop,  69,  93,  63,  48,  77,  19) + GetBias(baseStyle, bold: 10, careful: -8),
        P_E_BOSS_FR_3     = Pick(troop,  14,  22,  38,  15,  12,  23),
        P_E_BOSS_NEXT     = ByKind(troop, foot:  55, mounted:  70, shooters:  35),
        P_E_OTHER_NEXT    = ByKind(troop, foot:  40, mounted:  55, shooters:  35),
        P_MY_RISK         = ByKind(troop, foot: -25, mounted: -65, shooters: -40),
    };

    public static AIConfigboard ForBoard(int baseStyle, int troop) => troop == SoldierKind.Leader ? ForLeader() : new()
    {
        P_FORWARD         = Pick(troop,  13, -17,  41,  48, -41, -28),
        P_E_BOSS_APPROACH = Pick(troop,  68,  59,  37,  55,  85,  44) + GetBias(baseStyle, bold: 10, careful: -6),
        P_BOSS_FR_FAR     = Pick(troop, -22, -24, -23, -39,  -8, -22),
        P_BEFORE_BOUNCE   = Pick(troop,  28,  38,  12,  12,  39,  31),
        P_E_BOSS          = Pick(troop, 135, 138, 128, 150, 103, 111) + GetBias(baseStyle, bold: 30, careful: 0),
        P_E_OTHER         = Pick(troop, 107,  93, 114, 142,  98, 129),
        P_E_KOUHEI        = Pick(troop,  36,  46,  25,  65,  28,  62),
        P_E_1ST_FR        = Pick(troop, 111, 203, 117, 161,  60, 108),
        P_INDIRECT        = Pick(troop,  34,  45,  27,  17,  48,  34),
        P_E_CHANCE        = Pick(troop,  10, -14,  25,  28,  15, -34),
        P_E_BOSS_NEXT     = ByKind(troop, foot:   65, mounted:  60, shooters:  65),
        P_E_OTHER_NEXT    = ByKind(troop, foot:   40, mounted:  30, shooters: -45),
        P_MY_RISK         = ByKind(troop, foot:  -25, mounted: -40, shooters: -95),
        P_E_FALL          = ByKind(troop, foot:  130, mounted: -15, shooters: 140),
        P_MY_FALL         = ByKind(troop, foot: -100, mounted:  50, shooters: -45),
    };

    static AIConfigboard ForLeader() => new()
    {
        P_FORWARD = -41, P_E_BOSS_APPROACH = 12, P_BOSS_FR_FAR = 3, P_BEFORE_BOUNCE = 9, P_E_BOSS = 31, P_E_OTHER = -11,
        P_E_KOUHEI = -12, P_E_1ST_FR = 3, P_INDIRECT = -24, P_E_CHANCE = -21, P_USE_FORMATION = 388,
        P_E_BOSS_NEXT = 10, P_E_OTHER_NEXT = 15, P_MY_RISK = -90, P_E_FALL = 25, P_MY_FALL = -30,
    };

    static int ByKind(int troop, int foot, int mounted, int shooters) =>
        SoldierKind.IsMounted(troop) ? mounted : troop is SoldierKind.Archers or SoldierKind.SiegeEngine ? shooters : foot;

    static int Pick(int troop, params ReadOnlySpan<int> weights) => weights[SoldierKind.UnitTypes.IndexOf(troop)];
}
