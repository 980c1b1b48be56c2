namespace staticdata;

/// <summary>One line of an adventure scene that ships with the master data.</summary>
public sealed class Adv : IStaticData
{
    public int ID;
    public int bg_id;
    public string[] chara_id = []; // pictures of the characters on stage
    public string chara_name = ""; // speaker
    public int[] emote_id = []; // one entry for each character, as in lighting and slide
    public int jump; // next line
    public int[] lighting = [];
    public string message = "";
    public int message_size;
    public int[] select_jump = []; // next line after each choice
    public string[] select_message = []; // choices
    public int[] slide = [];
    public int voice;
}
