namespace Morvesk;

/// <summary>What the maintenance screen says, in the server's own words.</summary>
public sealed record MaintenanceParams(string title, string message);
