namespace Morvesk.Server.Tests;

public sealed class ToolTests : RunningServer
{
    protected override bool HasTools => true;

    [Fact]
    public async Task A_present_can_be_asked_for_to_try_the_box()
    {
        await Game.Start();
        await Game.Call("Present/testPresent");
        await Game.Call("Present/getUserPresentList");
        Assert.Equal((ItemKind.Copper, 1), Game.Pool.user_present!.Select(present => (present.item_type, present.item_num)).First());
    }
}
