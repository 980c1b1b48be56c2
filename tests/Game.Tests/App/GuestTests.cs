namespace Morvesk.Tests;

/// <summary>Somebody comes to a friend's server for the first time, to play that friend.</summary>
public sealed class GuestTests : IDisposable
{
    readonly RealServer server = new(scheme: "https") { FirstTutorialStep = TutorialStep.INIT_DOWNLOAD };
    readonly LaunchedGame guest;

    public GuestTests() => guest = new(server)
    {
        HasRealHome = true,
        Connection = new SocketsHttpHandler { SslOptions = { RemoteCertificateValidationCallback = (_, _, _, _) => true } },
    };

    public void Dispose()
    {
        guest.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_guest_is_first_shown_where_to_find_the_friend_and_gets_the_present_later()
    {
        server.Stop();
        server.Start();
        guest.Launch();
        guest.RunUntil(() => guest.Test.Texts.Contains("Your house"), act: true);
        guest.PlayTo("SceneHomeMyPage");
        guest.RunUntil(() => guest.Calls.Contains("Tutorial/makeTipsRead"));
        guest.Stage.Instance<SceneManager>().GoHome(PartsMenu.PARTSMENUTYPE.HOME);
        guest.WaitFor("SceneLoginBonusNormal");
    }
}
