namespace staticdata;

/// <summary>One card of the collection: a unit or a treasure.</summary>
public sealed class Card : IStaticData
{
    public string illust = "";
    public int ID;
    public int[] ability = []; // Ability ids; 0 = empty slot
    public int affiliation_army;
    public int atk;
    public int attribute; // SoldierType id: 1 leader, 9999 treasure
    public int belonging; // Clan id; 0 = none
    public int bushou_id; // Model id of the figure
    public int cost; // points needed to play the card
    public int deck_limit; // most copies in one deck
    public int ev; // value of the card to the computer opponent
    public string flavortext = "";
    public string flavortext_eng = "";
    public int[] formation = []; // Formation ids; 0 = empty slot; the n-th filled slot is the formation of level n
    public int get_item; // index into the texts that tell how the card is obtained; 0 = none
    public int gra_id; // artwork number in asset names
    public int homeview; // not 0: may be shown on the home screen
    public int houmotsu_lv; // treasure level
    public int hp;
    public int illust_id;
    public int image_direction; // direction in which the figure faces
    public int line; // CardMessage id
    public string name = "";
    public string name_ch = "";
    public string name_eng = "";
    public string name_yomi = ""; // pronunciation of the name
    public int pack; // card pack the card comes in; 0 = none
    public int point_create; // points to create the card
    public int point_sell; // points for selling the card
    public int rarity; // Rarity id
    public int same_unit; // group of which a side has only one unit at a time; 0 = none
    public int sex;
    public int sub_general; // not 0: may be a sub-leader
    public int type; // 1 = unit
    public int version; // of the artwork bundle
    public int voice; // Voice id
    public int zouhyou_id; // Model id of the common soldiers around the figure
}
