namespace Morvesk;

/// <summary>Opens a purchase in the store.</summary>
public sealed class purchase_start_result : IDataPool
{
    public string tr_id = "";
}
