using Morvesk.Content.Data.Writing;
using Xunit;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Tests.Data;

/// <summary>Cards put what they do into words by themselves; here is how that reads.</summary>
public class CardTextTests
{
    static readonly CardDraft Horse = Unit(1, "Horse", "馬", "mǎ", Cavalry, Common, cost: 1, attack: 1, health: 2);

    public static readonly TheoryData<CardDraft, string> Sentences = new()
    {
        { Soldier().When(Played, Damage(2).To(AnEnemy)), "Deal 2 damage to an enemy." },
        { Soldier().When(Played, Draw(1), GainPoints(2)), "Draw a card. Gain 2 points." },
        { Soldier().When(Played, Give(Shield)), "Give this unit Shield." },
        { General().When(TurnEnds, Give(Shield)), "Give this leader Shield." },
        { Soldier().When(Played, Give(Armour, 2, turns: 4)), "Give this unit Armour 2 for 2 rounds." },
        { Soldier().When(Played, Buff(1, 2).To(YourOtherUnits.Of(Riders))), "Give all your other riders +1 attack and +2 health." },
        { Soldier().When(Played, Strengthen(-1, turns: 1).To(EnemyUnits.Except(Sworn))), "Give all enemy units without Oath -1 attack for 1 turn." },

        // The same targets are not named twice.
        { Soldier().When(Played, Damage(1).And(Give(Paralysis, turns: 2)).To(RandomEnemyUnit)), "Deal 1 damage to a random enemy unit. Give it Paralysis for 1 round." },
        { Soldier().When(Played, Damage(1).To(EnemyUnits), Draw(1), Give(Silenced).To(EnemyUnits)), "Deal 1 damage to all enemy units. Draw a card. Give them Wound." },

        { Soldier().When(Played, Lay(Fire, turns: 3).On(AheadWide)), "Set fire to the row of 3 cells ahead for 1½ rounds." },
        { Soldier().When(Played, Damage(1).To(EnemyUnitsIn(Ahead)), Give(Shield).To(YourUnitsIn(Adjacent))),
            "Deal 1 damage to the enemy unit on the cell ahead. Give all your units on the 4 cells next to it Shield." },
        { Soldier().When(Dies, Damage(1).To(EnemiesIn(Adjacent))), "Deal 1 damage to all enemies on the 4 cells next to it." },
        { Soldier().When(Played, Summon(Horse, 2), Summon(Horse)), "Summon 2 × Horse (1 attack, 2 health). Summon a Horse (1 attack, 2 health)." },
        { Soldier().When(AllyArrives.If(TriggeredBy(Engines)), Draw(1)), "If it is a siege engine: Draw a card." },
        { Soldier().When(Attacks.Once.If(CardsPlayedThisTurn(2)).Chance(50), Draw(1)),
            "Once, if you have already played 2 cards this turn, 50% of the time: Draw a card." },
        { Soldier().When(TurnStarts, Draw(1)).Combo(Draw(2)), "Draw a card. After 2 of your cards' skills this turn, instead: Draw 2 cards." },
    };

    [Theory]
    [MemberData(nameof(Sentences))]
    public void A_card_says_what_it_does(CardDraft card, string text) => Assert.Equal(text, Wording.Describe(card.Abilities[0], card));

    static CardDraft Soldier() => Unit(2, "Soldier", "卒", "zú", Infantry, Common, cost: 1, attack: 1, health: 1);

    static CardDraft General() => Leader(3, "General", "將", "jiàng", attack: 1, health: 20);
}
