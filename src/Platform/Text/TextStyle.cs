namespace Morvesk.Platform;

/// <summary>Everything that decides where the characters of a text go.</summary>
/// <param name="LineHeight">Height of a line as a multiple of its largest letters.</param>
readonly record struct TextStyle(FontFace Face, float Size, float LineHeight, bool IsPlain, bool BreaksLongWords);
