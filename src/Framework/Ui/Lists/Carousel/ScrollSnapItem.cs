namespace Morvesk;

/// <summary>A page of a <see cref="ScrollSnapController"/>. The usual one is a <see cref="Kit.PicturePage"/>.</summary>
public class ScrollSnapItem(Node node) : SnapBase(node)
{
    public required Image image { get; init; }

    /// <summary>The part that can be tapped, named after the page so that taps can be told apart.</summary>
    public required Node button { get; init; }

    public Text? text { get; init; }
    public Node? newicon { get; init; }
    public Node? compicon { get; init; }
    public Image[] parts { get; init; } = [];

    /// <summary>The record that the page shows.</summary>
    public ScrollSnapItemParam itemparam { get; private set; } = new();

    /// <summary>Shows a record, and waits for its picture.</summary>
    public async Task Initialize(ScrollSnapItemParam param)
    {
        itemparam = param;
        button.Name = $"Button_Index_{param.index}";
        if (text is not null)
            text.Value = param.name;
        if (newicon is not null)
            newicon.Active = param.isnew;
        if (compicon is not null)
            compicon.Active = param.iscomp;
        foreach (var (part, sprite) in parts.Zip(param.parts))
        {
            part.Sprite = sprite;
            part.Node.Show();
        }
        if (param.sp is not null)
            image.Sprite = param.sp;
        else
            await Load(param);
    }

    /// <summary>Starts to glide to this page. The task does not wait for that.</summary>
    internal Task StartMovingToMiddle()
    {
        Node.GetInParents<ScrollSnapController>()!.SetPage(itemparam.index);
        return Task.CompletedTask;
    }

    protected virtual async Task Load(ScrollSnapItemParam param) => await image.Load(param.assetbundlename, param.graphicname);
}
