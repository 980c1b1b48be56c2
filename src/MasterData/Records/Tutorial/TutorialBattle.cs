namespace staticdata;

/// <summary>A scripted battle of the tutorial.</summary>
public sealed class TutorialBattle : IStaticData
{
    public int ID;
    public int board;
    public TutorialBattle_e e = new(); // the computer
    public int marigun; // mulligan setting
    public TutorialBattle_p p = new(); // the player
    public int rule;
    public int side; // 1 = the player begins
    public int stageId;
}

/// <summary>The computer's side.</summary>
public sealed class TutorialBattle_e
{
    public int ai; // AIPattern id
    public int[] deck = [];
    public int leader;
    public int[] sub_x = []; // start cells of the leader and the first cards of the deck, with sub_y
    public int[] sub_y = [];
}

/// <summary>The player's side.</summary>
public sealed class TutorialBattle_p
{
    public int[] deck = [];
    public int leader;
    public int[] sub_x = []; // start cells of the leader and the first cards of the deck, with sub_y
    public int[] sub_y = [];
}
