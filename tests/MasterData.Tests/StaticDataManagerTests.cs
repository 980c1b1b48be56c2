using System.Net;
using Microsoft.Extensions.Time.Testing;
using static Morvesk.MasterData.Tests.ContentServer;

namespace Morvesk.MasterData.Tests;

public sealed class StaticDataManagerTests : IDisposable
{
    const string Address = "https://content/";

    static readonly DATAPOOL tables = new()
    {
        sd_Ability = [new Ability { ID = 9 }, new Ability { ID = 2, text = "charge" }],
        sd_Card = [new Card { ID = 5, name = "関羽" }],
        GachaRateList = [new GachaRateListData { g_id = 3 }],
    };

    readonly TemporaryFolder folder = new();
    readonly FakeTimeProvider clock = new(new DateTimeOffset(2026, 3, 5, 13, 42, 9, TimeSpan.Zero));

    public void Dispose() => folder.Dispose();

    LocalStore OpenStore() => new(folder["store"]);

    StaticDataManager CreateManager(ContentServer server) => new(OpenStore(), folder["cache"], new HttpClient(server), clock);

    [Fact]
    public async Task The_first_start_fetches_the_file_and_the_second_one_reads_its_copy()
    {
        var server = new ContentServer(Answer(MasterFile.Pack(tables, "v1")));
        await CreateManager(server).Load("v1", Address);

        var data = CreateManager(server);
        await data.Load("v1", Address);

        Assert.Equal([Address + "mst?time=05134209"], server.Requests);
        Assert.Equal(Json.Write(tables), Json.Write(data.SD));
        Assert.Equal("charge", data.SD.so_Ability!.FindById(2)!.text);
        Assert.Null(data.SD.so_Ability!.FindById(3));
    }

    [Fact]
    public async Task A_damaged_copy_is_reported_once_and_then_fetched_again()
    {
        var server = new ContentServer(Answer(MasterFile.Pack(tables, "v1")));
        await CreateManager(server).Load("v1", Address);
        var copy = folder["cache/sd/mst"];
        File.WriteAllBytes(copy, File.ReadAllBytes(copy)[..^64]);

        var data = CreateManager(server);
        await Assert.ThrowsAsync<StaticDataException>(() => data.Load("v1", Address));
        await data.Load("v1", Address);

        Assert.Equal(2, server.Requests.Count);
        Assert.Single(data.SD.sd_Card);
    }

    [Fact]
    public async Task Data_in_force_stays_when_newer_data_is_faulty()
    {
        var duplicates = new DATAPOOL { sd_Ability = [new Ability { ID = 1 }, new Ability { ID = 1 }] };
        var data = CreateManager(new ContentServer(Answer(MasterFile.Pack(tables, "v1")), Answer(MasterFile.Pack(duplicates, "v2"))));
        await data.Load("v1", Address);
        var before = data.SD;

        await Assert.ThrowsAsync<StaticDataException>(() => data.Load("v2", Address));

        Assert.Same(before, data.SD);
        Assert.Equal(STATUS.FROMJSON, data.loadingstatus);
    }

    [Fact]
    public async Task Only_status_200_counts_and_the_third_attempt_is_the_last()
    {
        var file = MasterFile.Pack(tables, "v1");
        var partial = Answer(file, HttpStatusCode.PartialContent);
        Func<HttpResponseMessage> unreachable = () => throw new HttpRequestException("no way to the server");

        var lucky = new ContentServer(partial, unreachable, Answer(file));
        await CreateManager(lucky).Load("v1", Address);
        OpenStore().SetStaticDataVersion("0");
        var unlucky = new ContentServer(partial, unreachable, partial, Answer(file));
        await Assert.ThrowsAsync<StaticDataException>(() => CreateManager(unlucky).Load("v1", Address));

        Assert.Equal((3, 3), (lucky.Requests.Count, unlucky.Requests.Count));
    }

    [Theory]
    [InlineData(29, 1)]
    [InlineData(30, 3)]
    public async Task A_slow_download_continues_while_data_arrives(int secondsPerChunk, int attempts)
    {
        var file = MasterFile.Pack(tables, "v1");
        var server = new ContentServer(() => new HttpResponseMessage { Content = new StreamContent(new SlowStream(file, () => clock.Advance(TimeSpan.FromSeconds(secondsPerChunk)))) });

        var failure = await Record.ExceptionAsync(() => CreateManager(server).Load("v1", Address));

        Assert.Equal(attempts > 1, failure is StaticDataException);
        Assert.Equal(attempts, server.Requests.Count);
    }

    [Theory]
    [InlineData("http://content/")] // others could change the data on the way
    [InlineData("")]
    public async Task Nothing_is_fetched_from_an_unsafe_address(string address)
    {
        var server = new ContentServer(Answer(MasterFile.Pack(tables, "v1")));
        await Assert.ThrowsAsync<StaticDataException>(() => CreateManager(server).Load("v1", address));
        Assert.Empty(server.Requests);
    }

    [Fact]
    public async Task Built_in_data_is_used_until_the_servers_data_arrives()
    {
        var data = CreateManager(new ContentServer(Answer(MasterFile.Pack(tables, "v1"))));
        Assert.Empty(data.SD.sd_Tips);

        await data.LoadFromResources(() => null);
        await Assert.ThrowsAnyAsync<System.Text.Json.JsonException>(() => data.LoadFromResources(() => "{\"sd_Tips\":[{]}"u8.ToArray()));
        await data.LoadFromResources(() => "{\"sd_Tips\":[{\"ID\":1}]}"u8.ToArray());
        await data.LoadFromResources(() => throw new InvalidOperationException("asked twice"));
        Assert.Single(data.SD.sd_Tips);

        await data.Load("v1", Address);
        Assert.Empty(data.SD.sd_Tips);
    }

    /// <summary>Gives a quarter of its bytes at a time.</summary>
    sealed class SlowStream(byte[] content, Action wait) : MemoryStream(content)
    {
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancel)
        {
            wait();
            return base.ReadAsync(buffer[..Math.Min(buffer.Length, (int)Length / 4)], cancel);
        }
    }
}
