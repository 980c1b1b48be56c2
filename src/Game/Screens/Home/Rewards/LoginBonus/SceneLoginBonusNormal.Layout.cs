namespace Morvesk;

partial class SceneLoginBonusNormal
{
    readonly Image backgroundImage;
    readonly LivingCutin characterImage;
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
        var whole = WindowArea.LargestCanvas;
        backgroundImage = new(node.Place(whole.X, whole.Y, "Ground"));
        var stage = node.Place(640, 1136, "Stage");

        var wiggle = Player(LoginBonusClips.Wiggle);
        wiggle.Layer("lamp").Picture("glow-lamp", 760, 760);
        characterImage = new(stage.Place(0, 0, "Host").At(Anchor.BottomLeft, 178, 480), 1.08f);
        var main = Player(LoginBonusClips.Main);
        var changesheets = new AEPlayer(main.Layer("sheet").Place(0, 0, "Sheets"), LoginBonusClips.ChangeSheets);
        (sheetToday, sheetTomorrow) = (changesheets.Layer("today"), changesheets.Layer("tomorrow"));

        var gift = main.Layer("gift");
        AEPlayer[] todaybonus = [Shine(gift, LoginBonusClips.Rays), Shine(gift, LoginBonusClips.Sparks)];
        todaybonus[0].Layer("rays").Picture("rays", 430, 430);
        itemParent = gift.Place(0, 0, "View");
        todaybonus[1].Node.MoveToFront();
        for (var spark = 1; spark <= 4; spark++)
            todaybonus[1].Layer($"spark{spark}").Picture("spark", 52, 52);
        var nextbonus = Shine(main.Layer("next"), LoginBonusClips.Rays);
        nextbonus.Layer("rays").Picture("rays", 250, 250);
        nextItemParent = main.Layer("next").Place(0, 0, "View");

        wiggle.Layer("valance").Picture("valance", 852, 150).At(Anchor.Top);
        text = stage.Place(400, 92, "Title").At(Anchor.Top, 0, -58).Covered("ribbon-red", Ground.Kind.Lacquer).Title().Within(290).At(0, 6);
        text.Size = 38;

        var (balloontoday, balloontomorrow) = (Player(LoginBonusClips.BalloonToday), Player(LoginBonusClips.BalloonTomorrow));
        (messageToday, messageTomorrow) = (Words(balloontoday), Words(balloontomorrow));
        loginBonusPlayer = new(stage)
        {
            wiggle = wiggle, main = main, changesheets = changesheets, todaybonus = todaybonus, nextbonus = nextbonus,
            balloontoday = balloontoday, balloontomorrow = balloontomorrow,
        };

        // A tap anywhere continues.
        nextButton = new Node("Button_Next", node).Fill();
        _ = new Zone(nextButton);
        nextButton.OnTap(GoOn);
        nextButton.Place(640, 1136).Bottom(118).GoldButton("Gold", "Next", "next", GoOn, width: 612);
        nextButton.Hide();

        AEPlayer Player(AESettings clip) => new(stage.Place(0, 0, "Clip"), clip);

        static AEPlayer Shine(Node layer, AESettings clip) => new(layer.Place(0, 0, "Shine"), clip);

        static Text Words(AEPlayer balloon) =>
            balloon.Layer("balloon").Covered("balloon", Ground.Kind.Parchment).Sentence("", 330, 24).Aligned(TextAlign.Center).At(0, 10);
    }

    /// <summary>Adds today's seal, which has yet to drop.</summary>
    void AddStamp(Node today)
    {
        var stamp = loginBonusPlayer.stamp = new(today.Place(0, 0, "Stamp"), LoginBonusClips.Stamp);
        stamp.Layer("burst").Picture("burst", 130, 130);
        stamp.Layer("seal").Picture("seal-received", 78, 86).Node.Angle = 8;
        foreach (var number in today.GetAll<Text>().ToArray())
            number.Node.MoveToFront();
    }
}
