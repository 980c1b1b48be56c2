namespace Morvesk;

/// <summary>
/// Ends everything that waits, because the title screen is already opening. Code that catches a <see cref="Failure"/> to go to the
/// title lets this one pass.
/// </summary>
public sealed class SceneTitleException(string message = DialogManager.EXCEPTION2TITLE) : ReportedFailure(message);
