using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>The fonts of this machine. Tests substitute others.</summary>
public class SystemFonts
{
    public virtual SKTypeface? MatchFamily(string name, SKFontStyle style) => SKFontManager.Default.MatchFamily(name, style);

    /// <summary>Any font that has this character, Japanese forms first.</summary>
    public virtual SKTypeface? MatchCharacter(int character, SKFontStyle style) =>
        SKFontManager.Default.MatchCharacter(null, style, ["ja"], character);
}
