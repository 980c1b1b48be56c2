namespace Morvesk;

partial class SceneLoginBonusNormal
{
    readonly Image backgroundImage;
    readonly AnimatedCutin characterImage;
    readonly LoginBonusPlayer loginBonusPlayer;
    readonly Node itemParent;
    readonly Node nextItemParent;
    readonly Node sheetToday;
    readonly Node sheetTomorrow;
    readonly Text text;
    readonly Text messageToday;
    readonly Text messageTomorrow;
    readonly Node nextButton;
    LoginBonusLayout? layoutToday;

    public SceneLoginBonusNormal(Node node) : base(node)
    {
        var canvasSize = WindowArea.MaxCanvasSize;
        backgroundImage = new(node.Box(canvasSize.X, canvasSize.Y, "Ground"));
        var stage = node.Box(640, 1136, "Stage");

        var wiggle = AddPlayer(LoginBonusClips.LampAndValance);
        wiggle.GetLayer("lamp").Picture("glow-lamp", 760, 760);
        characterImage = new(stage.Box(0, 0, "Host").At(Anchor.BottomLeft, 178, 480), 1.08f);
        var main = AddPlayer(LoginBonusClips.Main);
        var changesheets = new AEPlayer(main.GetLayer("sheet").Box(0, 0, "Sheets"), LoginBonusClips.ChangeSheets);
        (sheetToday, sheetTomorrow) = (changesheets.GetLayer("today"), changesheets.GetLayer("tomorrow"));

        var gift = main.GetLayer("gift");
        AEPlayer[] todaybonus = [AddShine(gift, LoginBonusClips.Rays), AddShine(gift, LoginBonusClips.Sparks)];
        todaybonus[0].GetLayer("rays").Picture("rays", 430, 430);
        itemParent = gift.Box(0, 0, "View");
        todaybonus[1].Node.MoveToFront();
        for (var spark = 1; spark <= 4; spark++)
            todaybonus[1].GetLayer($"spark{spark}").Picture("spark", 52, 52);
        var nextbonus = AddShine(main.GetLayer("next"), LoginBonusClips.Rays);
        nextbonus.GetLayer("rays").Picture("rays", 250, 250);
        nextItemParent = main.GetLayer("next").Box(0, 0, "View");

        wiggle.GetLayer("valance").Picture("valance", 852, 150).At(Anchor.Top);
        text = stage.Box(400, 92, "Title").At(Anchor.Top, 0, -58).Panel("ribbon-red", Ground.Kind.Lacquer).Title().FitWidth(290).At(0, 6);
        text.Size = 38;

        var (balloontoday, balloontomorrow) = (AddPlayer(LoginBonusClips.BalloonToday), AddPlayer(LoginBonusClips.BalloonTomorrow));
        (messageToday, messageTomorrow) = (AddMessage(balloontoday), AddMessage(balloontomorrow));
        loginBonusPlayer = new(stage)
        {
            wiggle = wiggle, main = main, changesheets = changesheets, todaybonus = todaybonus, nextbonus = nextbonus,
            balloontoday = balloontoday, balloontomorrow = balloontomorrow,
        };

        // A tap anywhere continues.
        nextButton = new Node("Button_Next", node).Fill();
        _ = new HitArea(nextButton);
        nextButton.OnTap(Continue);
        nextButton.Box(640, 1136).Bottom(118).GoldButton("Gold", "Next", "next", Continue, width: 612);
        nextButton.Hide();

        AEPlayer AddPlayer(AESettings clip) => new(stage.Box(0, 0, "Clip"), clip);

        static AEPlayer AddShine(Node layer, AESettings clip) => new(layer.Box(0, 0, "Shine"), clip);

        static Text AddMessage(AEPlayer balloon) =>
            balloon.GetLayer("balloon").Panel("balloon", Ground.Kind.Parchment).Paragraph("", 330, 24).Aligned(TextAlign.Center).At(0, 10);
    }

    /// <summary>Adds today's seal, which has yet to drop.</summary>
    void AddStamp(Node today)
    {
        var stamp = loginBonusPlayer.stamp = new(today.Box(0, 0, "Stamp"), LoginBonusClips.Stamp);
        stamp.GetLayer("burst").Picture("burst", 130, 130);
        stamp.GetLayer("seal").Picture("seal-received", 78, 86).Node.Angle = 8;
        foreach (var number in today.GetAllInChildren<Text>().ToArray())
            number.Node.MoveToFront();
    }
}
