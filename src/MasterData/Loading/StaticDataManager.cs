using System.Net;
using Lib;

namespace Morvesk;

/// <summary>
/// Owns the master data of a running game: first what the game ships with, then what the content server holds, of which
/// the device keeps a copy.
/// </summary>
/// <param name="store">Remembers the version of the copy.</param>
/// <param name="cacheFolder">Where the copy may lie.</param>
/// <param name="http">Fetches the file.</param>
/// <param name="clock">Tells when a download stands still.</param>
public sealed class StaticDataManager(LocalStore store, string cacheFolder, HttpClient http, TimeProvider clock) : IStaticDataPool
{
    /// <summary>How long a download may go without progress.</summary>
    public static readonly TimeSpan TIMEOUT = TimeSpan.FromSeconds(30);

    public const int RETRY_NUM = 3;

    static readonly DATAPOOL nothing = new();

    readonly string copy = Path.Combine(cacheFolder, "sd", "mst");
    DATAPOOL? resourcesStaticdata;
    DATAPOOL? staticdata;

    public DATAPOOL SD => staticdata ?? resourcesStaticdata ?? nothing;

    /// <summary>What the game ships with, where it is made by code. <see cref="LoadFromResources"/> has nothing to do then.</summary>
    public DATAPOOL BuiltIn { init => resourcesStaticdata = value; }

    public STATUS loadingstatus { get; private set; }

    /// <summary>Loads the data that the game ships with, once.</summary>
    /// <param name="initialData">Gives the JSON text of the tables, or nothing. Runs on a worker thread.</param>
    /// <exception cref="System.Text.Json.JsonException">The text is faulty.</exception>
    public async Task LoadFromResources(Func<byte[]?> initialData) =>
        resourcesStaticdata ??= await Task.Run(() => initialData() is { Length: > 0 } json ? MasterFile.FromJson(json) : null);

    /// <summary>
    /// Brings the master data to the server's version. Whoever reads <see cref="SD"/> sees the old data until all of the
    /// new is ready, and keeps it if the loading fails.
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
            staticdata = await Task.Run(() => MasterFile.Unpack(File.ReadAllBytes(copy), version));
        }
        catch (Exception error)
        {
            ResetStaticDataVersion();
            throw new StaticDataException($"The master data of version {version} cannot be read.", error);
        }
        loadingstatus = STATUS.FINISH;
    }

    /// <summary>Makes the next loading fetch the file again.</summary>
    public void ResetStaticDataVersion() => store.SetStaticDataVersion("0");

    /// <summary>Deletes the copy on this device.</summary>
    public void DeleteAll()
    {
        if (File.Exists(copy))
            File.Delete(copy);
    }

    async Task Fetch(string version, string address)
    {
        loadingstatus = STATUS.DOWNLOAD;
        var file = await Download(address);

        loadingstatus = STATUS.WRITE;
        try
        {
            await Task.Run(() => SafeFile.Replace(copy, file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new StaticDataException($"The master data cannot be written to {copy}.", error);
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
        var uri = WebAddress.Safe(address) ?? throw new HttpRequestException("The address is not safe to use.");
        using var standstill = new CancellationTokenSource(TIMEOUT, clock);
        using var answer = await http.GetAsync(uri, HttpCompletionOption.ResponseHeadersRead, standstill.Token);
        if (answer.StatusCode != HttpStatusCode.OK)
            throw new HttpRequestException($"The content server answered {(int)answer.StatusCode}.");

        await using var body = await answer.Content.ReadAsStreamAsync(standstill.Token);
        var received = new MemoryStream();
        var piece = new byte[65536];
        while (await body.ReadAsync(piece, standstill.Token) is > 0 and var length)
        {
            received.Write(piece, 0, length);
            standstill.CancelAfter(TIMEOUT);
        }
        return received.ToArray();
    }
}
