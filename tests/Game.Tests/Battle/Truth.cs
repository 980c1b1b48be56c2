using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Compares what the screen of a battle shows with what the engine knows.</summary>
sealed class Truth(GameManager battle)
{
    readonly Dictionary<string, Text> counters = battle.Node.Stage.One<GameUI>().Node.GetAll<Text>()
        .Where(static text => text.Node.Name.EndsWith("_Own") || text.Node.Name.EndsWith("_Other")).ToDictionary(static text => text.Node.Name);

    /// <summary>Every difference, once all that has happened has been shown.</summary>
    public string[] Lies() => [.. battle.game.data.allCards.SelectMany(Lies), .. battle.game.data.players.SelectMany(Miscounted)];

    /// <summary>What the counter of the player's hand overstates, at any time.</summary>
    public string? Boast()
    {
        var told = Counter("Hand_Own");
        foreach (var unit in OwnCards)
            if (IsCardSeen(unit))
                told--;
        return told <= 0 ? null : $"the counter tells of {string.Join(", ", OwnCards.Where(unit => unit.GetUnitStatus() == UNIT_STATUS.HAND && !IsCardSeen(unit)))}, who cannot be seen";
    }

    IEnumerable<UnitParams> OwnCards => battle.GetMyParams().unitparams.Concat(battle.GetEnemyParams().unitparams).Where(unit => unit.Owner == battle.BattleData.myActor);

    static bool IsCardSeen(UnitParams unit) => unit.Look().Node is { ActiveInTree: true } card && card.Children.Any(static part => part.ActiveInTree);

    IEnumerable<string> Lies(QaUnitParam card)
    {
        var stage = battle.Node.Stage;
        if (battle.GetAllUnitParamID(card) is not { } unit)
        {
            yield return $"{card} is not there";
            yield break;
        }
        var (look, isOwn) = (unit.Look(), card.owner == battle.game.data.myActor);
        var hand = battle.game.data.players[card.owner].hand.Length;
        var isInHand = card.status == UNIT_STATUS.HAND;
        if (look.Node.ActiveInTree != isInHand)
            yield return $"the card of {unit} is {card.status}";
        if (isInHand && look.Face.ActiveInTree != isOwn)
            yield return $"{unit} lies the wrong way up";
        if (isInHand && isOwn && look.Face.Get<Group>()!.Opacity < 1)
            yield return $"{unit} is still in somebody's fingers";
        // The opponent may hold one a little lower than the others.
        var exactness = isOwn ? Vector2.One : new(1, 0);
        if (isInHand && !Enumerable.Range(0, hand).Any(i => ((HandLayout.Position(i, hand, isOwn) - look.Node.Position) * exactness).Length() < 0.5f))
            yield return $"{unit} lies beside the {hand} places of the hand";
        if (isInHand && isOwn && !card.IsSpell() && !Numbers(look.Face).SequenceEqual([card.ATK(), card.HP(), card.cost]))
            yield return $"the card of {unit} shows {string.Join('/', Numbers(look.Face))}";

        var isSeen = card.status == UNIT_STATUS.FIELD && (isOwn || !card.Hukuhei());
        if (look.Figure.Node.ActiveInTree != isSeen)
            yield return $"the figure of {unit} is {card.status}";
        if (!isSeen)
            yield break;
        if (Vector3.Distance(look.Figure.Node.WorldPosition, stage.One<UnitSpawnController>().PlaceOn(card.pos)) > 0.05f)
            yield return $"{unit} does not stand on {card.pos}";
        if (look.Figure.Node.AndBelow().First(node => node.Name == "Puppet").Scale.X > 0 != isOwn)
            yield return $"{unit} has turned his back";
        if (!Numbers(look.Status.Node).SequenceEqual([card.ATK(), card.HP()]))
            yield return $"over {unit} stands {string.Join('/', Numbers(look.Status.Node))}";
        if (look.Status.Node.Find("States")!.Children[0].Active != card.states.Any(state => state.contents is { visible: 1, icon.Length: > 0 }))
            yield return $"the states of {unit} are not those that are shown";

        var isOnTurn = card.owner == battle.game.data.turnPlayer;
        var isTired = isOnTurn && !card.IsActiveAction();
        if (look.Figure.Node.GetAll<Puppet>().Single().Tint.G < 0.8f != isTired)
            yield return $"{unit} looks {(isTired ? "fresh" : "tired")}";
        if (stage.One<FieldUnitCursor>().IsLit(unit) != (isOnTurn && !isTired && !card.Hukuhei()))
            yield return $"{unit} stands {(isTired || !isOnTurn ? "in the light" : "in the dark")}";
    }

    IEnumerable<string> Miscounted(QaPlayer side)
    {
        var name = side.actor == battle.BattleData.myActor ? "Own" : "Other";
        foreach (var (counter, count) in new[] { ("Deck", side.deck.Length), ("Trash", side.trash.Length), ("Hand", side.hand.Length) })
            if ((counter, name) != ("Hand", "Other") && Counter($"{counter}_{name}") is var told && told != count)
                yield return $"{counter}_{name} says {told} in place of {count}";
    }

    int Counter(string name) => int.Parse(counters[name].Value);

    static IEnumerable<int> Numbers(Node place) => place.GetAll<Text>().Where(text => text.Node.ActiveInTree).Select(text => int.Parse(text.Value));
}
