using R3;

namespace Morvesk;

/// <summary>
/// An entry of the deck box: a deck with its leader, sleeve, name, style of play and whether it can go to battle; or the button for a new one;
/// or empty.
/// </summary>
public sealed class DeckInformation : GameComponent
{
    public const float Width = 532, Height = 84;

    const float View = 136, Padding = 9, PictureWidth = 176, PictureHeight = 79, SleeveWidth = 27;

    public enum Status { NOT_SET, READY, UNDER, OVER, NG_SUBLEADER, NG_LEADER, NG_CLANS }

    readonly Node deckInfo;
    readonly Node button;
    readonly Image slot;
    readonly Node newDeck;
    readonly Node warning;
    readonly Node overlay;
    readonly Image row;
    readonly Image leaderImage;
    readonly SleeveFan sleeveImage;
    readonly Text nameText;
    readonly Text playStyleText;
    readonly Text warningText;
    IDisposable? deck;

    public DeckInformation(Node parent, Func<DeckInformation, Task> choose) : base(parent.Box(Width, Height, "Deck"))
    {
        slot = Node.Picture($"card-slot@{Width}x{Height}", Width, Height);
        slot.SetAlpha(0.35f);
        button = Node.Box(Width, Height, "Button");
        deckInfo = button.Box(Width, Height, "Info");
        row = new Image(new Node("Row", deckInfo).Fill());
        _ = new Ground(deckInfo, Ground.Kind.Parchment);
        var view = deckInfo.Box(View, Height - 2 * Padding, "View").At(Anchor.Left, Padding, 1);
        _ = new Clip(view);
        leaderImage = view.Picture(PictureWidth, PictureHeight).At(Anchor.TopLeft, -12, 9);
        sleeveImage = new SleeveFan(view, SleeveWidth).At(Anchor.BottomRight, -1, 0);
        overlay = view.Picture("mask-dim", View, Height).Node;
        var textArea = deckInfo.Inset(View + 2 * Padding + 3, 4, 18, 8);
        nameText = textArea.Label("", 23).AsPlainText().Aligned(TextAlign.Left).FitWidth(textArea.Size.X).At(Anchor.TopLeft);
        playStyleText = textArea.Paragraph("", textArea.Size.X, 17).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -27);
        warning = textArea.Box(290, 44, "Warning").At(Anchor.BottomLeft, -4, -3);
        warningText = warning.Panel("panel-red", Ground.Kind.Lacquer).Label("", 20).FitWidth(260).At(0, 2);

        newDeck = button.Box(Width, Height, "New");
        var board = newDeck.Panel("row-dark", Ground.Kind.Lacquer).Row(14);
        board.Icon("plus", 44);
        board.Label("New deck", 25);

        _ = new HitArea(button);
        _ = new Button(button) { PressedLook = new() { Scale = 0.97f } };
        button.OnTap(() => choose(this));
        button.Hide();
        newDeck.Hide();
    }

    public Status status { get; private set; }

    /// <summary>Null in an empty entry.</summary>
    public DeckInformationParam? deckparam { get; private set; }

    /// <summary>Highlights the deck that the player probably wants.</summary>
    public bool IsHighlighted { set => row.Show("", value ? "row-selected" : "row"); }

    public bool CheckUseDeck() => status == Status.READY;

    /// <summary>Shows a deck. Completes when its pictures are loaded.</summary>
    public async Task SetParamAsync(DeckInformationParam deckp)
    {
        deckparam = deckp;
        UpdateDeck(deckp);
        await All(SetDeckImageAsync(), sleeveImage.Load(deckp.sleeveid.Value));
    }

    /// <summary>Rejects decks with another leader than the story's.</summary>
    public void SetStoryDeck(int leaderid)
    {
        if (deckparam is not null && deckparam.deckparam.general_card_id != leaderid)
            Warn(Status.NG_LEADER, "DECK_WARNING_OTHERLEADER");
    }

    /// <summary>Shows the button for a new deck.</summary>
    public void SetNewDeck()
    {
        button.Name = "Button_NewDeck";
        button.Show();
        newDeck.Show();
        deckInfo.Hide();
        slot.SetAlpha(1);
    }

    protected override void OnDestroy() => deck?.Dispose();

    void UpdateDeck(DeckInformationParam deckp)
    {
        status = Status.READY;
        warning.Hide();
        overlay.Hide();
        playStyleText.Node.Show();
        if (!deckp.IsPreset)
        {
            if (deckp.GetSubleader() == 0)
                Warn(Status.NG_SUBLEADER, "DECK_WARNING_NEED_SUBLEADER");
            else if (deckp.GetIDS().Count < PlayableDeck.Size)
                Warn(Status.UNDER, "DECK_WARNING_UNDERLIMIT");
            else if (deckp.GetIDS().Count > PlayableDeck.Size)
                Warn(Status.OVER, "DECK_WARNING_OVERLIMIT");
            else if (!deckp.IsComplete)
                Warn(Status.NG_CLANS, "DECK_WARNING_OTHERCLANS");
        }
        deck?.Dispose();
        deck = Disposable.Combine(
            deckp.deckname.Subscribe(name => nameText.Value = name),
            deckp.sleeveid.Skip(1).Subscribe(id => RunGuarded(() => sleeveImage.Load(id))));
        button.Name = $"Button_Deck_{deckp.GetDeckID()}";
        slot.Node.Hide();
        newDeck.Hide();
        deckInfo.Show();
        button.Show();
    }

    void Warn(Status problem, string textid)
    {
        status = problem;
        warningText.Value = GetHomeText(textid);
        warning.Show();
        overlay.Show();
        playStyleText.Node.Hide();
    }

    async Task SetDeckImageAsync()
    {
        if (RPCCard.GetLeaderData(deckparam!.deckparam.general_card_id) is { } leader)
        {
            playStyleText.Value = leader.description;
            await leaderImage.Load(leader.AssetBundle(Stage.Get<IStaticDataPool>()), leader.Asset());
        }
    }
}
