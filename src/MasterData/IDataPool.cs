namespace Morvesk;

/// <summary>Marks records that appear in game-server answers.</summary>
public interface IDataPool;
