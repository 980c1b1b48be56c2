namespace Morvesk;

/// <summary>A present waiting in the present box.</summary>
public class user_present
{
    public int present_id;
    public string present_text = "";
    public int item_type;
    public int item_id;
    public int item_num;
    public int receive_flg;
    public int receive_limit; // last moment to claim it, epoch seconds; 0 = none
    public int create_time; // epoch seconds
    public int receive_time; // epoch seconds
}
