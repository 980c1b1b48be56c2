namespace Morvesk;

/// <summary>The source of master data for a battle.</summary>
public interface IStaticDataPool
{
    /// <summary>The current master data.</summary>
    DATAPOOL SD { get; }
}
