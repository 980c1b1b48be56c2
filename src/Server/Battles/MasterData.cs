namespace Morvesk.Server;

/// <summary>The master data in the form that the rules engine needs.</summary>
sealed record MasterData(DATAPOOL SD) : IStaticDataPool;
