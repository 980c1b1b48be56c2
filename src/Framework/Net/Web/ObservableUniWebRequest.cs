namespace Lib;

/// <summary>
/// Sends requests to web servers, for routines. Only status 200 is a success; all else is a <see cref="WebRequestErrorException"/>. A request
/// ends with the routine that waits for it.
/// </summary>
/// <param name="clock">Tells when an answer takes too long. It is not the stage's: that one may stop or run fast.</param>
public sealed class ObservableUniWebRequest(HttpClient http, TimeProvider clock)
{
    /// <param name="progress">Receives the share of the answer that has come, from 0 to 1, once a frame.</param>
    public Task<WebAnswer> Get(string url, Action<float>? progress = null) => Send(url, null, null, progress);

    /// <param name="headers">Sent as they are, even where they break the rules of HTTP.</param>
    /// <param name="timeout">Longest time for the whole answer. Without it an answer may take as long as it keeps coming.</param>
    public Task<WebAnswer> Post(
        string url, byte[] data, IReadOnlyDictionary<string, string> headers, Action<float>? progress = null, TimeSpan? timeout = null)
    {
        var content = new ByteArrayContent(data);
        foreach (var (name, value) in headers)
            content.Headers.TryAddWithoutValidation(name, value);
        return Send(url, content, timeout, progress);
    }

    /// <summary>Sends the fields of a form.</summary>
    public Task<WebAnswer> Post(string url, IReadOnlyDictionary<string, string> form, Action<float>? progress = null) =>
        Send(url, new FormUrlEncodedContent(form), null, progress);

    /// <summary>Null if the answer is not a picture.</summary>
    public async Task<Picture?> GetTexture(string url, Action<float>? progress = null)
    {
        var file = (await Get(url, progress)).Bytes;
        return await InBackground(() => Picture.Decode(file));
    }

    /// <summary>The same as <see cref="Get"/> for other threads.</summary>
    internal Task<WebAnswer> Fetch(string url) => new Transfer(http, clock).Run(url, null, null, CancellationToken.None);

    async Task<WebAnswer> Send(string url, HttpContent? content, TimeSpan? timeout, Action<float>? progress)
    {
        var cancellation = new CancellationTokenSource();
        var transfer = new Transfer(http, clock);
        var answer = Task.Run(() => transfer.Run(url, content, timeout, cancellation.Token));
        try
        {
            while (progress is not null && !answer.IsCompleted)
            {
                progress(transfer.Progress);
                await NextFrame;
            }
            var result = await For(answer);
            progress?.Invoke(1);
            return result;
        }
        finally
        {
            cancellation.Cancel();
            IgnoreErrors(answer);
        }
    }
}
