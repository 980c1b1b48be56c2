namespace staticdata;

/// <summary>An emote of a leader.</summary>
public sealed class Emotion : IStaticData
{
    public int ID;
    public int leader_id; // Card id
    public string message = "";
    public string message_eng = "";
    public string text_id = ""; // id of the line, sent to the opponent instead of the message
}
