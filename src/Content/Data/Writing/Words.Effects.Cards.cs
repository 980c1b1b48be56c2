namespace Morvesk.Content.Data.Writing;

// Effects on cards, decks and points.
public static partial class Words
{
    const int OwnSide = 0, OtherSide = 1;

    public static EffectGroup Draw(int cards) => Make(25, $"Draw {Cards(cards)}", EffectLook.Counsel, cards, 0);

    /// <summary>Draws one for each unit that the ability's damage has killed.</summary>
    public static EffectGroup DrawForEachKill() => Make(25, "Draw a card for each unit that fell", EffectLook.Counsel, -1, 0);

    public static EffectGroup OpponentDraws(int cards) => Make(25, $"The opponent draws {Cards(cards)}", EffectLook.Counsel, cards, 1);

    public static Step DrawForEach(Troops troops) => Make(28, $"Draw a card for each of your {troops.Plural}", EffectLook.Counsel).To(YourUnits.Of(troops));

    /// <summary>From a deck or the trash.</summary>
    public static EffectGroup TakeToHand(int max = 1) => Make(22, "Take {0} into your hand", EffectLook.Counsel, max);

    public static Step Fetch(CardDraft card) => Make(21, $"Take {card.Name} from your deck into your hand", EffectLook.Counsel, card.Id).To(YourDeck);

    /// <summary>For fallen units.</summary>
    public static EffectGroup ReviveToHand(int number) => Make(19, $"Return {number} of {{0}} to your hand, chosen at random", EffectLook.Healing, number);

    /// <summary>Does nothing if the deck has fewer cards. It must be the card's only ability, and the computer can't use it.</summary>
    public static EffectGroup ChooseFromTop(int cards) =>
        Make(44, $"Look at the top {cards} cards of your deck. Take any into your hand and discard the others", EffectLook.Counsel, cards);

    public static EffectGroup ReturnToHand() => Make(20, "Return {0} to its owner's hand", EffectLook.Recall);

    public static EffectGroup StealToHand() => Make(18, "Take {0} into your hand", EffectLook.Recall, 1);

    public static EffectGroup ReturnToDeck() => Make(999, "Shuffle {0} into its owner's deck", EffectLook.Recall);

    /// <summary>Without a fight, and without triggering abilities on death.</summary>
    public static EffectGroup Discard() => Make(53, "Discard {0}", EffectLook.Weakness);

    public static EffectGroup Destroy() => Make(12, "Destroy {0}", EffectLook.Thunder);

    public static Step DestroyRival(CardDraft card) =>
        Make(13, $"Destroy {card.Name}, if he stands against you", EffectLook.Thunder, card.Id).To(EnemyUnits);

    public static EffectGroup CopyTo(Shape shape) => Make(8, $"Put a copy of {{0}} on one of {shape.Text}", EffectLook.Muster, shape.Number);

    public static EffectGroup Summon(CardDraft card, int number = 1) => Make(23, $"Summon {Count(number, card)}", EffectLook.Muster, card.Id, number);

    public static EffectGroup SummonForEachKill(CardDraft card) => Make(23, $"Summon {DescribeOne(card)} for each unit that fell", EffectLook.Muster, card.Id, -1);

    public static EffectGroup SummonOnEach(CardDraft card) => Make(24, $"Summon {DescribeOne(card)} on {{1}}", EffectLook.Muster, card.Id);

    public static EffectGroup SummonForEach(CardDraft counted, CardDraft summoned) =>
        Make(14, $"Summon {DescribeOne(summoned)} for each of your {counted.Name}", EffectLook.Muster, counted.Id, summoned.Id);

    public static EffectGroup SummonOneOf(params CardDraft[] cards) =>
        new(new Effect(47, $"Summon one of these at random: {string.Join(", ", cards.Select(Describe))}", EffectLook.Muster) { RandomPool = cards });

    public static EffectGroup AddOneToHand(params CardDraft[] cards) =>
        new(new Effect(48, $"Take one of these into your hand at random: {string.Join(", ", cards.Select(card => card.Name))}", EffectLook.Counsel) { RandomPool = cards });

    public static EffectGroup ShuffleIntoYourDeck(CardDraft card, int number) =>
        Make(7, $"Shuffle {Count(number, card)} into your deck", EffectLook.Recall, card.Id, number, 1, 0);

    public static EffectGroup ShuffleIntoTheirDeck(CardDraft card, int number) =>
        Make(7, $"Shuffle {Count(number, card)} into the opponent's deck", EffectLook.Recall, card.Id, number, 0, 1);

    public static EffectGroup GainPoints(int points) => Make(29, $"Gain {Points(points)}", EffectLook.Supplies, points, OwnSide);

    public static EffectGroup GainPointsNextTurn(int points) =>
        Make(50, $"You have {Points(points, "more point")} in your next turn", EffectLook.Supplies, points, OwnSide);

    /// <summary>Points that cannot be spent in the opponent's next turn.</summary>
    public static EffectGroup LockTheirPoints(int points) =>
        Make(50, $"The opponent has {Points(points)} less in their next turn", EffectLook.Hindrance, -points, OtherSide);

    public static EffectGroup LockYourPoints(int points) =>
        Make(6, $"You have {Points(points)} less in your next turn", EffectLook.Hindrance, points);

    public static EffectGroup SpendAllToHeal() => Make(5, "Spend all your points to give {0} +2 health per point", EffectLook.Healing);

    public static EffectGroup SealFormations() => Make(45, "The opponent cannot use formations in their next turn", EffectLook.Hindrance);

    /// <summary>Affects only deck building, not battles.</summary>
    public static EffectGroup AllowForeignCards(int cards) => Make(49, $"Your deck may hold {Cards(cards)} of other clans", EffectLook.Order, cards);

    /// <summary>The card itself slips into the opponent's hand. The rest of its ability then works for them, each time they play it.</summary>
    public static EffectGroup JoinTheirHand() => Make(9, "This card goes to the opponent's hand", EffectLook.Recall);

    /// <summary>The card goes over to the opponent, and back as soon as they play it.</summary>
    public static EffectGroup FeignSurrender() =>
        Make(31, "This unit goes to the opponent's hand. When they play it, it joins you again at once", EffectLook.Recall);

    static string Cards(int number) => number == 1 ? "a card" : $"{number} cards";

    static string Points(int number, string noun = "point") => number == 1 ? $"1 {noun}" : $"{number} {noun}s";

    static string Count(int number, CardDraft card) => number > 1 ? $"{number} × {Describe(card)}" : DescribeOne(card);

    static string DescribeOne(CardDraft card) => card.Group > 0 ? Describe(card) : Wording.WithArticle(Describe(card));

    /// <summary>Adds attack and health, since players can't look up most summoned cards.</summary>
    static string Describe(CardDraft card) => $"{card.Name} ({card.Attack} attack, {card.Health} health)";
}
