namespace Morvesk.Platform;

/// <summary>All that decides where the characters of a text stand.</summary>
/// <param name="LineSpacing">Height of a line in shares of its largest letters.</param>
readonly record struct TextStyle(Face Face, float Size, float LineSpacing, bool IsPlain, bool BreaksWords);
