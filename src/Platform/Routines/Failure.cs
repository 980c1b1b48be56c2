namespace Morvesk.Platform;

/// <summary>What can go wrong for a screen. Screens catch this family and nothing else.</summary>
public class Failure(string message, Exception? cause = null) : Exception(message, cause);

/// <summary>Somebody else's routine, on which this one waited, ended before it was done.</summary>
public sealed class Abandoned() : Failure("What this routine waited for was closed before it was done.");

/// <summary>
/// Unwinds a routine whose owner is gone, so that its <c>finally</c> blocks run. It is no cancellation, or code that takes those
/// for a time-out would catch it. Whoever must catch everything lets it pass: <c>when (error is not RoutineEnded)</c>.
/// </summary>
public sealed class RoutineEnded() : Exception("The owner of this routine is gone.");
