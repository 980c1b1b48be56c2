namespace staticdata;

/// <summary>The lines that a card speaks.</summary>
public sealed class CardMessage : IStaticData
{
    public int ID;
    public string Message_Formation = ""; // before its formation cutscene
    public string Message_Logical = "";
    public string Message_LogicalWin = "";
    public string Message_Lose = "";
    public string Message_Win = "";
    public string Message_duel = ""; // when challenging to a duel
    public string Message_duelOther = ""; // when answering a challenge
    public string Message_duelWin = "";
    public string Message_rankdown = "";
    public string Message_rankup = "";
    public string name = "";
}
