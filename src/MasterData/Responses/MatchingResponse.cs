namespace Morvesk;

/// <summary>The data for joining the room of a battle.</summary>
public sealed class MatchingResponse
{
    public int no; // the method by which the room service authenticates players
    public string addr = "";
    public string[] room_name = []; // the rooms to try, the best first
    public string custom_auth_pass = ""; // token for the room service
    public string matching_pass = ""; // number of the room; empty in a search
    public int first_promotion; // 1 = this battle begins a promotion series
    public promotion? promotion;
}
