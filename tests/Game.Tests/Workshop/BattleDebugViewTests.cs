using RoomRx;

namespace Morvesk.Tests;

public sealed class BattleDebugViewTests : IDisposable
{
    readonly ScenarioScreen battle = new("""
        player
          "Liu Bang" c5
          "Han Archers" b4
          "Han Spearmen" deck
          "Han Swordsmen" deck
        enemy
          "Xiang Yu" c1
        """);

    public BattleDebugViewTests() => DevTools.Open(battle.Stage);

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Cards_can_be_added_where_no_server_judges()
    {
        var player = battle.Manager.game.data.players[battle.Manager.BattleData.myActor];
        var before = player.hand.Length;
        battle.Test.PressKey(Key.F2);
        battle.Test.RunFrames(2);
        battle.Test.Tap("Button_OneDraw");
        Assert.Equal(before + 1, player.hand.Length);

        battle.Test.Tap("BattleDebugView/Input");
        battle.Test.Type($"{battle.GetCard("Han Spearmen").GetCardData().ID}");
        battle.Test.Tap("Button_CreateCard");
        Assert.Equal(before + 2, player.hand.Length);
        battle.Test.RunUntil(() => battle.Stage.Get<BattleCommandManager>().IsEmpty);
    }

    [Fact]
    public void What_changes_a_battle_is_off_where_a_server_judges_it()
    {
        battle.Stage.Register<IBattleServer>(battle.Stage.RPCBattle);
        battle.Test.PressKey(Key.F2);
        battle.Test.RunFrames(2);
        battle.Test.Tap("Button_Victory");
        battle.Test.RunSeconds(2);
        Assert.False(battle.Manager.game.data.isGameEnd);
        battle.Test.Tap("Button_Speed4");
        Assert.Equal(4, battle.Stage.Clock.Scale);
    }

    [Fact]
    public void The_computer_shows_what_the_cells_are_worth()
    {
        battle.Test.PressKey(Key.F1);
        battle.Test.RunFrames(2);
        battle.Test.Tap("Category_Battle");
        battle.Test.Tap("Button_WorthToUnits");
        Assert.Contains(battle.Test.Root.GetAllInChildren<DebugTile>(), static tile => tile.IsActive && tile.Node.Get<Image>()!.Tint != Color.White);
    }
}
