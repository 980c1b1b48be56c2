using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Plays the marches of the formations, related ones at the same time.</summary>
sealed class DebugMoviePlayer : SceneBase
{
    const int MovieCount = 12, FaceCount = 2;

    /// <summary>The movies that each button plays.</summary>
    static readonly int[][] Groups = [[0, 6], [1, 2, 3, 4, 5], [7, 8, 9], [10, 11]];

    readonly BundleMoviePlayer[] moviePlayers;

    public DebugMoviePlayer(Node node) : base(node)
    {
        var page = Layer().Inset(0, 0, 0, 0).Board();
        var footer = page.Bottom(180).Grid(270, 80, columns: 2, gap: 10);
        for (var i = 0; i < Groups.Length; i++)
        {
            var group = Groups[i];
            footer.FlatButton($"Debug_Movie_{i}", $"Marches {string.Join(", ", group)}", "", () => Play(group), 270, 80);
        }
        page.RoundButton("Button_Back", "close", Cancel, style: ButtonStyle.Red, size: 64).At(Anchor.TopRight);

        // Spare movies show the first marches again, as seen by the other side.
        var names = SD.sd_Formation.Select(static formation => formation.cutscene).Where(static name => name.Length > 0).Distinct().ToArray();
        moviePlayers = new BundleMoviePlayer[MovieCount];
        for (var i = 0; i < MovieCount; i++)
        {
            var movieNode = new Node($"Movie_{i}", page) { Position = new((i % 3 - 1) * 180, 440 - i / 3 * 180), Scale = new(0.42f) };
            moviePlayers[i] = new(new Node("March", movieNode)) { dataname = names[i % names.Length] };
            moviePlayers[i].SetReverse(i < names.Length);
        }
    }

    protected override async Task BeforeInitializeScreen()
    {
        SceneManager.SetMenu(PARTSMENUTYPE.HOME);
        await moviePlayers.InitializeAllAsync();
        var faces = SD.sd_Card.Where(static card => card.attribute == SoldierKind.Spears).Take(FaceCount).ToArray();
        foreach (var movie in moviePlayers)
        {
            for (var sign = 0; sign < FaceCount * 2; sign++)
            {
                var card = faces[sign % faces.Length];
                await movie.ReplaceTextureAsync(card.AssetThumb(), card.AssetBundleThumb(), $"dummy_j{sign}");
            }
        }
    }

    void Play(int[] group)
    {
        foreach (var index in group)
            _ = Run(() => moviePlayers[index].PlayAsync("_start"));
    }
}
