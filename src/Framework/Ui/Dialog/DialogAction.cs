namespace Morvesk;

/// <summary>What a tap on a part of the dialog does.</summary>
/// <param name="Run">None where the caller has not given what the row calls for.</param>
sealed record DialogAction(Action? Run, int Sound, DialogChoice Choice = DialogChoice.None);
