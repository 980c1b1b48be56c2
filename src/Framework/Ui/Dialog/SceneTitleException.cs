namespace Morvesk;

/// <summary>
/// Ends whatever waits, because the title screen has already been called. Who catches a <see cref="Failure"/> to go to the title
/// lets this one pass.
/// </summary>
public sealed class SceneTitleException(string message = DialogManager.EXCEPTION2TITLE) : ReportedFailure(message);
