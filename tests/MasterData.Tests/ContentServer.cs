using System.Net;

namespace Morvesk.MasterData.Tests;

/// <summary>Answers every request with the next of the given answers, the last one for ever, and keeps the addresses.</summary>
sealed class ContentServer(params Func<HttpResponseMessage>[] answers) : HttpMessageHandler
{
    public readonly List<string> Requests = [];

    public static Func<HttpResponseMessage> Answer(byte[] file, HttpStatusCode status = HttpStatusCode.OK) =>
        () => new HttpResponseMessage(status) { Content = new ByteArrayContent(file) };

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        Requests.Add(request.RequestUri!.ToString());
        return Task.FromResult(answers[Math.Min(Requests.Count, answers.Length) - 1]());
    }
}
