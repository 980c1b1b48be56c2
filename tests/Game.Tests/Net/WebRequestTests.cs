using System.Net;
using System.Net.Sockets;
using Lib;

namespace Morvesk.Tests;

public sealed class WebRequestTests
{
    [Theory]
    [InlineData("http://example.com/")]
    [InlineData("file:///etc/passwd")]
    [InlineData("nowhere")]
    [InlineData("")]
    public void Nothing_is_sent_where_others_could_read_it(string address)
    {
        using var test = new TestStage();
        test.Stage.Register(new HttpClient(new StubHandler(() => throw new InvalidOperationException("It was sent."))));
        Assert.Throws<WebRequestErrorException>(() => test.Run(() => test.Stage.WebRequest.Get(address)));
    }

    [Theory]
    [InlineData("https://10.0.0.7:5443/", true)]
    [InlineData("https://172.15.0.7:5443/", false)]
    [InlineData("https://172.16.0.7:5443/", true)]
    [InlineData("https://172.31.0.7:5443/", true)]
    [InlineData("https://172.32.0.7:5443/", false)]
    [InlineData("wss://192.168.1.20:5443/", true)]
    [InlineData("https://169.254.3.4:5443/", true)]
    [InlineData("https://192.0.2.1:5443/", false)]
    [InlineData("https://10.example.com/", false)]
    public void A_server_in_the_same_house_is_reached_without_the_proxy(string server, bool isLocal) =>
        Assert.Equal(isLocal, new LocalBypassProxy(new WebProxy("http://proxy.example.com:3128")).IsBypassed(new(server)));

    [Fact]
    public void An_answer_that_stalls_is_given_up()
    {
        using var test = new TestStage();
        var clock = new ManualClock();
        var body = new SlowBody();
        var answer = new HttpResponseMessage(HttpStatusCode.OK) { Content = new StreamContent(body) { Headers = { ContentLength = 4 } } };
        test.Stage.Register(new ObservableUniWebRequest(new(new StubHandler(() => answer)), clock));
        var progress = new List<float>();
        var request = test.Stage.Run(() => test.Stage.WebRequest.Get("https://example.com/", progress.Add));

        body.Send(1);
        test.RunUntil(() => progress[^1] == 0.25f);
        clock.FireTimer();
        Assert.Throws<WebRequestErrorException>(() => test.Run(async () => await request));
    }

    [Fact]
    public async Task A_line_cut_while_it_opens_is_a_failure_like_any_other()
    {
        using var test = new TestStage();
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        for (var attempt = 0; attempt < 200; attempt++)
        {
            var request = test.Stage.Http.GetAsync($"http://{server.LocalEndpoint}/");
            using (var line = await server.AcceptSocketAsync())
                line.LingerState = new(true, 0); // cuts it at once
            await Assert.ThrowsAsync<HttpRequestException>(() => request);
        }
    }

    [Fact]
    public void An_answer_that_is_not_a_picture_is_ignored()
    {
        using var test = new TestStage();
        test.Stage.Register(new HttpClient(new StubHandler(() => new(HttpStatusCode.OK) { Content = new StringContent("<html>") })));
        Assert.Null(test.Run(() => test.Stage.WebRequest.GetTexture("https://example.com/banner.png")));
    }

    sealed class StubHandler(Func<HttpResponseMessage> answer) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(answer());
    }

    /// <summary>Gives what was sent so far and then waits for more.</summary>
    sealed class SlowBody : MemoryStream
    {
        readonly SemaphoreSlim availableBytes = new(0);

        public void Send(int count) => availableBytes.Release(count);

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            await availableBytes.WaitAsync(cancellationToken);
            return 1;
        }
    }
}
