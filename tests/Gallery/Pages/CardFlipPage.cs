namespace Morvesk.Gallery;

/// <summary>Cards that turn over when they are tapped. Past a quarter turn the other side is seen.</summary>
static class CardFlipPage
{
    public static void Build(Node page)
    {
        var table = page.Grid(280, 380, columns: 2);
        for (var i = 0; i < 4; i++)
            _ = new Card(table.Place(270, 360, $"Card_{i + 1}"), $"{page.Stage.SD.sd_Card[i * 3].gra_id}", page.Stage.SD.sd_ItemSleeve[i].gra_id);
    }

    sealed class Card : Component, IClick
    {
        readonly Node front;
        readonly Node back;
        bool isOpen;

        public Card(Node node, string card, string sleeve) : base(node)
        {
            _ = new Zone(node);
            front = node.Picture(270, 360).Show("card-bundle@v1", card).Node;
            // Its own half turn makes it upright when the card shows it.
            back = node.Picture(270, 360).Show("user-bundle@v1", sleeve).Node;
            back.Rotation = new(0, 180, 0);
            node.Rotation = new(0, 180, 0);
        }

        public void OnClick(Pointer pointer)
        {
            isOpen = !isOpen;
            Node.Spin(new(0, isOpen ? 360 : 180, 0), 0.5f, Ease.InOutQuad);
        }

        protected override void OnLateUpdate()
        {
            back.Active = Node.Rotation.Y is > 90 and < 270;
            // Its ornaments reach out over the edge.
            front.Active = !back.Active;
        }
    }
}
