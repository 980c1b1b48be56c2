namespace staticdata;

/// <summary>What moving a unit of one soldier type is worth, by the attributes of the cell.</summary>
public sealed class AIConfigboard : IStaticData
{
    public int ID;
    public int P_BEFORE_BOUNCE;
    public int P_BOSS_FR_FAR;
    public int P_E_1ST_FR;
    public int P_E_BOSS;
    public int P_E_BOSS_APPROACH;
    public int P_E_CHANCE;
    public int P_E_KOUHEI;
    public int P_E_OTHER;
    public int P_FORWARD;
    public int P_INDIRECT;
    public int P_MY_CHANCE;
    public int P_USE_FORMATION;
    public int attribute; // SoldierType id
    public int group; // chosen by AIPattern_rule.board
}
