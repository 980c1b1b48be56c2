namespace Morvesk.Gallery;

/// <summary>Cards that turn over when they are tapped. Past a quarter turn the other side is seen.</summary>
static class CardFlipPage
{
    public static void Build(Node page)
    {
        var table = page.Grid(280, 380, columns: 2);
        for (var i = 0; i < 4; i++)
            _ = new Card(table.Box(270, 360, $"Card_{i + 1}"), $"{page.Stage.SD.sd_Card[i * 3].gra_id}", page.Stage.SD.sd_ItemSleeve[i].gra_id);
    }

    sealed class Card : Component, IClickHandler
    {
        readonly Node front;
        readonly Node back;
        bool isFaceUp;

        public Card(Node node, string card, string sleeve) : base(node)
        {
            _ = new HitArea(node);
            front = node.Picture(270, 360).Show("card-bundle@v1", card).Node;
            // Its own half turn makes it upright when the card shows it.
            back = node.Picture(270, 360).Show("user-bundle@v1", sleeve).Node;
            back.Rotation = new(0, 180, 0);
            node.Rotation = new(0, 180, 0);
        }

        public void OnClick(Pointer pointer)
        {
            isFaceUp = !isFaceUp;
            Node.Spin(new(0, isFaceUp ? 360 : 180, 0), 0.5f, Ease.InOutQuad);
        }

        protected override void OnLateUpdate()
        {
            back.Active = Node.Rotation.Y is > 90 and < 270;
            // Its ornaments reach out over the edge.
            front.Active = !back.Active;
        }
    }
}
