namespace staticdata;

/// <summary>What a card says.</summary>
public sealed class CardMessage : IStaticData
{
    public int ID;
    public string Message_Formation = ""; // before its formation cutscene
    public string Message_Logical = "";
    public string Message_LogicalWin = "";
    public string Message_Lose = "";
    public string Message_Win = "";
    public string Message_duel = ""; // calling the duel
    public string Message_duelOther = ""; // answering
    public string Message_duelWin = "";
    public string Message_rankdown = "";
    public string Message_rankup = "";
    public string name = "";
}
