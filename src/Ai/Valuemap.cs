namespace QaGameAI;

/// <summary>The weight of each attribute for the cards of one soldier type.</summary>
public sealed class Valuemap
{
    // Keeps the computer from playing a card where one of its own stands.
    const int OccupiedWeight = -5000;

    readonly int[] weights = new int[Enum.GetValues<cellattr>().Length];

    /// <summary>The weights for playing a card.</summary>
    public Valuemap(AIConfigHand row)
    {
        this[cellattr.MY_BOSS] = this[cellattr.MY_OTHER] = OccupiedWeight;
        this[cellattr.MY_BOSS_FR] = row.P_MY_BOSS_FR;
        this[cellattr.MY_BOSS_FR_LR] = row.P_MY_BOSS_FR_LR;
        this[cellattr.MY_BOSS_SIDE] = row.P_MY_BOSS_SIDE;
        this[cellattr.E_FR_L_BEFORE] = row.P_E_FR_L_BEFORE;
        this[cellattr.E_1ST_FAR_FR] = row.P_E_1ST_FAR_FR;
        this[cellattr.E_BOSS_FR] = row.P_E_BOSS_FR;
        this[cellattr.E_BOSS_FR_LR] = row.P_E_BOSS_FR_LR;
        this[cellattr.E_BOSS_FR_3] = row.P_E_BOSS_FR_3;
        this[cellattr.E_FR_2] = row.P_E_FR_2;
        this[cellattr.PUT_FIRST] = row.P_PUTABLE;
        this[cellattr.E_BOSS_NEXT] = row.P_E_BOSS_NEXT;
        this[cellattr.E_OTHER_NEXT] = row.P_E_OTHER_NEXT;
        this[cellattr.MY_RISK] = row.P_MY_RISK;
    }

    /// <summary>The weights for acting on the board.</summary>
    public Valuemap(AIConfigboard row)
    {
        this[cellattr.E_1ST_FR] = row.P_E_1ST_FR;
        this[cellattr.USE_FORMATION] = row.P_USE_FORMATION;
        this[cellattr.MY_CHANCE] = row.P_MY_CHANCE;
        this[cellattr.BEFORE_BOUNCE] = row.P_BEFORE_BOUNCE;
        this[cellattr.E_BOSS_FR_FAR] = row.P_BOSS_FR_FAR;
        this[cellattr.E_BOSS_APPROACH] = row.P_E_BOSS_APPROACH;
        this[cellattr.E_BOSS] = row.P_E_BOSS;
        this[cellattr.E_OTHER] = row.P_E_OTHER;
        this[cellattr.E_CHANCE] = row.P_E_CHANCE;
        this[cellattr.FORWARD] = row.P_FORWARD;
        this[cellattr.E_KOUHEI] = row.P_E_KOUHEI;
        this[cellattr.INDIRECT_FIRST] = row.P_INDIRECT;
        this[cellattr.E_FALL] = row.P_E_FALL;
        this[cellattr.MY_FALL] = row.P_MY_FALL;
        this[cellattr.E_BOSS_NEXT] = row.P_E_BOSS_NEXT;
        this[cellattr.E_OTHER_NEXT] = row.P_E_OTHER_NEXT;
        this[cellattr.MY_RISK] = row.P_MY_RISK;
    }

    /// <summary>Whether the cards look beyond this turn. Most styles of play do not, and decide more quickly.</summary>
    public bool HasForesight => this[cellattr.E_BOSS_NEXT] != 0 || this[cellattr.E_OTHER_NEXT] != 0 || this[cellattr.MY_RISK] != 0
        || this[cellattr.E_FALL] != 0 || this[cellattr.MY_FALL] != 0;

    public int this[cellattr attribute]
    {
        get => weights[(int)attribute];
        private set => weights[(int)attribute] = value;
    }
}
