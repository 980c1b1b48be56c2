namespace Morvesk.Tests;

/// <summary>What a player does, against the real server.</summary>
public sealed class RealServerTests : IDisposable
{
    readonly RealServer server = new();
    readonly LossyConnection connection;
    readonly string uuid = $"{Guid.NewGuid()}";
    RpcStage game;

    public RealServerTests()
    {
        connection = new(Restart);
        game = CreateGame();
    }

    DATAPOOL DATA => game.DATA;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void What_a_player_did_is_there_after_a_restart()
    {
        game.Run(async () =>
        {
            await LogIn();
            var (rpcs, cards, decks) = (game.Stage.RPCs, game.Stage.RPCCard, game.Stage.RPCDeck);

            var deck = decks.GetCopyDeck(DATA.user_decks![0].deck_id)!;
            deck.deck_name = "Mine";
            await rpcs.DeckUpdateAsync(deck);
            var newDeck = decks.GetDecksParam().Single(view => view.deckname.Value == "Mine");
            Assert.True(newDeck.GetDeckID() >= 10000);
            await rpcs.DeckNameUpdateAsync(newDeck.GetDeckID(), "Still mine");

            var sold = cards.GetCardListDestroy().First(card => card.number.Value > 0);
            var (copies, points) = (sold.number.Value, game.Stage.RPCPc.GetPC().ep.Value);
            await cards.DestroyCardAsync(sold.ID, 1);
            Assert.Equal(copies - 1, sold.number.Value);
            Assert.True(game.Stage.RPCPc.GetPC().ep.Value > points);
        });
        var before = GetPlayerState();

        game.Dispose();
        Restart();
        game = CreateGame();
        game.Run(LogIn);
        Assert.Equal(before, GetPlayerState());
        Assert.Contains("Still mine", before);
    }

    [Fact]
    public void Every_purchase_happens_once_however_often_its_answer_is_lost()
    {
        const int Cp = 1, Purchases = 10;
        var random = new Random(1);
        var pack = server.MasterData.sd_ShopGacha.Where(row => row.cost_type.Contains(Cp)).MinBy(GetPrice)!;
        game.TapsRightButton = _ => true;
        game.Run(LogIn);
        var remaining = DATA.pc!.cp - Purchases * GetPrice(pack);

        for (var i = 0; i < Purchases; i++)
        {
            connection.AnswersToLose = random.Next(6);
            game.Run(async () => await game.Stage.RPCs.ShopBuyGoodsAsync(pack.shop_item_id, Array.IndexOf(pack.cost_type, Cp), Cp, 1));
        }
        game.Run(async () => await game.Stage.RPCPc.HomeIndex());
        Assert.Equal(remaining, DATA.pc.cp);
        Assert.Contains("NETWORK_ERROR", game.Notices);

        static int GetPrice(staticdata.ShopGacha pack) => pack.cost_num[Array.IndexOf(pack.cost_type, Cp)];
    }

    [Fact]
    public void Bundles_come_from_the_address_that_the_server_names()
    {
        var progress = new List<float>();
        game.Run(async () =>
        {
            var bundles = game.Stage.AssetBundleManager;
            await game.Stage.RPCs.GetConnection();
            await bundles.Initialize(DATA.assetbundleurl);
            Assert.True(bundles.IsNewDownloadData());
            await bundles.DownloadAssetBundles(progress.Add, new((_, _) => { }));
            Assert.False(bundles.IsNewDownloadData());

            game.Stage.Assets.Source = bundles;
            Assert.Equal(RealServer.Bundle, await game.Stage.Assets.Load<string>(RealServer.Bundle, "name"));
        });
        Assert.Equal(1, progress[^1]);
    }

    void Restart()
    {
        server.Stop();
        server.Start();
    }

    RpcStage CreateGame()
    {
        var newGame = new RpcStage(server.MasterData);
        newGame.Stage.Register(new HttpClient(connection, disposeHandler: false));
        newGame.Stage.DefineURL.GAMESERVER_URL = server.Address;
        return newGame;
    }

    Task LogIn() => game.Stage.LogIn(uuid);

    string GetPlayerState() => Json.Write(new Dictionary<string, object?>
    {
        ["player"] = DATA.pc,
        ["cards"] = DATA.user_cards!.OrderBy(card => card.card_id).ToArray(),
        ["decks"] = DATA.user_decks!.OrderBy(deck => deck.deck_id).ToArray(),
    });

    /// <summary>Loses answers that the server has already given.</summary>
    sealed class LossyConnection(Action onLoss) : DelegatingHandler(new SocketsHttpHandler())
    {
        /// <summary>How many of the next ones.</summary>
        public int AnswersToLose { get; set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var answer = await base.SendAsync(request, cancellationToken);
            if (AnswersToLose == 0)
                return answer;
            AnswersToLose--;
            answer.Dispose();
            onLoss();
            throw new HttpRequestException("The connection is dead.");
        }
    }
}
