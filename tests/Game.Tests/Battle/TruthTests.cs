using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Whole battles that are looked at after every move. The engine runs ahead of the screen, but in the end both must say the same.</summary>
public sealed class TruthTests
{
    [Fact]
    public void After_every_move_the_screen_shows_what_has_come_of_it()
    {
        var lies = Enumerable.Range(4, 8).AsParallel().WithDegreeOfParallelism(3).SelectMany(Play).ToArray();
        Assert.True(lies is [], string.Join('\n', lies.Take(20)));
    }

    static List<string> Play(int number)
    {
        using var battle = TouchedBattle.From(PracticeBattles.Start(number));
        var (test, game, commands) = (battle.Test, battle.Game, battle.Stage.One<BattleCommandManager>());
        var player = new AutomaticPlayer(battle.Stage.One<BattleLayers>().Board);
        List<string> lies = [];
        while (!game.data.isGameEnd)
        {
            player.Enabled = false;
            test.Seconds(2); // cards that are left to be read, and figures that lie there
            lies.AddRange(game.data.allCards.SelectMany(card => Lies(battle, card)).Select(lie => $"battle {number}, turn {game.data.currentTurn}: {lie}"));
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

        var isSeen = card.status == UNIT_STATUS.FIELD && !unit.IsHidden;
        if (look.Figure.Node.ActiveInTree != isSeen)
            yield return $"the figure of {unit} is {card.status}";
        if (isSeen && Vector3.Distance(look.Figure.Node.WorldPosition, battle.Stage.One<UnitSpawnController>().PlaceOn(card.pos)) > 0.05f)
            yield return $"{unit} does not stand on {card.pos}";
        if (isSeen && !Numbers(look.Status.Node).SequenceEqual([card.ATK(), card.HP()]))
            yield return $"over {unit} stands {string.Join('/', Numbers(look.Status.Node))}";
    }

    static IEnumerable<int> Numbers(Node place) => place.GetAll<Text>().Where(text => text.Node.ActiveInTree).Select(text => int.Parse(text.Value));
}
