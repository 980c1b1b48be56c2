namespace Morvesk;

partial class SceneMultiRoom
{
    const float Padding = 8, NumberHeight = 78, DeckHeight = 112, FieldHeight = 150;

    readonly Backdrop backdrop;
    readonly RoomInfomation player;
    readonly RoomInfomation enemy;
    readonly Button enemyButton;
    readonly Node curtain;
    readonly Text curtainText;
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
    readonly Node deckPrompt;
    readonly AnimatedCutin leader;
    readonly BattlePreloader preloader;

    public SceneMultiRoom(Node node) : base(node)
    {
        backdrop = new(node, "", "ground-room");
        preloader = new(node);
        var page = Page(hasMenu: false);
        var header = page.Top(NumberHeight, Padding);
        roomPassText = header.Row(6).At(Anchor.Left, 4);
        urlButton = header.DarkButton("Button_URL", "Invite", "letter", OpenInvitation, width: 196).At(Anchor.Right, 6);

        var footer = page.Bottom(92, Padding);
        roomLeaveButton = footer.DarkButton("Button_Deru", "Leave", "gate", ConfirmLeave, width: 196).At(Anchor.Left, -6);
        readyButton = footer.GoldButton("Button_Ready", "Ready", "multiplayer", DeclareReady, width: 408).At(Anchor.Right, 6);
        cancelButton = footer.DarkButton("Button_Cancel", "Cancel", "close", CancelReady, width: 408).At(Anchor.Right, 6);

        var deck = page.Bottom(DeckHeight, Padding);
        deckChangeButton = deck.DarkButton("Button_Deck", "", "", ChooseDeck, width: 384, DeckHeight).At(Anchor.Left, -6);
        deckFan = new SleeveFan(deckChangeButton.Node, 54).At(Anchor.Left, 18, 4);
        deckLabel = deckChangeButton.Node.Note("Your deck", 200).Aligned(TextAlign.Left).At(Anchor.Left, 118, 24);
        deckName = deckChangeButton.Node.Label("", 28).AsPlainText().FitWidth(200).At(Anchor.Left, 118, -8);
        deckPrompt = deckChangeButton.Node.Box(0, 0, "Wanted").At(Anchor.Middle, 0, 4);
        deckPrompt.Picture($"glow-frame@400x{DeckHeight + 16}", 400, DeckHeight + 16);
        deckPrompt.Heading("Choose a deck");
        _ = new DoScale(deckPrompt) { sizeS = 1, sizeT = 1, canvasgroup = new(deckPrompt), alphaS = 1, alphaT = 0.6f, looptime = 1, pingpong = true };
        deckChangeButton.Node.Icon("edit", 34).At(Anchor.Right, -24, 4);
        emotionButton = deck.DarkButton("Button_Emotion", "Greet", "chat", ChooseGreeting, width: 220, DeckHeight).At(Anchor.Right, 6);

        enemy = new(page.Top(RoomInfomation.Height, Padding), isOwn: false);
        _ = new HitArea(enemy.Node);
        enemyButton = new(enemy.Node) { PressedLook = new() { Scale = 0.98f } };
        enemy.Node.OnTap(OpenOpponentDetails);
        kickButton = enemy.Node.RoundButton("Button_Kick", "person", ConfirmKick, size: 72).At(Anchor.TopRight, 4, 6);
        kickButton.Node.Icon("close", 22).At(16, -8);
        curtain = enemy.Node.Panel("room-curtain", Ground.Kind.Picture);
        curtainText = curtain.Paragraph("", 300, 25).At(Anchor.Left, 36, 4);

        player = new(page.Bottom(RoomInfomation.Height, Padding), isOwn: true);
        leader = new(player.Floor, 0.75f);

        var field = page.RemainingSpace().Box(RoomInfomation.Width, FieldHeight, "Field").Parchment();
        fieldImage = field.Picture(232, 100).At(Anchor.Left, -8, 4);
        field.Picture("frame-picture@248x116", 248, 116).At(Anchor.Left, -16, 2);
        fieldName = field.Label("", 27).FitWidth(220).At(Anchor.Left, 248, 20);
        fieldSize = field.Paragraph("", 220, 21).Aligned(TextAlign.Left).At(Anchor.Left, 248, -14);
        buttonField = field.RoundButton("Button_Field", "edit", ChooseField, size: 72).At(Anchor.Right, 8, 2);
    }

    /// <summary>Each call adds the digits again.</summary>
    void ShowNumber(string number)
    {
        roomPassText.Active = number.Length > 0;
        roomPassText.Label(GetHomeText("MULTI_ROOM_ID", "").TrimEnd(), 26);
        foreach (var digit in number)
            roomPassText.Box(52, 70).Panel("room-number", Ground.Kind.Parchment).Label($"{digit}", 46).At(0, 3);
        curtainText.Value = GetHomeText(Stage.CurrentServer.IsBuiltIn ? "ROOM_NOBODY_COMES" : "ROOM_TELL_NUMBER", number);
    }

    async Task ShowDeck()
    {
        var deck = RPCDeck.GetDeckParam(Settings.deckplayer);
        deckName.Value = deck?.deckname.Value ?? "";
        deckPrompt.Active = player.UnknownLeader.Active = deck is null;
        deckLabel.Node.Active = deckFan.Node.Active = deck is not null;
        if (deck is null)
            return;
        var card = Data.Card.GetCardData(deck.deckparam.general_card_id);
        await All(deckFan.Load(deck.sleeveid.Value), card is null ? Task.CompletedTask : leader.Show(card, facesRight: true));
    }

    async Task ShowField()
    {
        fieldSize.Value = GetHomeText(Settings.boardType switch { 3 => "BOARD_SIZE_S", 4 => "BOARD_SIZE_M", _ => "BOARD_SIZE_L" });
        if (Array.Find(SD.sd_Stage, stage => stage.ID == Settings.StageID!.Value) is not { } stage)
            return;
        fieldName.Value = stage.name;
        if (RPCDeck.GetDeckParam(Settings.deckplayer) is { } deck)
            preloader.Preload(deck.deckparam, stage);
        await fieldImage.Load(stage.AssetBundle(), stage.AssetLarge());
    }

    void UpdateButtons()
    {
        var canEdit = !IsReady;
        (readyButton.Node.Active, cancelButton.Node.Active) = (canEdit, !canEdit);
        readyButton.Interactable = isRoomReady && IsDeckPlayable;
        foreach (var button in (PushButton[])[kickButton, buttonField, deckChangeButton, roomLeaveButton, emotionButton, urlButton])
            button.Interactable = canEdit;
        enemyButton.Interactable = canEdit && Opponent is not null;
        PartsTitle?.SetButtonInteractable(canEdit);
        buttonField.Node.Active = isMaster;
        kickButton.Node.Active = isMaster && Opponent is not null;
        curtain.Active = Opponent is null;
    }
}
