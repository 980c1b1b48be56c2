namespace Morvesk.Server;

/// <summary>The data by which the rules play.</summary>
sealed record MasterData(DATAPOOL SD) : IStaticDataPool;
