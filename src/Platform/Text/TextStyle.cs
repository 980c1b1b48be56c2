namespace Morvesk.Platform;

/// <summary>Everything that decides where the characters of a text go.</summary>
/// <param name="LineSpacing">Height of a line as a multiple of its largest letters.</param>
readonly record struct TextStyle(FontFace Face, float Size, float LineSpacing, bool IsPlain, bool BreaksWords);
