using System.Numerics;

namespace Morvesk;

partial class HomeMenu
{
    const float Width = 600;

    /// <summary>The icons on the buttons sway like lanterns, out of step with each other.</summary>
    static readonly AESettings Swaying = new()
    {
        playtime = 4, width = 64, height = 64,
        layerdetail =
        [
            new("sign", 64, 64)
            {
                baseposition = new(32, 0), baseanchorposition = new(32, 0),
                rotation = AETrack.Of((0, -7), (2, 7, Ease.InOutSine), (4, -7, Ease.InOutSine)),
            },
        ],
    };

    readonly List<AEPlayer> players = [];
    readonly Node tiles;

    /// <param name="title">Shown in the bar at the top, beside the player's purse.</param>
    /// <param name="top">Free space above the buttons.</param>
    protected HomeMenu(Node node, string title, float top = 0) : base(node)
    {
        var layer = Layer();
        if (title.Length > 0)
            layer.BesidePurse().Title(title).At(Anchor.Left, 24, 2);
        Room = layer.Inside(Kit.Margin, HomePlaces.UnderPurse, Kit.Margin, HomePlaces.OverMenu, "Page");
        if (top > 0)
            Head = Room.Top(top);
        tiles = Room.Rest().Column(gap: 16);
    }

    /// <summary>All the space between the bars, for tabs without these buttons.</summary>
    protected Node Room { get; }

    /// <summary>The free space above the buttons, if there is one.</summary>
    protected Node? Head { get; }

    /// <param name="picture">One of the "tile-" pictures.</param>
    protected void Tile(string name, string picture, string icon, string words, string note, Action act, float height = 190)
    {
        var button = tiles.Place(Width, height, name);
        _ = new Zone(button);
        _ = new Button(button) { WhenPressed = new() { Scale = 0.98f } };
        button.OnTap(act);

        // Whenever the tab opens, the buttons rise into place one after another.
        var tile = button.Inside(0, 0, 0, 0, "Tile");
        _ = new CustomTweenController(tile)
        {
            customtween = [new(tile) { posS = new(0, -40), canvasgroup = new(tile), frames = 0.25f }], waitframes = [players.Count * 0.05f],
        };
        tile.Picture($"tile-{picture}@{Width:0}x{height:0}", Width, height);
        tile.Label(words, 36).At(Anchor.BottomRight, -30, 48);
        tile.Sentence(note, 420, 20).Aligned(TextAlign.Right).At(Anchor.BottomRight, -30, 22);

        var sign = Sign(tile, icon).At(Anchor.TopRight, -24, -18);
        sign.SetTime(players.Count * 0.9f);
        players.Add(sign);
    }

    internal static AEPlayer Sign(Node parent, string icon)
    {
        var sign = new AEPlayer(parent.Place(0, 0, "Sign"), Swaying);
        sign.Layer("sign").Icon($"{icon}-gold", 60);
        return sign;
    }
}
