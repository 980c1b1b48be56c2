namespace Morvesk.Server;

/// <summary>Another server is using this folder, either a standalone one or one inside a game.</summary>
public sealed class FolderInUseException(string folder) : Exception($"Please close the game first, or the server that is already running: {folder} is in use.");
