using System.Numerics;

namespace Morvesk;

static class ShopPages
{
    /// <summary>A page of the shop's carousel: a picture, with the name on a red board over its lower edge.</summary>
    public static ScrollSnapItem ShopPage(this Node pages, Vector2 pictureSize, Vector2 board, float fontSize)
    {
        var page = pages.Box(pictureSize.X, pictureSize.Y + board.Y / 3, "Page");
        var picture = page.Box(pictureSize.X, pictureSize.Y, "Button").At(Anchor.Top);
        var image = new Image(picture);
        var name = page.Box(board.X, board.Y, "Name").At(Anchor.Bottom).Panel("panel-red", Ground.Kind.Lacquer).Label("", fontSize).FitWidth(board.X - 40).At(0, board.Y / 20);
        (name.Tint, name.LineHeight) = (Colours.Heading, 1.2f);
        return new(page)
        {
            currentrecttransform = page, button = picture, image = image, text = name, newicon = picture.Picture("badge-new", 88, 50).At(Anchor.TopRight, 4, 4).Node, minscale = 0.8f,
        };
    }
}
