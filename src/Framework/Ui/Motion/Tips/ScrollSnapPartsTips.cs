using staticdata;

namespace Morvesk;

/// <summary>A page with one tip.</summary>
public sealed class ScrollSnapPartsTips : Component
{
    readonly Image tipsimage;
    readonly Text textname;
    readonly Text texttips;

    public ScrollSnapPartsTips(Node parent) : base(parent.Place(560, 560, "Tip"))
    {
        canvasgroup = new(Node) { Opacity = 0 };
        var sheet = Node.Parchment().Column();
        tipsimage = sheet.Picture(468, 288);
        textname = sheet.Heading();
        texttips = sheet.Sentence(width: 460);
    }

    public Group canvasgroup { get; }

    /// <summary>Ends when the picture is there.</summary>
    public async Task UpdateTips(Tips tip)
    {
        (textname.Value, texttips.Value) = (tip.name, tip.message);
        await tipsimage.Load(tip.AssetBundle(), tip.Asset());
    }

    /// <summary>Puts it there unseen.</summary>
    public void SetPosition(float x) => (Node.Position, canvasgroup.Opacity) = (new(x, 0), 0);
}
