using staticdata;

namespace Morvesk;

partial class StoryMenuScrollViewCell
{
    public const string BUTTON_MENU = "BUTTON_STAGE";

    public const float Width = 480, Height = 250;

    const float Portrait = 112, Words = 256;

    (Node New, Node Clear, Node Taken, Node Start) Heading(Node page, SingleStage story)
    {
        page.Heading(story.title).Within(Width - 90);
        page.Picture("divider", 260, 20).At(0, -34);
        var none = new Node("None", page);
        return (none, none, none, none);
    }

    (Node New, Node Clear, Node Taken, Node Start) Playable(Node page, SingleStage story)
    {
        var isBattle = Data.Story.CheckBattle(story.ID);
        page.Label(story.title, 28).Within(Words - 12).At(Anchor.TopLeft, Portrait + 48, -22);
        if (isBattle)
            Opponent(page, story);
        else
        {
            page.Icon("chat", 76).At(Anchor.TopLeft, 46, -42);
            page.Sentence(story.sub_title, Words, 22).Aligned(TextAlign.Left).At(Anchor.TopLeft, Portrait + 48, -64);
        }

        var taken = Reward(page, story);
        var start = page.Place(264, 84, "Start").At(Anchor.BottomRight, -14, 16);
        var gold = start.Covered("button-gold@264x84", Ground.Kind.Parchment);
        var row = gold.Row(10);
        row.Position = new(0, 5);
        row.Icon(isBattle ? "multiplayer-dark" : "play-dark", 34);
        row.Label(isBattle ? "To battle" : "Listen", 28);

        var badge = Node.Picture("badge-new", 88, 50).At(Anchor.TopRight, 30, 28);
        var look = new Group(badge.Node);
        _ = new DoNew(badge.Node) { canvasgroup = look, posS = 20, posT = 28 };
        return (badge.Node, page.Icon("check-dark", 38).At(Anchor.TopRight, -20, -20).Node, taken, start);
    }

    void Opponent(Node page, SingleStage story)
    {
        if (Data.Card.GetCardData(story.busyou_id) is { } card)
        {
            page.Picture(Portrait, Portrait).At(Anchor.TopLeft, 24, -24).Show(card.AssetBundleThumb(), card.AssetThumb());
            page.Icon("multiplayer-dark", 27).At(Anchor.TopLeft, Portrait + 46, -64);
            page.Label(card.name, 23).Within(Words - 40).At(Anchor.TopLeft, Portrait + 82, -64);
        }
        if (Array.Find(SD.sd_Stage, row => row.ID == story.stage_id) is not { } field)
            return;
        if (Array.Find(SD.sd_Weather, row => row.ID == field.weather) is { } weather)
            page.Picture(32, 32).At(Anchor.TopLeft, Portrait + 44, -98).Show(weather.AssetBundleWeatherIcon(), weather.icon);
        page.Label(field.name, 23).Within(Words - 40).At(Anchor.TopLeft, Portrait + 82, -100);
    }

    /// <returns>The mark for a reward already received.</returns>
    Node Reward(Node page, SingleStage story)
    {
        var place = page.Place(160, 64, "Reward").At(Anchor.BottomLeft, 24, 24);
        if (story.reward_type is [var type and > 0, ..])
        {
            var icon = place.Picture(54, 54).At(Anchor.Left);
            page.GetAbove<SceneBase>()?.WaitFor(Run(() => Data.Item.SetItemIcon(type, icon)));
            place.Label(Home("FORMAT_ITEM_COUNT", story.reward_num[0]), 26).At(Anchor.Left, 64);
        }
        return place.Icon("check-dark", 30).At(Anchor.Left, 34, -14).Node;
    }
}
