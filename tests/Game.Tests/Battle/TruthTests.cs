using System.Numerics;
using Morvesk.Gallery;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Whole battles that are looked at after every move. The engine runs ahead of the screen, but in the end both must say the same.</summary>
public sealed class TruthTests
{
    [Fact]
    public void After_every_move_the_screen_shows_what_has_come_of_it()
    {
        var lies = Enumerable.Range(8, 6).AsParallel().WithDegreeOfParallelism(3).SelectMany(Play).ToArray();
        Assert.True(lies is [], string.Join('\n', lies.Take(20)));
    }

    /// <summary>There units of both sides stand on the board from the start.</summary>
    [Theory]
    [InlineData(1040, true)]
    [InlineData(1050, false)]
    public void In_battles_of_a_story_too(int stage, bool playerBegins) => Assert.Empty(Play(PracticeBattles.OfStory(stage, playerBegins)));

    /// <summary>Whoever is quick makes his next move while the last ones are still shown.</summary>
    [Theory]
    [InlineData(1, "first")]
    [InlineData(2, "second")]
    [InlineData(3, "first")]
    [InlineData(4, "second")]
    public void After_moves_in_haste_the_screen_catches_up(int number, string side)
    {
        var start = PracticeBattles.Start(number, "Xu Chu", "Red Hare", "Wei Light Horse", "Han Xin", "Fire Jars", "Zhongli Mo", "Guan Yu");
        start.uid = side;
        start.decks[0].ai = start.decks[1].ai; // the computer moves for both
        using var battle = new TouchedBattle(start);
        battle.Test.Until(() => battle.Stage.One<InitializeDraw>().IsMarking, 30);
        battle.Test.Seconds(2);
        battle.Test.Tap("Button_InitializeDrawAccept");

        while (CanGoOn(battle))
        {
            while (new NewAI(battle.Game, battle.Game.data.myActor).DoOperation() is { } move and not OpTurnEnd && CanGoOn(battle))
            {
                battle.Stage.One<BattleOperationCore>().OperationCore(move);
                battle.Test.Seconds(0.2);
            }
            if (!CanGoOn(battle, whenAllIsShown: true))
                return;
            battle.Test.Seconds(2);
            Assert.Empty(battle.Game.data.allCards.SelectMany(card => Lies(battle, card)));
            battle.Manager.EndTurn();
        }
    }

    /// <summary>Comes to where the player can do something, or to the end.</summary>
    static bool CanGoOn(TouchedBattle battle, bool whenAllIsShown = false)
    {
        var (game, commands) = (battle.Game.data, battle.Stage.One<BattleCommandManager>());
        battle.Test.Until(() => battle.Manager.CheckFinishGame()
            || game.turnPlayer == game.myActor && battle.Manager.BattleData.isTurnEnd && !game.isGameEnd
                && (!whenAllIsShown || commands.IsEmpty && commands.EndCommand()), 120);
        return !battle.Manager.CheckFinishGame();
    }

    static List<string> Play(int number)
    {
        var start = PracticeBattles.Start(number);
        start.decks[0].ai = start.decks[1].ai;
        // Every other battle is seen from the other side.
        if (number % 2 == 1)
            start.uid = start.decks[1].playerid;
        return Play(start);
    }

    static List<string> Play(battle_init_data start)
    {
        using var battle = TouchedBattle.From(start);
        var (test, game, commands) = (battle.Test, battle.Game, battle.Stage.One<BattleCommandManager>());
        var player = new AutomaticPlayer(battle.Stage.One<BattleLayers>().Board);
        List<string> lies = [];
        while (!game.data.isGameEnd)
        {
            player.Enabled = false;
            test.Seconds(2); // cards that are left to be read, and figures that lie there
            lies.AddRange(game.data.allCards.SelectMany(card => Lies(battle, card)).Select(lie => $"{start.battleId}, turn {game.data.currentTurn}: {lie}"));
            player.Enabled = true;
            test.Seconds(0.1);
            test.Until(() => game.data.isGameEnd || game.data.turnPlayer == game.data.myActor && commands.IsEmpty && commands.EndCommand(), 200);
        }
        return lies;
    }

    static IEnumerable<string> Lies(TouchedBattle battle, QaUnitParam card)
    {
        var unit = battle.Manager.GetAllUnitParamID(card)!;
        var (look, isOwn) = (unit.Look(), card.owner == battle.Game.data.myActor);
        var hand = battle.Game.data.players[card.owner].hand.Length;
        var isInHand = card.status == UNIT_STATUS.HAND;
        if (look.Node.ActiveInTree != isInHand)
            yield return $"the card of {unit} is {card.status}";
        if (isInHand && look.Face.ActiveInTree != isOwn)
            yield return $"{unit} lies the wrong way up";
        if (isInHand && !Enumerable.Range(0, hand).Any(i => Vector2.Distance(HandLayout.Position(i, hand, isOwn), look.Node.Position) < 0.5f))
            yield return $"{unit} lies beside the {hand} places of the hand";
        if (isInHand && isOwn && !card.IsSpell() && !Numbers(look.Face).SequenceEqual([card.ATK(), card.HP(), card.cost]))
            yield return $"the card of {unit} shows {string.Join('/', Numbers(look.Face))}";

        var isSeen = card.status == UNIT_STATUS.FIELD && (isOwn || !card.Hukuhei());
        if (look.Figure.Node.ActiveInTree != isSeen)
            yield return $"the figure of {unit} is {card.status}";
        if (isSeen && Vector3.Distance(look.Figure.Node.WorldPosition, battle.Stage.One<UnitSpawnController>().PlaceOn(card.pos)) > 0.05f)
            yield return $"{unit} does not stand on {card.pos}";
        if (isSeen && look.Figure.Node.AndBelow().First(node => node.Name == "Puppet").Scale.X > 0 != isOwn)
            yield return $"{unit} has turned his back";
        if (isSeen && !Numbers(look.Status.Node).SequenceEqual([card.ATK(), card.HP()]))
            yield return $"over {unit} stands {string.Join('/', Numbers(look.Status.Node))}";
        var isTired = !card.IsActiveAction() && card.owner == battle.Game.data.turnPlayer;
        if (isSeen && look.Figure.Node.GetAll<Puppet>().Single().Tint.G < 0.8f != isTired)
            yield return $"{unit} looks {(isTired ? "fresh" : "tired")}";
    }

    static IEnumerable<int> Numbers(Node place) => place.GetAll<Text>().Where(text => text.Node.ActiveInTree).Select(text => int.Parse(text.Value));
}
