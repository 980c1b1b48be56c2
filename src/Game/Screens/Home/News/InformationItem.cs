namespace Morvesk;

/// <summary>A line in the list of news. If the article has a picture, it comes later.</summary>
public sealed class InformationItem : GameComponent
{
    readonly Text texttitle;
    readonly Text textcategory;
    readonly Text textdate;
    readonly Image bannerimage;
    readonly Group bannercanvas;
    readonly Node newicon;

    /// <param name="read">Gets the article that the player wants to read.</param>
    public InformationItem(Node list, bool hasBanner, Func<int, Task> read) : base(list.Place(500, 100, "Row"))
    {
        var row = Node.ListRow(500, 100);
        var picture = row.Left(hasBanner ? 148 : 62, gap: 16);
        picture.Picture("seal-news@52x58", 52, 58);
        bannerimage = picture.Picture(148, 74);
        bannercanvas = new(bannerimage.Node) { Opacity = 0 };

        var words = row.Rest();
        var room = hasBanner ? 290 : 376;
        texttitle = words.Label("", 24).Within(room).At(Anchor.Left, 0, 14);
        textcategory = words.Note(width: 110).Aligned(TextAlign.Left).At(Anchor.Left, 0, -20);
        textdate = words.Note(width: 180).Aligned(TextAlign.Right).At(Anchor.Right, 0, -20);
        newicon = Node.Picture("badge-new", 70, 40).At(Anchor.TopRight, 6, 15).Node;

        _ = new Zone(Node);
        Node.OnTap(() => read(id));
    }

    public int id { get; private set; }

    public bool IsNew => newicon.Active;

    public void UpdateItem(information_list item, bool isnew)
    {
        id = item.info_id;
        texttitle.Value = item.info_title;
        textcategory.Value = item.info_category_name;
        textdate.Value = TimeUtil.TimeFormat(TimeUtil.Unix2DateTime(item.start));
        Node.Name = $"Button_Information_{id}";
        newicon.Active = isnew;
    }

    public void UpdateImage(Sprite sprite)
    {
        bannerimage.Sprite = sprite;
        bannercanvas.Fade(1, 0.34f);
    }
}
