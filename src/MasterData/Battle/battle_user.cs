namespace Morvesk;

/// <summary>One side of a battle at its start.</summary>
public sealed class battle_user
{
    public battle_card[] deck = []; // leader and sub-leaders included
    public string playerid = ""; // empty = the computer
    public string playername = "";
    public short leaderid; // buid of the leader
    public short[] subleaderids = []; // buids
    public int rankpoint;
    public int sleeve; // ItemSleeve id
    public int user_title; // ItemTitle id
    public int user_icon; // ItemEmblem id
    public short ai; // AIPattern id; 0 = a person plays
    public int rank; // RankTable id
    public first_unit[] unit = []; // units on the board from the start
}
