namespace Morvesk;

/// <summary>Plays a movie out of a bundle: <c>await movie.PlayAsync("_start")</c>.</summary>
public class BundleMoviePlayer(Node node) : MovieView(node)
{
    const string Bundle = "movie@v1";

    TaskCompletionSource onFinish = new();

    /// <summary>Set it before the player is initialised.</summary>
    public string dataname { get; set; } = "";

    /// <summary>Ends when movie and pictures are there.</summary>
    public async Task InitializeAsync()
    {
        await Open(Bundle, dataname);
        SetEvent("finish", Finish);
        await All((movie?.Textures ?? []).Select(name => ReplaceTextureAsync(name, Bundle, name)));
    }

    public void Play(string label)
    {
        if (movie is null)
            return;
        Node.Show();
        movie.Play(label);
    }

    /// <summary>Ends when the movie says that it is finished, and hides it then.</summary>
    public async Task PlayAsync(string label)
    {
        if (movie is null)
            return;
        onFinish = new();
        Play(label);
        await For(onFinish.Task);
        Node.Hide();
    }

    public void Finish()
    {
        Stop();
        onFinish.TrySetResult();
    }

    /// <summary>Puts another picture in the place of one of the movie's.</summary>
    public async Task ReplaceTextureAsync(string imagename, string bundlename, string name)
    {
        if (await ABLoader.TextureWithMaskAsync(imagename, bundlename) is { } picture)
            ReplaceTexture(picture, name);
    }
}
