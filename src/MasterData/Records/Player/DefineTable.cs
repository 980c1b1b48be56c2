namespace staticdata;

/// <summary>Constants that can be tuned without a new version; one row.</summary>
public sealed class DefineTable : IStaticData
{
    public int ID;
    public int MAX_PURCHASE_AMOUNT_CESA_16; // monthly purchase cap below age 16
    public int MAX_PURCHASE_AMOUNT_CESA_19; // monthly purchase cap from 16 to 19
    public int ROOM_RECONNECT;
    public int CRASH_REPORT_RATE; // share of crashes reported
    public int TIMEOUT_VIEW;
}
