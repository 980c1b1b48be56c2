namespace Morvesk;

partial class SceneMultiRoom
{
    const float Edge = 8, NumberHeight = 78, DeckHeight = 112, FieldHeight = 150;

    readonly Backdrop ground;
    readonly RoomInfomation player;
    readonly RoomInfomation enemy;
    readonly Button enemyButton;
    readonly Node curtain;
    readonly Text curtainWords;
    readonly Node roomPassText;
    readonly PushButton urlButton;
    readonly PushButton kickButton;
    readonly PushButton buttonField;
    readonly PushButton deckChangeButton;
    readonly PushButton emotionButton;
    readonly PushButton roomLeaveButton;
    readonly PushButton readyButton;
    readonly PushButton cancelButton;
    readonly Image fieldImage;
    readonly Text fieldName;
    readonly Text fieldSize;
    readonly SleeveFan deckFan;
    readonly Text deckLabel;
    readonly Text deckName;
    readonly Node deckWanted;
    readonly LivingCutin leader;
    readonly Baggage baggage;

    public SceneMultiRoom(Node node) : base(node)
    {
        ground = new(node, "", "ground-room");
        baggage = new(node);
        var page = Page(hasMenu: false);
        var head = page.Top(NumberHeight, Edge);
        roomPassText = head.Row(6).At(Anchor.Left, 4);
        urlButton = head.DarkButton("Button_URL", "Invite", "letter", Invite, width: 196).At(Anchor.Right, 6);

        var foot = page.Bottom(92, Edge);
        roomLeaveButton = foot.DarkButton("Button_Deru", "Leave", "gate", Leave, width: 196).At(Anchor.Left, -6);
        readyButton = foot.GoldButton("Button_Ready", "Ready", "multiplayer", GetReady, width: 408).At(Anchor.Right, 6);
        cancelButton = foot.DarkButton("Button_Cancel", "Cancel", "close", CallOff, width: 408).At(Anchor.Right, 6);

        var deck = page.Bottom(DeckHeight, Edge);
        deckChangeButton = deck.DarkButton("Button_Deck", "", "", ChooseDeck, width: 384, DeckHeight).At(Anchor.Left, -6);
        deckFan = new SleeveFan(deckChangeButton.Node, 54).At(Anchor.Left, 18, 4);
        deckLabel = deckChangeButton.Node.Note("Your deck", 200).Aligned(TextAlign.Left).At(Anchor.Left, 118, 24);
        deckName = deckChangeButton.Node.Label("", 28).Typed().Within(200).At(Anchor.Left, 118, -8);
        deckWanted = deckChangeButton.Node.Place(0, 0, "Wanted").At(Anchor.Middle, 0, 4);
        deckWanted.Picture($"glow-frame@400x{DeckHeight + 16}", 400, DeckHeight + 16);
        deckWanted.Heading("Choose a deck");
        _ = new DoScale(deckWanted) { sizeS = 1, sizeT = 1, canvasgroup = new(deckWanted), alphaS = 1, alphaT = 0.6f, looptime = 1, pingpong = true };
        deckChangeButton.Node.Icon("edit", 34).At(Anchor.Right, -24, 4);
        emotionButton = deck.DarkButton("Button_Emotion", "Greet", "chat", Greet, width: 220, DeckHeight).At(Anchor.Right, 6);

        enemy = new(page.Top(RoomInfomation.Height, Edge), isOwn: false);
        _ = new Zone(enemy.Node);
        enemyButton = new(enemy.Node) { WhenPressed = new() { Scale = 0.98f } };
        enemy.Node.OnTap(ShowOther);
        kickButton = enemy.Node.RoundButton("Button_Kick", "person", SendAway, size: 72).At(Anchor.TopRight, 4, 6);
        kickButton.Node.Icon("close", 22).At(16, -8);
        curtain = enemy.Node.Covered("room-curtain", Ground.Kind.Picture);
        curtainWords = curtain.Sentence("", 300, 25).At(Anchor.Left, 36, 4);

        player = new(page.Bottom(RoomInfomation.Height, Edge), isOwn: true);
        leader = new(player.Floor, 0.75f);

        var field = page.Rest().Place(RoomInfomation.Width, FieldHeight, "Field").Parchment();
        fieldImage = field.Picture(232, 100).At(Anchor.Left, -8, 4);
        field.Picture("frame-picture@248x116", 248, 116).At(Anchor.Left, -16, 2);
        fieldName = field.Label("", 27).Within(220).At(Anchor.Left, 248, 20);
        fieldSize = field.Sentence("", 220, 21).Aligned(TextAlign.Left).At(Anchor.Left, 248, -14);
        buttonField = field.RoundButton("Button_Field", "edit", ChooseField, size: 72).At(Anchor.Right, 8, 2);
    }

    void ShowNumber(string number)
    {
        roomPassText.Active = number.Length > 0;
        roomPassText.Label(Home("MULTI_ROOM_ID", "").TrimEnd(), 26);
        foreach (var digit in number)
            roomPassText.Place(52, 70).Covered("room-number", Ground.Kind.Parchment).Label($"{digit}", 46).At(0, 3);
        curtainWords.Value = Home(Stage.CurrentServer.IsInside ? "ROOM_NOBODY_COMES" : "ROOM_TELL_NUMBER", number);
    }

    async Task ShowDeck()
    {
        var deck = RPCDeck.GetDeckParam(Settings.deckplayer);
        deckName.Value = deck?.deckname.Value ?? "";
        deckWanted.Active = player.Shadow.Active = deck is null;
        deckLabel.Node.Active = deckFan.Node.Active = deck is not null;
        if (deck is null)
            return;
        var card = Data.Card.GetCardData(deck.deckparam.general_card_id);
        await All(deckFan.Load(deck.sleeveid.Value), card is null ? Task.CompletedTask : leader.Show(card, right: true));
    }

    async Task ShowField()
    {
        fieldSize.Value = Home(Settings.boardType switch { 3 => "BOARD_SIZE_S", 4 => "BOARD_SIZE_M", _ => "BOARD_SIZE_L" });
        if (Array.Find(SD.sd_Stage, stage => stage.ID == Settings.StageID!.Value) is not { } stage)
            return;
        fieldName.Value = stage.name;
        if (RPCDeck.GetDeckParam(Settings.deckplayer) is { } deck)
            baggage.Pack(deck.deckparam, stage);
        await fieldImage.Load(stage.AssetBundle(), stage.AssetLarge());
    }

    void UpdateButtons()
    {
        var isFree = !IsReady;
        (readyButton.Node.Active, cancelButton.Node.Active) = (isFree, !isFree);
        readyButton.Interactable = isRoomReady && HasDeck;
        foreach (var button in (PushButton[])[kickButton, buttonField, deckChangeButton, roomLeaveButton, emotionButton])
            button.Interactable = isFree;
        enemyButton.Interactable = isFree && Other is not null;
        PartsTitle?.SetButtonInteractable(isFree);
        buttonField.Node.Active = isMaster;
        kickButton.Node.Active = isMaster && Other is not null;
        curtain.Active = Other is null;
    }
}
