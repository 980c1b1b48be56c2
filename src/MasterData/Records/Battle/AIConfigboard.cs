namespace staticdata;

/// <summary>The computer's score for moving a unit of one soldier type, by the attributes of the cell.</summary>
public sealed class AIConfigboard : IStaticData
{
    public int ID;
    public int P_BEFORE_BOUNCE;
    public int P_BOSS_FR_FAR;
    public int P_E_1ST_FR;
    public int P_E_BOSS;
    public int P_E_BOSS_APPROACH;
    public int P_E_BOSS_NEXT; // the unit could strike the enemy leader from there next turn
    public int P_E_CHANCE;
    public int P_E_FALL; // the enemy soldier would fall
    public int P_E_KOUHEI;
    public int P_E_OTHER;
    public int P_E_OTHER_NEXT; // for each enemy soldier that the unit could beat from there next turn
    public int P_FORWARD;
    public int P_INDIRECT;
    public int P_MY_CHANCE;
    public int P_MY_FALL; // the unit would fall
    public int P_MY_RISK; // the enemies together could beat it there
    public int P_USE_FORMATION;
    public int attribute; // SoldierType id
    public int group; // chosen by AIPattern_rule.board
}
