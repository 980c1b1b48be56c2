using R3;

namespace Morvesk;

/// <summary>A picture that can be chosen, with its name below it if there is room.</summary>
public sealed class ToggleScrollerItem : GameComponent
{
    const float FrameWidth = 10, CaptionHeight = 40;

    readonly ToggleScrollerBase scrollerBase;
    readonly Image image;
    readonly Text? nameText;
    readonly Node checkMark;
    readonly Node newIcon;
    ToggleScrollerItemParam? itemParam;

    /// <param name="width">Width of the picture without its frame.</param>
    public ToggleScrollerItem(Node line, float width, float height, bool hasName = false)
        : base(line.Box(width + 2 * FrameWidth, height + 2 * FrameWidth + (hasName ? CaptionHeight : 0), "Toggle"))
    {
        var tile = Node.Box(width + 2 * FrameWidth, height + 2 * FrameWidth).At(Anchor.Top);
        new Image(tile).Show("", "row-dark");
        image = tile.Picture(width, height);
        checkMark = tile.Picture("cursor", width + 3 * FrameWidth, height + 3 * FrameWidth).Node;
        checkMark.Name = "Checkmark";
        checkMark.Icon("check", 52).At(Anchor.BottomRight, -2, 2);
        newIcon = tile.Picture("badge-new", 70, 40).At(Anchor.TopRight, 8, 8).Node;
        if (hasName)
            nameText = Node.Label("", 20).FitWidth(Node.Size.X).At(Anchor.Bottom, 0, 4);
        _ = new HitArea(Node); // the name belongs to it
        _ = new Button(Node) { PressedLook = new() { Scale = 0.96f } };
        scrollerBase = Node.GetInParents<ToggleScrollerBase>()!;
        Node.OnTap(() => scrollerBase.Select(itemParam!.index));
        scrollerBase.selectedindex.Subscribe(_ => UpdateCheckMark()).DisposeWith(this);
    }

    /// <summary>Shows an entry, or nothing past the last one, and waits for its picture.</summary>
    public async Task SetItemAsync(int index)
    {
        itemParam = scrollerBase.GetParam(index);
        Node.Active = itemParam is not null;
        if (itemParam is not { } param)
            return;
        UpdateCheckMark();
        Node.Name = $"Button_Index_{param.index}";
        newIcon.Active = param.isnew;
        image.IsGrey = !param.selectable;
        if (nameText is not null)
            nameText.Value = param.name;
        await image.Load(param.assetbundlename, param.graphicname, param.maskname);
    }

    void UpdateCheckMark() => checkMark.Active = itemParam is not null && itemParam.index == scrollerBase.selectedindex.Value;
}
