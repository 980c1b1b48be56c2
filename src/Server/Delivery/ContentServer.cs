using System.Globalization;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Morvesk.Content.Story;
using Morvesk.Content.Story.Puzzles;

namespace Morvesk.Server;

/// <summary>Serves the master data, the bundles with their manifest, and the pictures of the news.</summary>
sealed class ContentServer
{
    readonly IContentSource source;
    readonly ContentCache cache;
    readonly Dictionary<string, string> hashes;
    readonly Task<string> dataVersion;
    readonly Lazy<byte[]> masterFile;
    readonly Lazy<StoryBook> stories;
    readonly Lazy<PuzzleBook> puzzles;

    public ContentServer(IContentSource source, string cacheFolder)
    {
        this.source = source;
        hashes = source.Manifest.bundles.ToDictionary(bundle => bundle.name, bundle => bundle.hash);
        cache = new ContentCache(cacheFolder, hashes.Values.Concat(source.NewsPictureHashes.Values));
        dataVersion = Task.Run(() => Convert.ToHexStringLower(SHA256.HashData(MasterFile.ToJson(source.MasterData)))[..16]); // computed in advance for the first call
        stories = new(() => StoryBook.Read(source.MasterData));
        puzzles = new(() => PuzzleBook.Read(source.MasterData));
        masterFile = new(() => MasterFile.Pack(source.MasterData, DataVersion));
    }

    public DATAPOOL MasterData => source.MasterData;

    /// <summary>Scenes and battles. The stories in the master data come from the same book.</summary>
    public StoryBook Stories => stories.Value;

    public PuzzleBook Puzzles => puzzles.Value;

    /// <summary>Changes only when the master data do.</summary>
    public string DataVersion => dataVersion.Result;

    public Task SendMasterData(HttpContext http) => Send(http, masterFile.Value);

    /// <summary>Every platform has a folder of its own with the same content. The manifest is named after the folder.</summary>
    public async Task SendBundle(HttpContext http)
    {
        var name = (string)http.GetRouteValue("name")!;
        if (name == (string)http.GetRouteValue("folder")!)
            await Send(http, Json.WriteUtf8(source.Manifest));
        else if (hashes.TryGetValue(name, out var hash))
            await SendFile(http, await cache.GetOrCreateFile(hash, () => source.MakeBundle(name)));
        else
            http.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    public async Task SendNewsPicture(HttpContext http)
    {
        if (int.TryParse((string)http.GetRouteValue("id")!, NumberStyles.None, CultureInfo.InvariantCulture, out var id) && source.NewsPictureHashes.TryGetValue(id, out var hash))
            await SendFile(http, await cache.GetOrCreateFile(hash, () => source.MakeNewsPicture(id)));
        else
            http.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    // Both send the length first, because the game shows how far a download is.

    static Task Send(HttpContext http, byte[] data)
    {
        http.Response.ContentLength = data.Length;
        return http.Response.Body.WriteAsync(data).AsTask();
    }

    static Task SendFile(HttpContext http, string file)
    {
        http.Response.ContentLength = new FileInfo(file).Length;
        return http.Response.SendFileAsync(file);
    }
}
