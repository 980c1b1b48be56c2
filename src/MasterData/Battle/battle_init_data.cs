namespace Morvesk;

/// <summary>Everything two engines need to play the same battle.</summary>
public sealed class battle_init_data
{
    public battle_user[] decks = []; // the side that begins, then the other
    public int stageId; // Stage id
    public byte ruleId; // GameRule id
    public int boardId; // board kind, 1 to 5
    public int seed;
    public string battleId = "";
    public string uid = ""; // this client's user
    public int battleType; // 5 and 7 are scripted: no shuffling, no mulligan
}
