namespace Morvesk.Gallery;

/// <summary>Rows that grow with their text.</summary>
static class MovableScrollViewPage
{
    const string SampleText = "Win a battle in which no soldier of yours falls back before the enemy has crossed the river.";

    public static void Build(Node page)
    {
        var list = new MovableScrollView(page.Board(), parent => new MissionItem(parent)) { totalItem = 80 };
        page.Run(list.Init);
    }

    sealed class MissionItem : MovableScrollItem
    {
        const float Width = 540, Padding = 88;

        readonly Text title;
        readonly Text task;

        public MissionItem(Node list) : base(list.Box(Width, 100, "Mission"))
        {
            var sheet = Node.Inset(0, 0, 0, Kit.Gap).Sheet();
            title = sheet.Heading().At(Anchor.TopLeft, 6);
            task = sheet.Paragraph("", Width - 50).Aligned(TextAlign.Left).At(Anchor.Top, 0, -40);
        }

        public override Task AwakeItem(int num)
        {
            title.Value = $"Mission {num + 1}";
            task.Value = SampleText[..SampleText.IndexOf(' ', 20 + num * 31 % 60)];
            Node.Size = new(Width, Padding + task.GetPreferredHeight(Width - 50) + Kit.Gap);
            return Task.CompletedTask;
        }
    }
}
