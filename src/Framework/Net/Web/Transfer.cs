using System.Net;

namespace Lib;

/// <summary>A request and its incoming answer. Other threads receive it, while the stage watches the progress.</summary>
sealed class Transfer(HttpClient http, TimeProvider clock)
{
    /// <summary>The longest time for which an answer may stall.</summary>
    static readonly TimeSpan StallTimeout = TimeSpan.FromSeconds(30);

    volatile float progress;

    /// <summary>How much of the answer has come, from 0 to 1. Stays 0 if the server does not say how long it is.</summary>
    public float Progress => progress;

    /// <param name="timeout">Ends the request after this time, whatever has come by then.</param>
    /// <exception cref="WebRequestErrorException">Thrown for every kind of failure.</exception>
    public async Task<WebAnswer> Run(string address, HttpContent? content, TimeSpan? timeout, CancellationToken cancellationToken)
    {
        var uri = WebAddress.ParseSafe(address) ?? throw new WebRequestErrorException($"'{address}' is not a safe web address.");
        using var timeoutSource = new CancellationTokenSource(timeout ?? StallTimeout, clock);
        using var linkedSource = CancellationTokenSource.CreateLinkedTokenSource(timeoutSource.Token, cancellationToken);
        using var request = new HttpRequestMessage(content is null ? HttpMethod.Get : HttpMethod.Post, uri) { Content = content };
        try
        {
            using var response = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, linkedSource.Token);
            var bytes = await Read(response.Content, timeout is null ? timeoutSource : null, linkedSource.Token);
            var headers = response.Headers.Concat(response.Content.Headers)
                .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
            var answer = new WebAnswer(response.StatusCode, headers, bytes);
            return answer.StatusCode == HttpStatusCode.OK
                ? answer
                : throw new WebRequestErrorException($"{address} answered with status {(int)answer.StatusCode}.", answer);
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException)
        {
            throw new WebRequestErrorException($"{address} did not answer: {error.Message}", cause: error);
        }
    }

    async Task<byte[]> Read(HttpContent content, CancellationTokenSource? timeoutSource, CancellationToken cancellationToken)
    {
        var totalLength = content.Headers.ContentLength ?? 0;
        await using var body = await content.ReadAsStreamAsync(cancellationToken);
        var received = new MemoryStream();
        var buffer = new byte[65536];
        while (await body.ReadAsync(buffer, cancellationToken) is > 0 and var length)
        {
            received.Write(buffer, 0, length);
            timeoutSource?.CancelAfter(StallTimeout);
            if (totalLength > 0)
                progress = (float)received.Length / totalLength;
        }
        return received.ToArray();
    }
}
