using System.Net;

namespace Lib;

/// <summary>A request and its incoming answer. Other threads receive it, while the stage watches the progress.</summary>
sealed class Transfer(HttpClient http, TimeProvider clock)
{
    /// <summary>The longest time for which an answer may stall.</summary>
    static readonly TimeSpan Standstill = TimeSpan.FromSeconds(30);

    volatile float share;

    /// <summary>How much of the answer has come, from 0 to 1. Stays 0 if the server does not say how long it is.</summary>
    public float Share => share;

    /// <param name="within">Ends the request after this time, whatever has come by then.</param>
    /// <exception cref="WebRequestErrorException">Thrown for every kind of failure.</exception>
    public async Task<WebAnswer> Run(string address, HttpContent? posted, TimeSpan? within, CancellationToken stop)
    {
        var uri = WebAddress.Safe(address) ?? throw new WebRequestErrorException($"'{address}' is not a safe web address.");
        using var patience = new CancellationTokenSource(within ?? Standstill, clock);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(patience.Token, stop);
        using var request = new HttpRequestMessage(posted is null ? HttpMethod.Get : HttpMethod.Post, uri) { Content = posted };
        try
        {
            using var response = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, end.Token);
            var bytes = await Read(response.Content, within is null ? patience : null, end.Token);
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

    async Task<byte[]> Read(HttpContent content, CancellationTokenSource? standstill, CancellationToken end)
    {
        var whole = content.Headers.ContentLength ?? 0;
        await using var body = await content.ReadAsStreamAsync(end);
        var received = new MemoryStream();
        var piece = new byte[65536];
        while (await body.ReadAsync(piece, end) is > 0 and var length)
        {
            received.Write(piece, 0, length);
            standstill?.CancelAfter(Standstill);
            if (whole > 0)
                share = (float)received.Length / whole;
        }
        return received.ToArray();
    }
}
