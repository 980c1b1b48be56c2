namespace staticdata;

/// <summary>A notification that the device shows at a set time.</summary>
public sealed class LocalNotification : IStaticData
{
    public int ID;
    public string message = "";
    public long push_date; // epoch seconds
}
