namespace Morvesk;

/// <summary>Plays a movie out of a bundle: <c>await movie.PlayAsync("_start")</c>.</summary>
public class BundleMoviePlayer(Node node) : MovieView(node)
{
    const string Bundle = "movie@v1";

    TaskCompletionSource onFinish = new();

    /// <summary>Must be set before the player is initialised.</summary>
    public string dataname { get; set; } = "";

    /// <summary>Loads the movie and its pictures.</summary>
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

    /// <summary>Plays from a label until the movie reports its end, and then hides it.</summary>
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

    /// <summary>Replaces one of the movie's pictures.</summary>
    public async Task ReplaceTextureAsync(string imagename, string bundlename, string name)
    {
        if (await ABLoader.TextureWithMaskAsync(imagename, bundlename) is { } picture)
            ReplaceTexture(picture, name);
    }
}
