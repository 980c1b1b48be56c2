namespace Morvesk;

/// <summary>
/// Puts loaded pictures into images. A picture and its mask are one once they are loaded, so stories, duels and bosses need no code
/// of their own. To just show a picture, write <c>image.Load(bundle, name)</c>.
/// </summary>
public static class ImageExtensions
{
    const int FacingRight = 1, FacingLeft = 2;

    public static T SetAlpha<T>(this T graphic, float alpha) where T : Visual
    {
        graphic.Tint = graphic.Tint with { A = alpha };
        return graphic;
    }

    public static T SetColor<T>(this T graphic, Color color) where T : Visual
    {
        graphic.Tint = color;
        return graphic;
    }

    /// <summary>From components of 0 to 255.</summary>
    public static T SetColor<T>(this T graphic, int r, int g, int b) where T : Visual => graphic.SetColor(new Color(r / 255f, g / 255f, b / 255f));

    /// <summary>Shows a picture. Null leaves the image as it is.</summary>
    public static void SetTextures(this Image image, Sprite? picture) => image.SetPicture(picture, isGrey: false, Blend.Normal);

    /// <summary>Shows a picture without colour.</summary>
    public static void SetGrayScaleTextures(this Image image, Sprite? picture) => image.SetPicture(picture, isGrey: true, Blend.Normal);

    /// <summary>Shows a picture. Null switches the image off.</summary>
    public static void SetSprites(this Image image, Sprite? picture)
    {
        image.Enabled = picture is not null;
        image.SetTextures(picture);
    }

    /// <summary>Shows a picture as light on what lies below.</summary>
    public static void SetSpritesWithAdditive(this Image image, Sprite? picture) => image.SetPicture(picture, isGrey: false, Blend.Additive);

    /// <summary>Mirrors a picture that faces left. The direction is that of the card.</summary>
    public static void ToRight(this Image image, int direction) => image.MirrorIf(direction == FacingLeft);

    /// <summary>Mirrors a picture that faces right. The direction is that of the card.</summary>
    public static void ToLeft(this Image image, int direction) => image.MirrorIf(direction == FacingRight);

    static void SetPicture(this Image image, Sprite? picture, bool isGrey, Blend blend)
    {
        if (picture is not null)
            (image.Sprite, image.IsGrey, image.Blend) = (picture, isGrey, blend);
    }

    static void MirrorIf(this Image image, bool condition)
    {
        // A second call must not mirror it back.
        if (condition && image.Sprite is { Source.Width: > 0 } sprite)
            image.Sprite = sprite.Mirrored;
    }
}
