namespace Morvesk;

/// <summary>An article in the list of news. Its picture, if it has one, is loaded later.</summary>
public sealed class InformationItem : GameComponent
{
    readonly Text titleText;
    readonly Text categoryText;
    readonly Text dateText;
    readonly Image bannerImage;
    readonly Group bannerGroup;
    readonly Node newIcon;

    /// <param name="read">Called with the article that the player wants to read.</param>
    public InformationItem(Node list, bool hasBanner, Func<int, Task> read) : base(list.Box(500, 100, "Row"))
    {
        var row = Node.ListRow(500, 100);
        var picture = row.Left(hasBanner ? 148 : 62, gap: 16);
        picture.Picture("seal-news@52x58", 52, 58);
        bannerImage = picture.Picture(148, 74);
        bannerGroup = new(bannerImage.Node) { Opacity = 0 };

        var textArea = row.RemainingSpace();
        var room = hasBanner ? 290 : 376;
        titleText = textArea.Label("", 24).FitWidth(room).At(Anchor.Left, 0, 14);
        categoryText = textArea.Note(width: 110).Aligned(TextAlign.Left).At(Anchor.Left, 0, -20);
        dateText = textArea.Note(width: 180).Aligned(TextAlign.Right).At(Anchor.Right, 0, -20);
        newIcon = Node.Picture("badge-new", 70, 40).At(Anchor.TopRight, 6, 15).Node;

        _ = new HitArea(Node);
        Node.OnTap(() => read(id));
    }

    public int id { get; private set; }

    public bool IsNew => newIcon.Active;

    public void UpdateItem(information_list item, bool isnew)
    {
        id = item.info_id;
        titleText.Value = item.info_title;
        categoryText.Value = item.info_category_name;
        dateText.Value = TimeUtil.TimeFormat(TimeUtil.Unix2DateTime(item.start));
        Node.Name = $"Button_Information_{id}";
        newIcon.Active = isnew;
    }

    public void UpdateImage(Sprite sprite)
    {
        bannerImage.Sprite = sprite;
        bannerGroup.Fade(1, 0.34f);
    }
}
