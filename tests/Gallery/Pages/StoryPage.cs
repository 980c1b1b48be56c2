namespace Morvesk.Gallery;

/// <summary>What stories can show besides their screens: a figure turned by a drag or by itself, a strip with words, lands as buttons, the end of a story.</summary>
static class StoryPage
{
    static readonly string[] Triggers = ["idle", "charge", "combat", "skill", "damage", "death"];

    public static void Build(Node page)
    {
        var leaders = page.Stage.SD.sd_Leader.Select(leader => page.Stage.Data.Card.GetCardData(leader.card_id)!.bushou_id).ToArray();
        var leaderIndex = 0;
        var draggable = CreateViewer("Turned", -150, isDraggable: true);
        var rotating = CreateViewer("Turning", 150, isDraggable: false);
        Next();

        var triggers = page.Grid(170, 76, columns: 3, gap: 10).At(Anchor.Middle, 0, -130);
        foreach (var trigger in Triggers)
            triggers.DarkButton($"Button_{trigger}", trigger, "", () => draggable.SetTrigger(trigger), width: 170);

        var map = new StoryMapButton(new Node("Land", page));
        map.Initialize(page.Stage.SD.sd_StoryMap[0].ID);
        map.Node.Position = new(-200, -300);
        var status = 0;
        var telop = new StoryTelop(new Node("Telop", page));
        var ending = new SelectLeaderAction(new Node("Shows", page).Fill());
        var row = page.Row(10).At(Anchor.Middle, 0, -420);
        row.DarkButton("Button_Next", "Next", "", Next, width: 140);
        row.DarkButton("Button_Land", "Land", "", () => map.SetStatus(status = (status + 1) % 3), width: 140);
        row.DarkButton("Button_Telop", "Strip", "", () => telop.TelpAction("The road goes on"), width: 140);
        row.DarkButton("Button_Told", "Ending", "", ending.CompAEPlay, width: 150);

        ModelViewer CreateViewer(string name, float x, bool isDraggable)
        {
            var place = page.Box(280, 420, name).At(Anchor.Middle, x, 200);
            _ = new HitArea(place);
            return new(place) { isHorizontal = isDraggable, autoRotate = !isDraggable, autoRotateSpeed = 45, unitScale = 0.7f };
        }

        void Next()
        {
            var leader = leaders[leaderIndex++ % leaders.Length];
            _ = draggable.Run(() => draggable.ChangeModel(leader));
            _ = rotating.Run(() => rotating.ChangeModel(leader));
        }
    }
}
