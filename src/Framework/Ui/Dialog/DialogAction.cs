namespace Morvesk;

/// <summary>What a tap on a part of the dialog does.</summary>
/// <param name="Run">Null when the row calls for an action that the caller has not given.</param>
sealed record DialogAction(Action? Run, int Sound, DialogChoice Choice = DialogChoice.None);
