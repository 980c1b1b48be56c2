namespace Morvesk;

/// <summary>The server's own text for the maintenance screen.</summary>
public sealed record MaintenanceParams(string title, string message);
