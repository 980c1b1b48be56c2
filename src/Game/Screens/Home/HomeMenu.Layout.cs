using System.Numerics;

namespace Morvesk;

partial class HomeMenu
{
    const float Width = 600;

    /// <summary>The icons on the buttons sway like lanterns, out of step with each other.</summary>
    static readonly AESettings SwayAnimation = new()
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

    readonly List<AEPlayer> icons = [];
    readonly Node tiles;

    /// <param name="title">Shown in the bar at the top, beside the player's purse.</param>
    /// <param name="top">Free space above the buttons.</param>
    protected HomeMenu(Node node, string title, float top = 0) : base(node)
    {
        var layer = Layer();
        if (title.Length > 0)
            layer.AddTopBarArea().Title(title).At(Anchor.Left, 24, 2);
        ContentArea = layer.Inset(Kit.Margin, HomeLayout.TopInset, Kit.Margin, HomeLayout.BottomInset, "Page");
        if (top > 0)
            Header = ContentArea.Top(top);
        tiles = ContentArea.RemainingSpace().Column(gap: 16);
    }

    /// <summary>All the space between the bars, for tabs without these buttons.</summary>
    protected Node ContentArea { get; }

    /// <summary>The free space above the buttons, if there is one.</summary>
    protected Node? Header { get; }

    /// <param name="picture">One of the "tile-" pictures.</param>
    protected void AddTile(string name, string picture, string icon, string label, string note, Action onTap, float height = 190)
    {
        var button = tiles.Box(Width, height, name);
        _ = new HitArea(button);
        _ = new Button(button) { PressedLook = new() { Scale = 0.98f } };
        button.OnTap(onTap);

        // Whenever the tab opens, the buttons rise into place one after another.
        var tile = button.Inset(0, 0, 0, 0, "Tile");
        _ = new CustomTweenController(tile)
        {
            customtween = [new(tile) { posS = new(0, -40), canvasgroup = new(tile), frames = 0.25f }], waitframes = [icons.Count * 0.05f],
        };
        tile.Picture($"tile-{picture}@{Width:0}x{height:0}", Width, height);
        tile.Label(label, 36).At(Anchor.BottomRight, -30, 48);
        tile.Paragraph(note, 420, 20).Aligned(TextAlign.Right).At(Anchor.BottomRight, -30, 22);

        var sign = AddSwayingIcon(tile, icon).At(Anchor.TopRight, -24, -18);
        sign.SetTime(icons.Count * 0.9f);
        icons.Add(sign);
    }

    /// <summary>The icon hangs still until it is initialized and played.</summary>
    internal static AEPlayer AddSwayingIcon(Node parent, string icon)
    {
        var sign = new AEPlayer(parent.Box(0, 0, "Sign"), SwayAnimation);
        sign.GetLayer("sign").Icon($"{icon}-gold", 60);
        return sign;
    }
}
