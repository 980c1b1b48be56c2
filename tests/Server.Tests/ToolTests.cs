namespace Morvesk.Server.Tests;

public sealed class ToolTests : RunningServer
{
    protected override bool HasTools => true;

    [Fact]
    public async Task Developers_can_request_a_test_present()
    {
        await Game.Start();
        await Game.Call("Present/testPresent");
        await Game.Call("Present/getUserPresentList");
        Assert.Equal((ItemKind.Copper, 1), Game.Pool.user_present!.Select(present => (present.item_type, present.item_num)).First());
    }

    [Theory]
    [InlineData("Solo1")]
    [InlineData("Adv00")]
    public async Task The_scenes_that_the_console_asks_for_are_played(string id)
    {
        await Game.Start();
        Assert.Null(await Game.CallAndGetError("Single/getAdventureData", new { adventure_id = id }));
    }
}
