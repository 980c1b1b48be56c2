namespace staticdata;

/// <summary>The computer's score for playing a card of one soldier type, by the attributes of the cell.</summary>
public sealed class AIConfigHand : IStaticData
{
    public int ID;
    public int P_E_1ST_FAR_FR;
    public int P_E_BOSS_FR;
    public int P_E_BOSS_FR_3;
    public int P_E_BOSS_FR_LR;
    public int P_E_BOSS_NEXT; // the card could strike the enemy leader from there next turn
    public int P_E_FR_2;
    public int P_E_FR_L_BEFORE;
    public int P_E_OTHER_NEXT; // for each enemy soldier that the card could beat from there next turn
    public int P_MY_BOSS_FR;
    public int P_MY_BOSS_FR_LR;
    public int P_MY_BOSS_SIDE;
    public int P_MY_RISK; // the enemies together could beat it there
    public int P_MY_TRASH;
    public int P_PLAY_HOUMOTU;
    public int P_PUTABLE;
    public int attribute; // SoldierType id
    public int group; // chosen by AIPattern_rule.hand
}
