namespace Morvesk.Gallery;

/// <summary>5,000 rows of one height, each with a picture and a button.</summary>
static class ScrollControllerPage
{
    public static void Build(Node page)
    {
        var list = new ScrollController(page.Board(), parent => new FriendItem(parent)) { totalItem = 5000, limitItem = 5000 };
        page.Run(list.Init);
    }

    sealed class FriendItem : ScrollItemBase
    {
        readonly Image icon;
        readonly Text name;
        readonly Text rank;

        public FriendItem(Node list) : base(list.Box(540, 108, "Friend"))
        {
            var row = Node.ListRow(540, 98);
            icon = row.Picture(72, 72).At(Anchor.Left);
            name = row.Label().At(Anchor.Left, 90, 15);
            rank = row.Note("", 240).Aligned(TextAlign.Left).At(Anchor.Left, 90, -18);
            row.FlatButton("Button_Visit", "Visit", "", () => Stage.Log.Write("visit", name.Value), width: 120, height: 64).At(Anchor.Right);
        }

        public override async Task AwakeItem(int num)
        {
            name.Value = $"General {num + 1}";
            rank.Value = $"Rank {num * 37 % 90 + 1}";
            var card = Stage.SD.sd_Card[num % 40];
            await SetIcon(card.AssetThumb(), card.AssetBundleThumb(), icon);
        }
    }
}
