using System.Net;
using Lib;

namespace Morvesk.Tests;

public sealed class VantleConnectionTests : IDisposable
{
    readonly RpcStage game = new();
    readonly AccountService service = new();

    public VantleConnectionTests()
    {
        game.Stage.Register(new HttpClient(service));
        game.Stage.DefineURL.UpdateURL(new() { plonvantleurl = "http://localhost/session" });
        game.Stage.LocalStore.Set("UUID", "device");
        game.DATA.native_token = "token";
    }

    string Session => game.Stage.RPCClient.nativesettionid;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("""{"nativeSessionId":"new","sharedSecurityKey":"key"}""", false, "new")]
    [InlineData("""{"nativeSessionId":"new","resultcode":"[E0101]"}""", true, "new")]
    [InlineData("""{"nativeSessionId":"new","resultcode":"[E0101]"}""", false, "")]
    [InlineData("Sorry, [E0999] has happened.", false, "")]
    [InlineData("<html>", false, "")]
    [InlineData("", true, "")]
    public void Only_an_answer_without_an_error_opens_a_session(string answer, bool isCompressed, string session)
    {
        (service.Answers, service.IsCompressed) = (_ => answer, isCompressed);
        game.Run(game.Stage.VantleConnection.GetNativeSession);
        Assert.Equal(session, Session);
        Assert.Equal("""{"UUID":"device","deviceType":2,"nativeToken":"token"}""", service.LastRequest);
    }

    [Fact]
    public void An_older_session_does_not_pass_for_a_new_one()
    {
        service.Answers = _ => null;
        Assert.Equal("NETWORK_ERROR", game.AssertFails(game.Stage.VantleConnection.GetNativeSession));
        Assert.Equal("", Session);

        game.TapsRightButton = _ => true;
        service.Answers = tries => tries > 3 ? """{"nativeSessionId":"new"}""" : null;
        game.Run(game.Stage.VantleConnection.GetNativeSession);
        Assert.Equal("new", Session);
    }

    sealed class AccountService : HttpMessageHandler
    {
        int tries;

        /// <summary>For the number of the try; none when nobody answers.</summary>
        public Func<int, string?> Answers { get; set; } = _ => "";

        public bool IsCompressed { get; set; }

        public string LastRequest { get; private set; } = "";

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            LastRequest = await request.Content!.ReadAsStringAsync(cancellationToken);
            var answer = Answers(++tries) ?? throw new HttpRequestException("Nobody is there.");
            var bytes = answer.GetBytes();
            var content = new ByteArrayContent(IsCompressed && bytes.Length > 0 ? Gzip.GzipCompress(bytes) : bytes);
            if (IsCompressed)
                content.Headers.ContentEncoding.Add("gzip");
            return new(HttpStatusCode.OK) { Content = content };
        }
    }
}
