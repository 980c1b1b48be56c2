using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Computer;

/// <summary>
/// The computer's ways to play: what a cell is worth to a card in its hand, and to a unit on the board. The numbers were found
/// by letting it play against itself; a card's own worth, on the same scale, is twice its cost.
/// </summary>
static class PlayStyle
{
    /// <summary>Makes a beginner's mistakes.</summary>
    public const int Green = 1;
    public const int Steady = 2;

    /// <summary>Heads for the enemy leader.</summary>
    public const int Bold = 3;

    /// <summary>Keeps its units near its own leader.</summary>
    public const int Careful = 4;

    /// <summary>Added to Steady, Bold or Careful: the same style, as strong as the computer can be.</summary>
    public const int ExpertOffset = 10;

    /// <summary>Green while its leader is in danger: even beginners keep it out of fights then.</summary>
    const int Shaken = 5;

    /// <summary>The opponent of a beginner's lessons: its leader only stands there, and its soldiers never strike the other leader.</summary>
    public const int SparesLeader = 6;

    /// <summary>The same, but the other leader is spared only after losing some health.</summary>
    public const int Merciful = 7;

    /// <summary>
    /// Like that, but its leader fights anyone who comes near, as long as it can afford to. It has few troops: only one at a time guards it,
    /// so the way to the leader is soon clear.
    /// </summary>
    const int Gentle = FirstBattles.GentlePlayStyleId;

    /// <summary>Only ends its turns: when a puzzle's one turn is over, nothing can change any more.</summary>
    public const int Idle = 9;

    /// <summary>Gentle, once a leader is in danger: it spares the other leader, and plays cards beside its own.</summary>
    const int Gentler = 10;

    // Kinds of rules: its own leader's health is at least, or at most, the value; the other leader's is at least the value.
    const int HealthAtLeast = 1, HealthAtMost = 2, OtherHealthAtLeast = 3;

    // A leader with this much health is not in danger.
    const int SafeHealth = 15;

    // Rules a move out, whatever else favours it.
    const int Never = -900;

    // Health of a leader in danger: few units strike harder.
    const int LowHealth = 7;

    // A leader with no more than this could fall by striking, since most soldiers strike back as hard.
    const int CriticalHealth = 3;

    // Nothing else counts when the enemy leader can be beaten.
    const int Victory = 1000;

    static readonly int[] All = [Green, Steady, Bold, Careful, Gentle, ExpertOffset + Steady, ExpertOffset + Bold, ExpertOffset + Careful];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_AIPattern = [.. All.Concat([SparesLeader, Merciful, Idle]).Select(style => new AIPattern { ID = style, rule = CreateRules(style) })];
        pool.sd_AIConfigHand = [.. All.Append(Gentler).SelectMany(style =>
            SoldierKind.UnitTypes.Append(SoldierKind.Treasure).Select(troop => CreateHandWeights(style, troop)))];
        pool.sd_AIConfigboard = [.. All.Concat([Shaken, SparesLeader, Merciful, Idle, Gentler]).SelectMany(style =>
            SoldierKind.UnitTypes.Append(SoldierKind.Leader).Select(troop => CreateBoardWeights(style, troop)))];
    }

    static AIPattern_rule[] CreateRules(int style) => style switch
    {
        Green => [new() { type = HealthAtMost, value = LowHealth, hand = Green, board = Shaken }, Always(Green, Green)],
        SparesLeader => [Always(Green, SparesLeader)],
        Idle => [Always(Green, Idle)],
        Merciful => [new() { type = OtherHealthAtLeast, value = SafeHealth, hand = Green, board = Merciful }, Always(Green, SparesLeader)],
        Gentle =>
        [
            new() { type = HealthAtMost, value = CriticalHealth, hand = Gentler, board = SparesLeader },
            new() { type = OtherHealthAtLeast, value = SafeHealth, hand = Gentle, board = Gentle },
            Always(Gentle, Gentler),
        ],
        _ => [Always(style, style)],
    };

    static AIPattern_rule Always(int hand, int board) => new() { type = HealthAtLeast, hand = hand, board = board };

    static AIConfigHand CreateHandWeights(int style, int troop)
    {
        AIConfigHand weights = (style, troop) switch
        {
            (_, SoldierKind.Treasure) => new() { P_PUTABLE = 10 },
            ( > ExpertOffset, _) => ExpertWeights.ForHand(style - ExpertOffset, troop),
            (Gentle, _) => new() { P_MY_BOSS_FR = 3 },
            (Gentler, _) => new() { P_MY_BOSS_FR = 3, P_MY_BOSS_SIDE = 1 },
            (Green, _) => new()
            {
                P_PUTABLE = 10, P_MY_BOSS_FR = 3, P_MY_BOSS_FR_LR = 2, P_MY_BOSS_SIDE = 1,
                P_E_FR_L_BEFORE = 4, P_E_FR_2 = 1, P_E_1ST_FAR_FR = -2,
                P_E_BOSS_FR = 6, P_E_BOSS_FR_LR = 4, P_E_BOSS_FR_3 = 2,
            },
            // Units beside their leader are far from the fight, and battles would drag on.
            _ => new()
            {
                P_PUTABLE = 10, P_MY_BOSS_FR = 5 + GetBias(style, bold: -10, careful: 30), P_MY_BOSS_FR_LR = 14 + GetBias(style, bold: -10, careful: 25), P_MY_BOSS_SIDE = -7,
                P_E_FR_L_BEFORE = 3, P_E_FR_2 = 3, P_E_1ST_FAR_FR = -6,
                P_E_BOSS_FR = 60, P_E_BOSS_FR_LR = 60 + GetBias(style, bold: 15, careful: -15), P_E_BOSS_FR_3 = 30,
            },
        };
        (weights.ID, weights.group, weights.attribute) = (style * 10000 + troop, style, troop);
        return weights;
    }

    static AIConfigboard CreateBoardWeights(int style, int troop)
    {
        // Only riders gain anything beyond the last row but one: the far edge sends everybody else back.
        var isMounted = troop is SoldierKind.Cavalry or SoldierKind.MountedArchers;
        AIConfigboard weights = (style, troop) switch
        {
            ( > ExpertOffset, _) => ExpertWeights.ForBoard(style - ExpertOffset, troop),
            (Green, SoldierKind.Leader) => new()
            {
                P_E_BOSS_APPROACH = -20, P_BOSS_FR_FAR = 1, P_BEFORE_BOUNCE = 2, P_USE_FORMATION = 50,
                P_E_BOSS = 30, P_E_OTHER = 30, P_E_KOUHEI = 10, P_E_1ST_FR = 4, P_INDIRECT = 5,
            },
            (Shaken, SoldierKind.Leader) => new()
            {
                P_E_BOSS_APPROACH = -20, P_BOSS_FR_FAR = 1, P_BEFORE_BOUNCE = 2,
                P_E_BOSS = 30, P_E_OTHER = -20, P_E_KOUHEI = -20, P_E_1ST_FR = -20, P_INDIRECT = 5,
            },
            (Gentle or Gentler, SoldierKind.Leader) => new() { P_E_BOSS = style == Gentler ? Never : 30, P_E_OTHER = 30, P_E_KOUHEI = 30, P_E_1ST_FR = 30 },
            (Idle, _) or (SparesLeader or Merciful, SoldierKind.Leader) => new() { P_E_BOSS = Never, P_E_OTHER = Never, P_E_KOUHEI = Never, P_E_1ST_FR = Never },
            // Runs for the enemy leader, past soldiers that it should fight, and into their reach.
            (Green or Shaken or SparesLeader or Merciful or Gentle or Gentler, _) => new()
            {
                P_FORWARD = 3, P_E_BOSS_APPROACH = 2, P_BOSS_FR_FAR = 1, P_BEFORE_BOUNCE = isMounted ? 2 : 8, P_USE_FORMATION = 50,
                P_E_BOSS = style is SparesLeader or Gentler ? Never : 30, P_E_KOUHEI = 10, P_E_1ST_FR = 4, P_INDIRECT = 5, P_E_CHANCE = -1,
                // With few troops, too many turns would pass without a blow.
                P_E_OTHER = style is Gentle or Gentler ? -5 : -10,
            },
            // A leader who attacks loses the battle.
            (_, SoldierKind.Leader) => new()
            {
                P_FORWARD = -28, P_E_BOSS_APPROACH = -28, P_BOSS_FR_FAR = 28, P_BEFORE_BOUNCE = -9, P_USE_FORMATION = 50,
                P_E_BOSS = 18, P_E_OTHER = -15, P_E_KOUHEI = -46, P_E_1ST_FR = 7, P_INDIRECT = -36, P_E_CHANCE = -39,
            },
            _ => new()
            {
                P_FORWARD = isMounted ? 30 : troop is SoldierKind.Archers or SoldierKind.SiegeEngine ? -10 : 5,
                P_E_BOSS_APPROACH = 37 + GetBias(style, bold: 15, careful: -10), P_BOSS_FR_FAR = -10, P_BEFORE_BOUNCE = isMounted ? -15 : 60,
                P_E_BOSS = 55 + GetBias(style, bold: 25, careful: 0), P_E_OTHER = 55, P_E_KOUHEI = 55, P_E_1ST_FR = 55, P_INDIRECT = 60,
                // Infantry and engines include many units that can't fight, so they avoid danger.
                P_E_CHANCE = troop is SoldierKind.Infantry or SoldierKind.SiegeEngine ? -12 : 2,
            },
        };
        weights.P_MY_CHANCE = style is SparesLeader or Merciful or Gentle or Gentler or Idle ? -Victory : Victory;
        (weights.ID, weights.group, weights.attribute) = (style * 10000 + troop, style, troop);
        return weights;
    }

    /// <summary>How much a weight changes for the bold or the careful style.</summary>
    public static int GetBias(int baseStyle, int bold, int careful) => baseStyle switch { Bold => bold, Careful => careful, _ => 0 };
}
