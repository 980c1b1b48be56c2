namespace Morvesk;

/// <summary>Marks a record of the master data. Master records are shared and never changed once they are loaded.</summary>
public interface IStaticData;
