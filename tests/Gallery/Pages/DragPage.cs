namespace Morvesk.Gallery;

/// <summary>Generals to drag by their pictures from a list into a camp. A drag that begins beside a picture scrolls the list.</summary>
static class DragPage
{
    public static void Build(Node page) => page.Run(new Muster(page.Inset(0, 0, 0, 0)).Open);

    sealed class Muster : SceneBase
    {
        readonly Node camp;
        readonly ScrollController list;
        readonly Image dragPreview;
        Image? dragged;

        public Muster(Node node) : base(node)
        {
            var zone = node.Top(170).Board().Box(540, 126, "Camp");
            _ = new HitArea(zone);
            _ = new CustomButtonEvent(zone) { use_OnDrop = true };
            camp = zone.Row();
            list = new(node.RemainingSpace().Tray(), rows => new General(rows)) { totalItem = 200, limitItem = 200 };
            dragPreview = node.Picture(90, 90);
            dragPreview.Node.Hide();
        }

        public async Task Open()
        {
            await list.Init();
            IsCompleteInitialize = true;
        }

        public override void OnBeginDrag(Node element, Pointer pointer)
        {
            dragged = element.Get<Image>()!;
            dragPreview.Sprite = dragged.Sprite;
            dragPreview.Node.Show();
            OnDrag(element, pointer);
        }

        public override void OnDrag(Node element, Pointer pointer) => dragPreview.Node.WorldPosition = new(pointer.Point, 0);

        // It comes before the end of the drag, and also when the list was scrolled as far as the camp.
        public override void OnDrop(Node element, Pointer pointer)
        {
            if (dragged is not null && camp.Children.Count < 6)
                camp.Picture(72, 72).Sprite = dragPreview.Sprite;
        }

        public override void OnEndDrag(Node element, Pointer pointer)
        {
            dragged = null;
            dragPreview.Node.Hide();
        }
    }

    sealed class General : ScrollItemBase
    {
        readonly Image picture;
        readonly Text name;

        public General(Node list) : base(list.Box(560, 108, "General"))
        {
            var row = Node.ListRow(540, 98);
            picture = row.Picture(72, 72).At(Anchor.Left);
            picture.TakesInput = true;
            _ = new CustomButtonEvent(picture.Node) { use_OnBeginDrag = true, use_OnDrag = true, use_OnEndDrag = true };
            name = row.Label().At(Anchor.Left, 92);
        }

        public override async Task AwakeItem(int num)
        {
            var card = SD.sd_Card[num % 40];
            name.Value = $"{num + 1}  {card.name}";
            await SetIcon(card.AssetThumb(), card.AssetBundleThumb(), picture);
        }
    }
}
