using Morvesk.Gallery;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>A battle on its screen, without a window, played by taps and drags.</summary>
sealed class InteractiveBattle : IDisposable
{
    readonly List<OpBase> takenOperations = [];

    /// <summary>A battle in which nobody has touched anything yet.</summary>
    public InteractiveBattle(battle_init_data start)
    {
        StartData = start;
        Stage.DATA.common = new() { uid = start.uid };
        Stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        Stage.DATA.battleinit = start;
        Stage.DATA.BattleResultInfo = new();
        Stage.BattleSettings.battle_type = start.battleType == (int)BattleKind.PUZZLE ? BattleKind.PUZZLE : BattleKind.FREE;
        Stage.BattleSettings.Solo();
        Stage.Register<IBattleServer>(new NullBattleServer());
        Stage.Instance<RoomServiceManager>().offlineMode();
        Test.SetScene(SceneName.SceneGame);
    }

    public battle_init_data StartData { get; }

    public TestStage Test { get; } = GameStage.Start();

    public Stage Stage => Test.Stage;

    public GameManager Manager => Stage.Get<GameManager>();

    public QaGameManager Game => Manager.game;

    public QaPlayer Me => Game.data.players[Game.data.myActor];

    /// <summary>Keeps the opening hand.</summary>
    /// <param name="deckCards">What the deck consists of besides its generals, in turn; none for a usual deck.</param>
    public static InteractiveBattle PlayToFirstTurn(params string[] deckCards) => PlayToFirstTurn(PracticeBattles.Create(1, deckCards));

    /// <summary>The same, with start data of the test's own.</summary>
    public static InteractiveBattle PlayToFirstTurn(battle_init_data start)
    {
        var battle = new InteractiveBattle(start);
        if (!battle.Game.IsMariganSkip)
        {
            battle.Test.RunUntil(() => battle.Stage.Get<InitializeDraw>().CanMarkCards, 30);
            battle.Test.RunSeconds(2);
            battle.Test.Tap("Button_InitializeDrawAccept");
        }
        battle.WaitForTurn();
        return battle;
    }

    /// <summary>Lets a beginner play it to its end.</summary>
    public void Finish()
    {
        Stage.Clock.Scale = 16;
        var hasPassed = false;
        var tour = Stage.Run(async () => hasPassed = await new Tour("battle", ["fight within 200"], GameTourCommands.All).Play(Stage, ""));
        Test.RunUntil(() => tour.IsDone, 400);
        Assert.True(hasPassed, string.Join('\n', Test.Journal.TakeLast(3).Select(entry => entry.Text)));
    }

    /// <summary>What has been done since it was last asked for.</summary>
    public OpBase[] TakeNewOperations()
    {
        Test.RunSeconds(0.5);
        var all = Game.GetAllOperations();
        var newOperations = all.Skip(takenOperations.Count).ToArray();
        takenOperations.AddRange(newOperations);
        return newOperations;
    }

    /// <summary>Operations made until then no longer count as new.</summary>
    public void WaitForTurn()
    {
        Test.RunUntil(() => Game.data.turnPlayer == Game.data.myActor && Stage.Get<InitializeDraw>().CheckFinish()
            && Stage.Get<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand(), 120);
        Test.RunSeconds(0.5);
        TakeNewOperations();
    }

    /// <summary>Ends turns until a card is in the hand and can be paid for.</summary>
    public QaUnitParam EndTurnsUntilPlayable(string name)
    {
        while (true)
        {
            if (Me.hand.FirstOrDefault(card => card.sdata.name == name && card.CheckUseCard() == Playability.Playable) is { } card)
                return card;
            EndTurnAndWait();
        }
    }

    /// <summary>Comes to the player's next turn.</summary>
    public void EndTurnAndWait()
    {
        Test.Tap("Button_TurnEnd");
        Test.RunSeconds(1);
        WaitForTurn();
    }

    public static string GetNodeName(Position cell) => $"Field_{cell.x}_{cell.y}";

    /// <summary>Only for cards that are held or shown. A unit on the board is tapped at its cell.</summary>
    public static string GetNodeName(QaUnitParam card) => $"Unit_{card.sdata.name}_{card.uid}";

    public void Dispose() => Test.Dispose();
}
