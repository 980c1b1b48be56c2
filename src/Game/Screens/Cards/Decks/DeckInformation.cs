using R3;

namespace Morvesk;

/// <summary>
/// A place in the deck box: a deck with its leader, sleeve and name, and whether it can go to battle; or the place for a new one; or nothing.
/// </summary>
public sealed class DeckInformation : GameComponent
{
    public const float Width = 256, Height = 172;

    const float Band = 125, PictureWidth = 278, SleeveWidth = 57;

    public enum Status { NOT_SET, READY, UNDER, OVER, NG_SUBLEADER, NG_LEADER }

    readonly Node deckinfo;
    readonly Node button;
    readonly Image slot;
    readonly Node newdeck;
    readonly Node warning;
    readonly Node veil;
    readonly Image frame;
    readonly Image imageleader;
    readonly SleeveFan imagesleeve;
    readonly Text textname;
    readonly Text textwarning;
    IDisposable? deck;

    public DeckInformation(Node parent, Func<DeckInformation, Task> choose) : base(parent.Place(Width, Height, "Deck"))
    {
        _ = new Ground(Node, Ground.Kind.Lacquer);
        slot = Node.Picture($"card-slot@{Width}x{Height}", Width, Height);
        slot.SetAlpha(0.35f);
        button = Node.Place(Width, Height, "Button");
        deckinfo = button.Place(Width, Height, "Info");
        var band = deckinfo.Place(Width, Band, "Band").At(Anchor.Top);
        _ = new Clip(band);
        imageleader = band.Picture(PictureWidth, Band).At(Anchor.Left);
        imagesleeve = new SleeveFan(band, SleeveWidth).At(Anchor.Right, -10, -3);
        veil = band.Picture("mask-dim", Width, Band).Node;
        frame = deckinfo.Picture("deck-frame", Width + 16, Height + 16);
        textname = deckinfo.Label("", 23).Typed().Within(Width - 30).At(Anchor.Bottom, 0, 9);
        warning = deckinfo.Place(Width - 28, 58, "Warning").At(Anchor.Bottom, 0, 48);
        textwarning = warning.Covered("panel-red", Ground.Kind.Lacquer).Label("", 22).Within(Width - 60).At(0, 2);

        newdeck = button.Place(Width, Height, "New");
        var board = newdeck.Covered("panel-lacquer", Ground.Kind.Lacquer);
        board.Icon("plus", 72).At(0, 18);
        board.Label("New deck", 25).At(Anchor.Bottom, 0, 24);

        _ = new Zone(button);
        _ = new Button(button) { WhenPressed = new() { Scale = 0.97f } };
        button.OnTap(() => choose(this));
        button.Hide();
        newdeck.Hide();
    }

    public Status status { get; private set; }

    /// <summary>None on an empty place.</summary>
    public DeckInformationParam? deckparam { get; private set; }

    /// <summary>The deck that was played last wears gold.</summary>
    public bool IsLast
    {
        set
        {
            frame.Show("", value ? "deck-frame-gold" : "deck-frame");
            textname.Tint = value ? Colours.Ink : Colours.Bone;
        }
    }

    public bool CheckUseDeck() => status == Status.READY;

    /// <summary>Shows a deck. It ends when its pictures are there.</summary>
    public async Task SetParamAsync(DeckInformationParam deckp)
    {
        deckparam = deckp;
        UpdateDeck(deckp);
        await All(SetDeckImageAsync(), imagesleeve.Load(deckp.sleeveid.Value));
    }

    /// <summary>A story is fought with its own leader.</summary>
    public void SetStoryDeck(int leaderid)
    {
        if (deckparam is not null && deckparam.deckparam.general_card_id != leaderid)
            Warn(Status.NG_LEADER, "DECK_WARNING_OTHERLEADER");
    }

    /// <summary>Makes it the place for a new deck.</summary>
    public void SetNewDeck()
    {
        button.Name = "Button_NewDeck";
        button.Show();
        newdeck.Show();
        deckinfo.Hide();
        slot.SetAlpha(1);
    }

    protected override void OnDestroy() => deck?.Dispose();

    void UpdateDeck(DeckInformationParam deckp)
    {
        status = Status.READY;
        warning.Hide();
        veil.Hide();
        if (!deckp.IsPreset)
        {
            if (deckp.GetSubleader() == 0)
                Warn(Status.NG_SUBLEADER, "DECK_WARNING_NEED_SUBLEADER");
            else if (deckp.GetIDS().Count < PlayableDeck.Size)
                Warn(Status.UNDER, "DECK_WARNING_UNDERLIMIT");
            else if (deckp.GetIDS().Count > PlayableDeck.Size)
                Warn(Status.OVER, "DECK_WARNING_OVERLIMIT");
        }
        deck?.Dispose();
        deck = Disposable.Combine(
            deckp.deckname.Subscribe(name => textname.Value = name),
            deckp.sleeveid.Skip(1).Subscribe(id => Launch(() => imagesleeve.Load(id))));
        button.Name = $"Button_Deck_{deckp.GetDeckID()}";
        slot.Node.Hide();
        newdeck.Hide();
        deckinfo.Show();
        button.Show();
    }

    void Warn(Status problem, string textid)
    {
        status = problem;
        textwarning.Value = Home(textid);
        warning.Show();
        veil.Show();
    }

    async Task SetDeckImageAsync()
    {
        if (RPCCard.GetLeaderData(deckparam!.deckparam.general_card_id) is { } leader)
            await imageleader.Load(leader.AssetBundle(Stage.One<IStaticDataPool>()), leader.Asset());
    }
}
