namespace Morvesk.Server;

/// <summary>What lives as long as the server.</summary>
sealed record Services(Database Database, Secrets Secrets, ContentServer Content, Maintenance Maintenance, ComputerBattles Battles, Rooms Rooms, TimeProvider Clock);
