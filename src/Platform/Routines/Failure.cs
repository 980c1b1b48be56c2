namespace Morvesk.Platform;

/// <summary>The errors that a screen must expect. Screens catch these and no others.</summary>
public class Failure(string message, Exception? cause = null) : Exception(message, cause);

/// <summary>A routine of another owner, which this one was waiting for, was ended before it was done.</summary>
public sealed class AwaitedRoutineEndedException() : Failure("What this routine waited for was closed before it was done.");

/// <summary>
/// Unwinds a routine whose owner is gone, so that its <c>finally</c> blocks run. It is not a cancellation exception, because code that
/// treats those as time-outs would catch it. Code that must catch everything lets it pass: <c>when (error is not RoutineEndedException)</c>.
/// </summary>
public sealed class RoutineEndedException() : Exception("The owner of this routine is gone.");
