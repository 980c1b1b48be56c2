namespace Morvesk;

/// <summary>Chooses one of the three fixed decks.</summary>
public sealed class SceneSelectDeck : SceneBase
{
    readonly Text[] deckNames;
    readonly Image[] imageS;
    readonly Image[] imageF;

    public SceneSelectDeck(Node node) : base(node)
    {
        var window = Window("Choose a deck", 860);
        window.CloseButton(Cancel);
        var rows = window.Content.Column(14);
        var tiles = Enumerable.Range(1, FixedDecks.Count).Select(deck => AddTile(rows, $"Button_{deck}", () => Choose(deck))).ToArray();
        (deckNames, imageS, imageF) = ([.. tiles.Select(tile => tile.Name)], [.. tiles.Select(tile => tile.Leader)], [.. tiles.Select(tile => tile.Clan)]);
    }

    protected override async Task BeforeInitializeScreen()
    {
        var pictures = new List<Task<bool>>();
        for (var i = 0; i < FixedDecks.Count; i++)
        {
            var deck = RPCDeck.GetDeckParam(i + 1) ?? throw new Failure($"SceneSelectDeck(deck {i + 1})");
            var leader = Data.Card.GetCardData(deck.deckparam.general_card_id)!;
            deckNames[i].Value = deck.deckname.Value;
            imageF[i].Show("", $"glyph-clan-{leader.belonging}");
            pictures.Add(imageS[i].Load(leader.AssetBundleCutin(), leader.AssetCutin()));
        }
        await All(pictures);
    }

    void Choose(int deck)
    {
        Stage.BattleSettings.UseFixedDecks(Stage, deck);
        SoundManager.PlaySE(SE.SpecialAccept);
        SceneManager.AddScene(SceneName.SceneSelectBoard);
    }

    static (Text Name, Image Leader, Image Clan) AddTile(Node rows, string name, Action choose)
    {
        var tile = rows.Box(520, 210, name);
        new Image(tile).Show("", "row");
        _ = new Ground(tile, Ground.Kind.Parchment);
        tile.OnTap(choose);
        var clan = tile.Picture(180, 180).At(Anchor.Right, -20);
        var view = tile.Box(220, 196);
        view.At(Anchor.Left, 8);
        _ = new Clip(view);
        var leader = view.Picture(300, 356).At(Anchor.Top, 0, 12);
        return (tile.Label("", 30).FitWidth(270).At(Anchor.BottomRight, -20, 20), leader, clan);
    }
}
