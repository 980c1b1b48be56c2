using staticdata;

namespace Morvesk;

/// <summary>A page with one tip.</summary>
public sealed class ScrollSnapPartsTips : Component
{
    readonly Image tipsImage;
    readonly Text nameText;
    readonly Text tipsText;

    public ScrollSnapPartsTips(Node parent) : base(parent.Box(560, 560, "Tip"))
    {
        canvasgroup = new(Node) { Opacity = 0 };
        var sheet = Node.Parchment().Column();
        tipsImage = sheet.Picture(468, 288);
        nameText = sheet.Heading();
        tipsText = sheet.Paragraph(width: 460);
    }

    public Group canvasgroup { get; }

    /// <summary>Shows a tip, and waits for its picture.</summary>
    public async Task UpdateTips(Tips tip)
    {
        (nameText.Value, tipsText.Value) = (tip.name, tip.message);
        await tipsImage.Load(tip.AssetBundle(), tip.Asset());
    }

    /// <summary>Moves the page there and makes it invisible.</summary>
    public void SetPosition(float x) => (Node.Position, canvasgroup.Opacity) = (new(x, 0), 0);
}
