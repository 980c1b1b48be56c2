using System.Buffers;

namespace Morvesk.Platform;

/// <summary>
/// Where a line may end. Japanese text breaks between any two characters, except for some that may not begin or end a line;
/// everything else breaks at spaces only.
/// </summary>
static class LineBreaks
{
    static readonly SearchValues<char> ForbiddenAtLineStart = SearchValues.Create(
        "ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶー‘’“”：；＝＿～？！）」｝】』〕〉》＞)]}」>+-:;/=_?!＋−`'\"");

    static readonly SearchValues<char> ForbiddenAtLineEnd = SearchValues.Create("「『（＜《〈｛【〔([{<");

    static readonly SearchValues<char> Hanging = SearchValues.Create("、。,.");

    /// <summary>Whether it may hang past the end of a line rather than begin the next one.</summary>
    public static bool IsHangingPunctuation(int character) => IsIn(character, Hanging);

    public static bool IsSpace(int character) => character is ' ' or '\u3000';

    public static bool CanBreakBetween(int character, int next)
    {
        if (IsSpace(next))
            return false;
        if (IsSpace(character))
            return true;
        return !IsHangingPunctuation(next) && !IsIn(next, ForbiddenAtLineStart) && !IsIn(character, ForbiddenAtLineEnd) && (IsCjk(character) || IsCjk(next));
    }

    static bool IsIn(int character, SearchValues<char> set) => character <= char.MaxValue && set.Contains((char)character);

    /// <summary>Kana, Chinese characters, their punctuation and wide forms; not wide digits, which make up numbers.</summary>
    static bool IsCjk(int character) => character
        is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFF10 or >= 0xFF1A and < 0xFFA0 or >= 0x20000 and < 0x40000;
}
