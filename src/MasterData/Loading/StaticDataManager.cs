using System.Net;
using Lib;

namespace Morvesk;

/// <summary>
/// Owns the master data of a running game: first the data that ships with the game, then the content server's, which is cached
/// on the device.
/// </summary>
/// <param name="store">Stores the version of the cached copy.</param>
/// <param name="cacheFolder">Folder for the cached copy.</param>
/// <param name="http">Fetches the file.</param>
/// <param name="clock">Used to detect stalled downloads.</param>
public sealed class StaticDataManager(LocalStore store, string cacheFolder, HttpClient http, TimeProvider clock) : IStaticDataPool
{
    /// <summary>How long a download may go without progress.</summary>
    public static readonly TimeSpan TIMEOUT = TimeSpan.FromSeconds(30);

    public const int RETRY_NUM = 3;

    static readonly DATAPOOL empty = new();

    readonly string cachePath = Path.Combine(cacheFolder, "sd", "mst");
    DATAPOOL? resourcesStaticdata;
    DATAPOOL? staticdata;

    public DATAPOOL SD => staticdata ?? resourcesStaticdata ?? empty;

    /// <summary>The data that ships with the game, if it is created by code. <see cref="LoadFromResources"/> then does nothing.</summary>
    public DATAPOOL BuiltIn { init => resourcesStaticdata = value; }

    public STATUS loadingstatus { get; private set; }

    /// <summary>Loads the data that the game ships with, once.</summary>
    /// <param name="initialData">Returns the tables as JSON, or nothing. Runs on a worker thread.</param>
    /// <exception cref="System.Text.Json.JsonException">The JSON is invalid.</exception>
    public async Task LoadFromResources(Func<byte[]?> initialData) =>
        resourcesStaticdata ??= await Task.Run(() => initialData() is { Length: > 0 } json ? MasterFile.FromJson(json) : null);

    /// <summary>
    /// Brings the master data to the server's version. Readers of <see cref="SD"/> see the old data until all of the
    /// new is ready, and keep it if loading fails.
    /// </summary>
    /// <param name="version">The version that the game server named.</param>
    /// <param name="address">Where the content server keeps the file, with a slash at the end.</param>
    /// <exception cref="StaticDataException">Nothing was changed; the player decides whether to try again.</exception>
    public async Task Load(string version, string address)
    {
        loadingstatus = STATUS.NONE;
        if (version != store.GetStaticDataVersion())
            await Fetch(version, $"{address}mst?time={clock.GetLocalNow():ddHHmmss}");

        loadingstatus = STATUS.FROMJSON;
        try
        {
            staticdata = await Task.Run(() => MasterFile.Unpack(File.ReadAllBytes(cachePath), version));
        }
        catch (Exception error)
        {
            ResetStaticDataVersion();
            throw new StaticDataException($"The master data of version {version} cannot be read.", error);
        }
        loadingstatus = STATUS.FINISH;
    }

    /// <summary>Makes the next load fetch the file again.</summary>
    public void ResetStaticDataVersion() => store.SetStaticDataVersion("0");

    /// <summary>Deletes the copy on this device.</summary>
    public void DeleteAll()
    {
        if (File.Exists(cachePath))
            File.Delete(cachePath);
    }

    async Task Fetch(string version, string address)
    {
        loadingstatus = STATUS.DOWNLOAD;
        var file = await Download(address);

        loadingstatus = STATUS.WRITE;
        try
        {
            await Task.Run(() => SafeFile.Replace(cachePath, file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new StaticDataException($"The master data cannot be written to {cachePath}.", error);
        }
        store.SetStaticDataVersion(version);
    }

    async Task<byte[]> Download(string address)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return await DownloadWWW(address);
            }
            catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException)
            {
                if (attempt == RETRY_NUM)
                    throw new StaticDataException($"{address} cannot be fetched.", error);
            }
        }
    }

    async Task<byte[]> DownloadWWW(string address)
    {
        var uri = WebAddress.ParseSafe(address) ?? throw new HttpRequestException("The address is not safe to use.");
        using var timeout = new CancellationTokenSource(TIMEOUT, clock);
        using var response = await http.GetAsync(uri, HttpCompletionOption.ResponseHeadersRead, timeout.Token);
        if (response.StatusCode != HttpStatusCode.OK)
            throw new HttpRequestException($"The content server answered {(int)response.StatusCode}.");

        await using var body = await response.Content.ReadAsStreamAsync(timeout.Token);
        var received = new MemoryStream();
        var buffer = new byte[65536];
        while (await body.ReadAsync(buffer, timeout.Token) is > 0 and var length)
        {
            received.Write(buffer, 0, length);
            timeout.CancelAfter(TIMEOUT);
        }
        return received.ToArray();
    }
}
