namespace Morvesk;

/// <summary>One line of an adventure scene.</summary>
public sealed class adventure_data : IDataPool
{
    public int ID;
    public string[] chara_id = []; // pictures of the characters on stage
    public int[] lighting = [];
    public int[] emote_id = []; // one entry for each character, as in the lists around it
    public int[] slide = [];
    public int[] fadein = [];
    public int[] fadeout = [];
    public int[] pos = [];
    public int[] sort = []; // drawing order
    public int[] direction = [];
    public string background = "";
    public int se; // Se id
    public int voice;
    public int voice_card_id;
    public int shake;
    public string mask_color = ""; // empty = no mask
    public int mask_fade_out; // hundredths of a second
    public int mask_fade_loop; // hundredths of a second for which the mask stays
    public int mask_fade_in; // hundredths of a second
    public int mask_timing; // 0 = no mask
    public string chara_name = ""; // speaker
    public string message = "";
    public int message_size;
}
