namespace Morvesk;

/// <summary>Versions that the server reports.</summary>
public sealed class version : IDataPool
{
    public string data_version = ""; // of the master data
    public string lang = "";
}
