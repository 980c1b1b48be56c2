namespace Morvesk;

/// <summary>A present just received.</summary>
public sealed class user_present_receive
{
    public int id;
    public string present_text = "";
    public int item_type;
    public int item_id;
    public int item_num;
}
