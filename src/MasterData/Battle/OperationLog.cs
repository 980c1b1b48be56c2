namespace Morvesk;

/// <summary>A battle operation, as reported to the server.</summary>
public class OperationLog : IDataPool
{
    public int op; // operation kind
    public string v = ""; // its fields as compact JSON
}
