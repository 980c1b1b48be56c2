namespace Morvesk;

/// <summary>An operation of a battle as it is reported.</summary>
public class OperationLog : IDataPool
{
    public int op; // operation kind
    public string v = ""; // its fields as compact JSON
}
