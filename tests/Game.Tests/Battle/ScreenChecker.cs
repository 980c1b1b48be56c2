using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Compares what the screen of a battle shows with what the engine knows.</summary>
sealed class ScreenChecker(GameManager battle)
{
    readonly Dictionary<string, Text> counters = battle.Node.Stage.Get<GameUI>().Node.GetAllInChildren<Text>()
        .Where(static text => text.Node.Name.EndsWith("_Own") || text.Node.Name.EndsWith("_Other")).ToDictionary(static text => text.Node.Name);

    /// <summary>Every difference. Only call it when all that has happened has been shown.</summary>
    public string[] FindMismatches() => [.. battle.game.data.allCards.SelectMany(FindMismatches), .. battle.game.data.players.SelectMany(FindMiscounts)];

    /// <summary>What the counter of the player's hand overstates, at any time.</summary>
    public string? FindHandCounterExcess()
    {
        var count = ReadCounter("Hand_Own");
        foreach (var unit in OwnCards)
            if (IsCardVisible(unit))
                count--;
        return count <= 0 ? null : $"the counter tells of {string.Join(", ", OwnCards.Where(unit => unit.GetUnitStatus() == UNIT_STATUS.HAND && !IsCardVisible(unit)))}, who cannot be seen";
    }

    IEnumerable<UnitParams> OwnCards => battle.GetMyParams().unitparams.Concat(battle.GetEnemyParams().unitparams).Where(unit => unit.Owner == battle.BattleData.myActor);

    static bool IsCardVisible(UnitParams unit) => unit.GetView().Node is { ActiveInTree: true } card && card.Children.Any(static part => part.ActiveInTree);

    IEnumerable<string> FindMismatches(QaUnitParam card)
    {
        var stage = battle.Node.Stage;
        if (battle.GetAllUnitParamID(card) is not { } unit)
        {
            yield return $"{card} is not there";
            yield break;
        }
        var (look, isOwn) = (unit.GetView(), card.owner == battle.game.data.myActor);
        var hand = battle.game.data.players[card.owner].hand.Length;
        var isInHand = card.status == UNIT_STATUS.HAND;
        if (look.Node.ActiveInTree != isInHand)
            yield return $"the card of {unit} is {card.status}";
        if (isInHand && (look.Face.ActiveInTree != isOwn || look.Node.Find("Back")!.ActiveInTree == isOwn))
            yield return $"{unit} lies the wrong way up";
        if (isInHand && isOwn && look.Face.Get<Group>()!.Opacity < 1)
            yield return $"{unit} is still in somebody's fingers";
        // The opponent may hold one a little lower than the others.
        var axes = isOwn ? Vector2.One : new(1, 0);
        if (isInHand && !Enumerable.Range(0, hand).Any(i => ((HandLayout.Position(i, hand, isOwn) - look.Node.Position) * axes).Length() < 0.5f))
            yield return $"{unit} lies beside the {hand} places of the hand";
        if (isInHand && isOwn && !card.IsSpell() && !ReadNumbers(look.Face).SequenceEqual([card.ATK(), card.HP(), card.cost]))
            yield return $"the card of {unit} shows {string.Join('/', ReadNumbers(look.Face))}";

        var isVisible = card.status == UNIT_STATUS.FIELD && (isOwn || !card.Hukuhei());
        if (look.Figure.Node.ActiveInTree != isVisible)
            yield return $"the figure of {unit} is {card.status}";
        if (!isVisible)
            yield break;
        if (Vector3.Distance(look.Figure.Node.WorldPosition, stage.Get<UnitSpawnController>().GetFeetPosition(card.pos)) > 0.05f)
            yield return $"{unit} does not stand on {card.pos}";
        if (look.Figure.Node.DescendantsAndSelf().First(node => node.Name == "Puppet").Scale.X > 0 != isOwn)
            yield return $"{unit} has turned its back";
        if (!ReadNumbers(look.Status.Node).SequenceEqual([card.ATK(), card.HP()]))
            yield return $"over {unit} stands {string.Join('/', ReadNumbers(look.Status.Node))}";
        if (look.Status.Node.Find("States")!.Children[0].Active != card.states.Any(state => state.contents is { visible: 1, icon.Length: > 0 }))
            yield return $"the states of {unit} are not those that are shown";

        var isOnTurn = card.owner == battle.game.data.turnPlayer;
        var isTired = isOnTurn && !card.IsActiveAction();
        if (look.Figure.Node.GetAllInChildren<Puppet>().Single().Tint.G < 0.8f != isTired)
            yield return $"{unit} looks {(isTired ? "fresh" : "tired")}";
        if (stage.Get<FieldUnitCursor>().IsStandHighlighted(unit) != (isOnTurn && !isTired && !card.Hukuhei()))
            yield return $"{unit} stands {(isTired || !isOnTurn ? "in the light" : "in the dark")}";
    }

    IEnumerable<string> FindMiscounts(QaPlayer side)
    {
        var name = side.actor == battle.BattleData.myActor ? "Own" : "Other";
        foreach (var (counter, count) in new[] { ("Deck", side.deck.Length), ("Trash", side.trash.Length), ("Hand", side.hand.Length) })
            if ((counter, name) != ("Hand", "Other") && ReadCounter($"{counter}_{name}") is var shown && shown != count)
                yield return $"{counter}_{name} says {shown} in place of {count}";
    }

    int ReadCounter(string name) => int.Parse(counters[name].Value);

    static IEnumerable<int> ReadNumbers(Node parent) =>
        parent.GetAllInChildren<Text>().Where(text => text.Node.ActiveInTree).Select(text => int.Parse(text.Value));
}
