namespace Morvesk.Tests;

public sealed class InvitationTests
{
    [Fact]
    public void A_server_cannot_start_programs_where_a_friend_pastes_the_invitation()
    {
        using var game = new HomeGame();
        game.GoHome();
        game.Answers["PVPMatchingFunction/getMatchingURL"] =
            """{"schema":{"url":"./play --server \"https://friend/$(reboot)`reboot`\"; reboot; \"\" @{a=reboot} \u001b\nreboot invitation=12345"}}""";
        game.Test.AddScene("SceneMultiURL");
        Assert.Contains(game.Test.Texts, text => text.Contains("""./play --server "https://friend/rebootreboot" reboot "" @a=reboot  reboot invitation=12345"""));
    }
}
