namespace Morvesk.Server;

/// <summary>A server runs with this folder already: alone, or inside a game.</summary>
public sealed class FolderInUseException(string folder) : Exception($"Please close the game first, or the server that runs already: {folder} is in use.");
