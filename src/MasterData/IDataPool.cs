namespace Morvesk;

/// <summary>Marks a record that game-server answers carry.</summary>
public interface IDataPool;
