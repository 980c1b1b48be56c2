namespace Morvesk;

/// <summary>Where a battle reads its master data.</summary>
public interface IStaticDataPool
{
    /// <summary>The master data in force at this moment.</summary>
    DATAPOOL SD { get; }
}
