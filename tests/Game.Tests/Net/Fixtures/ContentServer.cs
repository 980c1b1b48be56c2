using System.Net;
using Lib;

namespace Morvesk.Tests;

/// <summary>Stands in for a content server. Every bundle holds a text "hello" that greets with the bundle's version.</summary>
sealed class ContentServer : HttpMessageHandler
{
    /// <summary>By name.</summary>
    public Dictionary<string, string> BundleHashes { get; } = [];

    public HashSet<string> UnavailableBundles { get; } = [];

    /// <summary>Names of bundles, in order.</summary>
    public List<string> SentBundles { get; } = [];

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        lock (SentBundles)
            return Task.FromResult(Answer(request.RequestUri!.Segments[^1]));
    }

    HttpResponseMessage Answer(string name)
    {
        if (!BundleHashes.TryGetValue(name, out var hash))
        {
            var list = new AssetBundleManifest { bundles = [.. BundleHashes.Select(bundle => new AssetBundleVersion { name = bundle.Key, hash = bundle.Value })] };
            return new(HttpStatusCode.OK) { Content = new ByteArrayContent(Json.WriteUtf8(list)) };
        }
        if (UnavailableBundles.Contains(name))
            return new(HttpStatusCode.ServiceUnavailable);
        SentBundles.Add(name);
        return new(HttpStatusCode.OK) { Content = new ByteArrayContent(AssetBundleFile.Pack([new("hello", hash.GetBytes())])) };
    }
}
