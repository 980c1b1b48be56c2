namespace Morvesk.Tests;

/// <summary>Somebody comes to a friend's server for the first time. He wants to play his friend.</summary>
public sealed class GuestTests : IDisposable
{
    readonly PlayedServer server = new(scheme: "https") { FirstStep = TutorialStep.INIT_DOWNLOAD };
    readonly LaunchedGame guest;

    public GuestTests() => guest = new(server)
    {
        HasHome = true,
        Line = new SocketsHttpHandler { UseProxy = false, SslOptions = { RemoteCertificateValidationCallback = (_, _, _, _) => true } },
    };

    public void Dispose()
    {
        guest.Dispose();
        server.Dispose();
    }

    [Fact]
    public void He_learns_nothing_but_where_to_find_him_and_gets_his_present_when_he_is_home_again()
    {
        server.Stop();
        server.Start();
        guest.Launch();
        guest.Until(() => guest.Test.Texts.Contains("Your house"), act: true);
        guest.PlayTo("SceneHomeMyPage");
        guest.Until(() => guest.Calls.Contains("Tutorial/makeTipsRead"));
        guest.Stage.Instance<SceneManager>().GoHome(PartsMenu.PARTSMENUTYPE.HOME);
        guest.WaitFor("SceneLoginBonusNormal");
    }
}
