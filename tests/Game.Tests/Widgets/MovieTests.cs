using System.Numerics;

namespace Morvesk.Tests;

public sealed class MovieTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_missing_movie_ends_at_once()
    {
        var bundled = new BundleMoviePlayer(new Node("Bundled", test.Root)) { dataname = "duel" };
        var shipped = new MoviePlayer(new Node("Shipped", test.Root), "Movie/duel");
        test.Run(() => new[] { bundled }.InitializeAllAsync());
        test.RunUntil(() => !shipped.Node.Active);
        var frame = test.Stage.Clock.Frame;
        test.Run(async () =>
        {
            await bundled.PlayAsync("_start");
            await shipped.PlayStartToEnd();
            await shipped.PlayLabelToEnd("");
            Assert.Equal(frame, test.Stage.Clock.Frame);
        });
        Assert.Equal((true, -1, Vector2.Zero), (bundled.NullMovie(), shipped.GetTotalFrames(), shipped.GetLocalPosition(0)));
        Assert.False(bundled.Node.Active || shipped.Node.Active);
    }

    [Fact]
    public void A_movie_is_seen_until_it_says_that_it_is_finished()
    {
        var (player, movie) = Open();
        var playing = test.Stage.Run(() => player.PlayAsync("_start"));
        test.RunSeconds(1);
        Assert.Equal(("_start", true, false), (movie.Playing, player.Node.Active, playing.IsDone));
        movie.Events["finish"]();
        test.RunFrames();
        Assert.Equal(("", false, true), (movie.Playing, player.Node.Active, playing.IsDone));
    }

    [Theory]
    [InlineData(true, 1, 110, 80)]
    [InlineData(false, 1, -150, 80)]
    [InlineData(false, 5, -110, 80)]
    [InlineData(true, 0, 0, 0)]
    public void Each_side_sees_its_own_figures_first(bool isplayer, int index, float x, float y)
    {
        var (player, _) = Open(new() { ["chara_player_mob_0"] = new(10, 20), ["chara_enemy_mob_0"] = new(50, 20) });
        player.SetPlayerTurn(isplayer);
        Assert.Equal(new Vector2(x, y), player.GetLocalPosition(index));
    }

    /// <summary>The first member of the Wild Geese comes from below to the middle of the nearest row, the second one to the left behind it.</summary>
    [Fact]
    public void Members_march_into_their_formation_and_the_other_side_is_mirrored()
    {
        var player = new BundleMoviePlayer(new Node("Movie", test.Root)) { dataname = "formation-2" };
        test.Run(player.InitializeAsync);
        var startPosition = player.GetLocalPosition(0);
        var startTime = test.Stage.Clock.Now;
        test.Run(() => player.PlayAsync("_start"));
        Assert.Equal(2.6, test.Stage.Clock.Now - startTime, 0.1);

        var (first, second) = (player.GetLocalPosition(0), player.GetLocalPosition(1));
        Assert.True(startPosition.Y < first.Y && first.Y < second.Y && second.X < first.X, $"{startPosition} {first} {second}");
        player.SetPlayerTurn(false);
        Assert.Equal(second with { X = -second.X }, player.GetLocalPosition(1));
    }

    (BundleMoviePlayer, Movie) Open(Dictionary<string, Vector2>? figures = null)
    {
        var movie = new Movie(default, figures ?? []);
        test.Stage.Assets.Source = new MovieSource(movie);
        var player = new BundleMoviePlayer(new Node("Movie", test.Root) { Position = new(100, 100) }) { dataname = "duel" };
        test.Run(player.InitializeAsync);
        return (player, movie);
    }

    sealed class MovieSource(Movie movie) : IAssetSource
    {
        public object? Load(string bundle, string name, Type type) => (bundle, name) == ("movie@v1", "duel") && type == typeof(IMovieData) ? movie : null;
    }

    sealed class Movie(Vector2 position, Dictionary<string, Vector2> figures) : IMovieData, IMovie
    {
        public Dictionary<string, Action> Events { get; } = [];

        public string Playing { get; private set; } = "";

        public IEnumerable<string> Textures => ["face"];

        public int CurrentFrame => 1;

        public int TotalFrames => 10;

        public Vector2 Position => position;

        public IMovie Open(Node node) => this;

        public IMovie? Find(string name) => name == "screen_mc" ? this : figures.TryGetValue(name, out var place) ? new Movie(place, []) : null;

        public void Play(string label) => Playing = label;

        public void Play(int frame) => Playing = $"{frame}";

        public void ShowFrame(int frame) { }

        public void Stop() => Playing = "";

        public void On(string eventlabel, Action action) => Events[eventlabel] = action;

        public void Replace(string texture, Sprite picture) { }
    }
}
