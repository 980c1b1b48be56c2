using R3;

namespace Morvesk;

/// <summary>A picture that can be chosen, with its name below it if there is room.</summary>
public sealed class ToggleScrollerItem : GameComponent
{
    const float Frame = 10, Caption = 40;

    readonly ToggleScrollerBase togglescrollerbase;
    readonly Image image;
    readonly Text? textname;
    readonly Node checkmark;
    readonly Node newicon;
    ToggleScrollerItemParam? itemparam;

    /// <param name="width">Of the picture.</param>
    public ToggleScrollerItem(Node line, float width, float height, bool hasName = false)
        : base(line.Place(width + 2 * Frame, height + 2 * Frame + (hasName ? Caption : 0), "Toggle"))
    {
        var tile = Node.Place(width + 2 * Frame, height + 2 * Frame).At(Anchor.Top);
        new Image(tile).Show("", "row-dark");
        image = tile.Picture(width, height);
        checkmark = tile.Picture("cursor", width + 3 * Frame, height + 3 * Frame).Node;
        checkmark.Name = "Checkmark";
        checkmark.Icon("check", 52).At(Anchor.BottomRight, -2, 2);
        newicon = tile.Picture("badge-new", 70, 40).At(Anchor.TopRight, 8, 8).Node;
        if (hasName)
            textname = Node.Label("", 20).Within(Node.Size.X).At(Anchor.Bottom, 0, 4);
        _ = new Button(Node) { WhenPressed = new() { Scale = 0.96f } };
        togglescrollerbase = Node.GetAbove<ToggleScrollerBase>()!;
        Node.OnTap(() => togglescrollerbase.Select(itemparam!.index));
        togglescrollerbase.selectedindex.Subscribe(_ => ShowChoice()).EndWith(this);
    }

    /// <summary>Shows an entry, or nothing past the last one. It ends when the picture is there.</summary>
    public async Task SetItemAsync(int index)
    {
        itemparam = togglescrollerbase.GetParam(index);
        Node.Active = itemparam is not null;
        if (itemparam is not { } param)
            return;
        ShowChoice();
        Node.Name = $"Button_Index_{param.index}";
        newicon.Active = param.isnew;
        image.IsGrey = !param.selectable;
        if (textname is not null)
            textname.Value = param.name;
        await image.Load(param.assetbundlename, param.graphicname, param.maskname);
    }

    void ShowChoice() => checkmark.Active = itemparam is not null && itemparam.index == togglescrollerbase.selectedindex.Value;
}
