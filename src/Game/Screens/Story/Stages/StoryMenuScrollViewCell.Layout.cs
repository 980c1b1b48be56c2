using staticdata;

namespace Morvesk;

partial class StoryMenuScrollViewCell
{
    public const string BUTTON_MENU = "BUTTON_STAGE";

    public const float Width = 480, Height = 250;

    const float PortraitSize = 112, TextWidth = 256;

    (Node New, Node Clear, Node Received, Node Start) AddHeading(Node page, SingleStage story)
    {
        page.Heading(story.title).FitWidth(Width - 90);
        page.Picture("divider", 260, 20).At(0, -34);
        var none = new Node("None", page);
        return (none, none, none, none);
    }

    (Node New, Node Clear, Node Received, Node Start) AddStage(Node page, SingleStage story)
    {
        var isBattle = Data.Story.CheckBattle(story.ID);
        page.Label(story.title, 28).FitWidth(TextWidth - 12).At(Anchor.TopLeft, PortraitSize + 48, -22);
        if (isBattle)
            AddOpponent(page, story);
        else
        {
            page.Icon("chat", 76).At(Anchor.TopLeft, 46, -42);
            page.Paragraph(story.sub_title, TextWidth, 22).Aligned(TextAlign.Left).At(Anchor.TopLeft, PortraitSize + 48, -64);
        }

        var receivedMark = AddReward(page, story);
        var start = page.Box(264, 84, "Start").At(Anchor.BottomRight, -14, 16);
        var button = start.Panel("button-gold@264x84", Ground.Kind.Parchment);
        var row = button.Row(10);
        row.Position = new(0, 5);
        row.Icon(isBattle ? "multiplayer-dark" : "play-dark", 34);
        row.Label(isBattle ? "To battle" : "Listen", 28);

        var badge = Node.Picture("badge-new", 88, 50).At(Anchor.TopRight, 30, 28);
        var group = new Group(badge.Node);
        _ = new DoNew(badge.Node) { canvasgroup = group, posS = 20, posT = 28 };
        return (badge.Node, page.Icon("check-dark", 38).At(Anchor.TopRight, -20, -20).Node, receivedMark, start);
    }

    void AddOpponent(Node page, SingleStage story)
    {
        if (Data.Card.GetCardData(story.busyou_id) is { } card)
        {
            page.Picture(PortraitSize, PortraitSize).At(Anchor.TopLeft, 24, -24).Show(card.AssetBundleThumb(), card.AssetThumb());
            page.Icon("multiplayer-dark", 27).At(Anchor.TopLeft, PortraitSize + 46, -64);
            page.Label(card.name, 23).FitWidth(TextWidth - 40).At(Anchor.TopLeft, PortraitSize + 82, -64);
        }
        if (Array.Find(SD.sd_Stage, row => row.ID == story.stage_id) is not { } field)
            return;
        if (Array.Find(SD.sd_Weather, row => row.ID == field.weather) is { } weather)
            page.Picture(32, 32).At(Anchor.TopLeft, PortraitSize + 44, -98).Show(weather.AssetBundleWeatherIcon(), weather.icon);
        page.Label(field.name, 23).FitWidth(TextWidth - 40).At(Anchor.TopLeft, PortraitSize + 82, -100);
    }

    /// <returns>The mark for a reward already received.</returns>
    Node AddReward(Node page, SingleStage story)
    {
        var rewardBox = page.Box(160, 64, "Reward").At(Anchor.BottomLeft, 24, 24);
        if (story.reward_type is [var type and > 0, ..])
        {
            var icon = rewardBox.Picture(54, 54).At(Anchor.Left);
            page.GetInParents<SceneBase>()?.DelayOpeningUntil(Run(() => Data.Item.SetItemIcon(type, icon)));
            rewardBox.Label(GetHomeText("FORMAT_ITEM_COUNT", story.reward_num[0]), 26).At(Anchor.Left, 64);
        }
        return rewardBox.Icon("check-dark", 30).At(Anchor.Left, 34, -14).Node;
    }
}
