using System.Numerics;

namespace Morvesk;

partial class SceneHomeMyPage
{
    const int LampSize = 620;

    /// <summary>The lamp behind the leader flickers slightly.</summary>
    static readonly AESettings FlickerAnimation = new()
    {
        playtime = 5, width = LampSize, height = LampSize,
        layerdetail =
        [
            new("light", LampSize, LampSize)
            {
                baseposition = new(LampSize / 2f),
                scale = AETrack.Uniform((0, 100), (2, 106, Ease.InOutSine), (3, 103, Ease.InOutSine), (5, 100, Ease.InOutSine)),
                alpha = AETrack.Of((0, 46), (1.6f, 60, Ease.InOutSine), (2.4f, 50, Ease.InOutSine), (3.4f, 58, Ease.InOutSine), (5, 46, Ease.InOutSine)),
            },
        ],
    };

    const float BannerWidth = 460, BannerHeight = 154, DotHeight = 22;

    readonly Image image;
    readonly Image emblemImage;
    readonly Image rankImage;
    readonly Image titleImage;
    readonly Text nameText;
    readonly Text rankText;
    readonly Text battlePointsText;
    readonly Text pointText;
    readonly Text leaderNameText;
    readonly Text leaderInfoText;
    readonly Badge presentBadge;
    readonly Badge missionBadge;
    readonly Node floor;
    readonly Node banners;

    /// <summary>The plate with the leader's name and flavour text.</summary>
    readonly Node tipsImage;

    readonly RankPanels rankings;
    readonly AEPlayer player;

    public SceneHomeMyPage(Node node) : base(node)
    {
        var layer = Layer();

        // The leader's feet are where the floor of the courtyard begins.
        var stage = layer.Box(520, 600, "Button_Image").At(Anchor.Middle, -44, 152);
        _ = new HitArea(stage);
        stage.OnTap(ShowLeaderInfo);
        player = AddLamp(stage);
        floor = stage.Box(0, 0, "Floor").At(Anchor.Bottom, 0, 12);
        floor.Picture("stand-shadow", 380, 70);
        image = stage.Picture(470, 558);

        var sideButtons = layer.Column(gap: 38).At(Anchor.TopRight, -18, -HomeLayout.TopInset - 6);
        _ = new CustomTweenController(sideButtons) { customtween = [new(sideButtons) { posS = sideButtons.Position + new Vector2(120, 0), posT = sideButtons.Position, frames = 0.3f }] };
        missionBadge = sideButtons.RoundButton("Button_Mission", "mission", ShowMissions, "Missions").Badge();
        presentBadge = sideButtons.RoundButton("Button_Present", "present", ShowPresents, "Presents").Badge();
        sideButtons.RoundButton("Button_Information", "letter", ShowNews, "News");
        sideButtons.RoundButton("Button_Gacha", "cards", ShowPacks, "Packs").Node.Tag = ITutorialManager.TUTORIAL_BUTTON;

        layer.Bottom(HomeLayout.BottomInset - 8, gap: 0);
        banners = layer.Bottom(BannerHeight + DotHeight, gap: 8);
        banners.Hide();
        var pages = banners.Top(BannerHeight, gap: 0);
        var bar = banners.Box(600, BannerHeight).At(Anchor.Top);
        scrollsnap = new(pages, CreateBannerPage, pagewidth: BannerWidth + Kit.Gap, bar) { AUTO_DURATION = 13 };
        scrollsnap.viewpage.isloop = true;
        scrollsnap.viewpage.dotparent!.At(Anchor.Bottom, 0, -DotHeight);

        var standing = layer.Bottom(122).Box(600, 122).Panel("panel-lacquer", Ground.Kind.Lacquer).Inset(20, 12, 30, 20);
        rankImage = standing.Left(90, gap: 12).Picture(90, 90);
        var points = standing.Left(170).Column(gap: 1).At(Anchor.Left);
        points.Get<Column>()!.Align = new(0, 0.5f);
        rankText = points.Label("", 23).FitWidth(170);
        rankText.Tint = Colours.Heading;
        pointText = points.Label("", 25).FitWidth(190);
        battlePointsText = points.Label("", 17).FitWidth(170);
        battlePointsText.Tint = Colours.Gold;
        battlePointsText.Node.Pivot = new(0, 0.5f); // long numbers are compressed, and stay aligned on the left
        rankings = new(standing.RemainingSpace());

        var profile = node.AddTopBarArea();
        profile.Name = "Button_Profile";
        _ = new HitArea(profile);
        profile.OnTap(ShowProfile);
        emblemImage = profile.Picture(82, 82).At(Anchor.Left, 12, 3);
        nameText = profile.Label("", 28).AsPlainText().FitWidth(250).At(Anchor.Left, 106, 24);
        titleImage = profile.Picture(262, 48).At(Anchor.Left, 98, -19);

        // A plate at the leader's feet, as in a museum, with facts about them.
        tipsImage = layer.Box(500, 164, "Button_CloseTips").At(Anchor.Middle, -44, -70);
        tipsImage.OnTap(CloseTips);
        var plate = tipsImage.Parchment();
        leaderNameText = plate.Heading().FitWidth(420).At(Anchor.Top, 0, 4);
        leaderInfoText = plate.Paragraph("", 430, 21).At(0, -18);
        leaderInfoText.LineHeight = 1.2f;
        tipsImage.Hide();
    }

    protected override ScrollSnapController scrollsnap { get; }

    ScrollSnapItem CreateBannerPage(Node pages)
    {
        var page = pages.Box(BannerWidth, BannerHeight, "Page");
        var button = page.Box(BannerWidth, BannerHeight, "Button");
        var picture = new Image(button);
        var banner = new ScrollSnapItem(page)
        {
            currentrecttransform = button, button = button, image = picture, minscale = 0.8f,
            newicon = button.Picture("badge-new", 70, 40).At(Anchor.TopRight, 4, 4).Node,
        };
        button.OnTap(() => Open(bannerRows.ElementAtOrDefault(banner.itemparam.index)));
        return banner;
    }

    internal static AEPlayer AddLamp(Node stage)
    {
        var lamp = new AEPlayer(stage.Box(0, 0, "Lamp"), FlickerAnimation);
        lamp.GetLayer("light").Picture("glow-lamp", LampSize, LampSize);
        return lamp;
    }
}
