using System.Numerics;

namespace Morvesk;

/// <summary>A place for a movie. It is hidden until the movie plays.</summary>
public abstract class MovieView(Node node) : GameComponent(node)
{
    static readonly string[] FigureNames =
    [
        "chara_player_boss", "chara_player_mob_0", "chara_player_mob_1", "chara_player_mob_2",
        "chara_enemy_boss", "chara_enemy_mob_0", "chara_enemy_mob_1", "chara_enemy_mob_2",
    ];

    IMovie?[] figures = new IMovie?[FigureNames.Length];
    Vector2 basePosition;
    bool isPlayer = true;

    /// <summary>Raised in every frame while there is a movie.</summary>
    public event Action? enterframe;

    /// <summary>The part of the movie that its players know as "screen_mc".</summary>
    protected IMovie? movie { get; private set; }

    public bool NullMovie() => movie is null;

    /// <summary>Runs an action whenever the movie reaches an event.</summary>
    public void SetEvent(string eventlabel, Action action) => movie?.On(eventlabel, action);

    /// <summary>Mirrors the movie for the opponent's turn.</summary>
    public void SetReverse(bool isplayerturn) => Node.Scale = new(isplayerturn ? 1 : -1, 1, 1);

    /// <summary>The side from which <see cref="GetLocalPosition"/> looks.</summary>
    public void SetPlayerTurn(bool isPlayer) => this.isPlayer = isPlayer;

    /// <summary>
    /// Where a figure stands. The leader of the side set by <see cref="SetPlayerTurn"/> is 0, three others follow, then come those of
    /// the other side.
    /// </summary>
    public Vector2 GetLocalPosition(int index)
    {
        var half = FigureNames.Length / 2;
        if (figures[isPlayer ? index : (index + half) % FigureNames.Length] is not { } figure)
            return Vector2.Zero;
        var position = basePosition + figure.Position * new Vector2(1, -1);
        return isPlayer ? position : position with { X = -position.X };
    }

    public void ReplaceTexture(Sprite texture, string name) => movie?.Replace(name, texture);

    /// <summary>Loads a movie, if there is one.</summary>
    protected async Task Open(string bundle, string name)
    {
        basePosition = Node.Position;
        var data = await ABLoader.LoadAssetAsync<IMovieData>(name, bundle);
        movie = data?.Open(Node).Find("screen_mc");
        figures = Array.ConvertAll(FigureNames, slot => movie?.Find(slot));
        SetEvent("stop", Stop);
        Node.Hide();
    }

    public void Stop() => movie?.Stop();

    protected override void OnUpdate()
    {
        if (movie is not null)
            enterframe?.Invoke();
    }
}
