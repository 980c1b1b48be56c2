namespace Morvesk;

/// <summary>A promotion series, as reported with battles.</summary>
public sealed class promotion
{
    public int[] condition = []; // 0 not played yet, 1 won, 2 lost
    public int clear_num; // battles of the series; 0 = there is none
    public int condition_num; // wins needed
    public int won_count;
    public int result; // 0 running, 1 promoted, 2 failed
}
