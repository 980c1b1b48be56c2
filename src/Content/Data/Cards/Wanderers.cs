using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Cards.Tokens;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Cards without a clan, which fit into every deck: hired hands, rebels, sages and one-man armies.</summary>
static class Wanderers
{
    static readonly CardDraft YellowTurbans = Unit(160018, "Yellow Turbans", "黃巾軍", "Huángjīn Jūn", Spears, Uncommon, cost: 3, attack: 2, health: 2)
        .When(Played, CopyTo(Adjacent).To(This))
        .Flavour("The blue sky is dead. The yellow sky will rise. Bring a friend.");

    static readonly CardDraft RattanMen = Unit(160016, "Rattan Men", "藤甲兵", "Téngjiǎ Bīng", Infantry, Uncommon, cost: 4, attack: 3, health: 4)
        .When(Played, Give(Rattan))
        .Flavour("Arrows slide off, rivers carry them. Keep them away from candles.");

    public static readonly CardDraft[] Cards =
    [
        // Hired hands
        Unit(160010, "Militia", "民兵", "Mínbīng", Infantry, Common, cost: 1, attack: 1, health: 2)
            .Flavour("Half a day's drill and a whole day's walk."),

        Unit(160011, "Hired Spears", "傭槍", "Yōngqiāng", Spears, Common, cost: 2, attack: 2, health: 3)
            .Flavour("Loyal to the last coin, and honest about it."),

        Unit(160012, "Caravan Guard", "鏢師", "Biāoshī", Infantry, Common, cost: 3, attack: 3, health: 4)
            .Flavour("They sing loudly, so that bandits can make other plans."),

        Unit(160013, "Horse Traders", "馬販", "Mǎfàn", Cavalry, Common, cost: 2, attack: 2, health: 2)
            .Flavour("This one? Ridden only on market days by an old widow."),

        Unit(160014, "Xiongnu Outriders", "匈奴騎射", "Xiōngnú Qíshè", MountedArchers, Common, cost: 4, attack: 3, health: 4)
            .When(Played, Draw(1))
            .Flavour("They learn to ride on sheep and never lose the habit of chewing."),

        Unit(160015, "Mountain Hunters", "山獵", "Shānliè", Archers, Common, cost: 3, attack: 2, health: 3)
            .When(Played, Give(Silenced).To(RandomEnemyUnit))
            .Flavour("The tiger's skin is on the left. The tiger hunter's is on the right."),

        RattanMen,

        Unit(160017, "Mohist Engineers", "墨家工師", "Mòjiā Gōngshī", Engine, Uncommon, cost: 4, attack: 2, health: 5)
            .When(Played, Give(ArrowWard, turns: 4).To(AllAllies))
            .Flavour("They walk ten days to defend a city that never heard of them."),

        YellowTurbans,

        Unit(160019, "Drummers", "鼓手", "Gǔshǒu", Infantry, Common, cost: 2, attack: 0, health: 3)
            .When(TurnStarts, Strengthen(1, turns: 1).To(RandomUnitOfYours)).Combo(Strengthen(1, turns: 1).To(YourUnits))
            .Flavour("One beat for courage, two for lunch."),

        Unit(160020, "Wandering Monks", "遊方僧", "Yóufāng Sēng", Spears, Common, cost: 3, attack: 2, health: 3)
            .When(Played, Give(Recovery, 1))
            .Flavour("The staff is for walking. Mostly."),

        Unit(160021, "Strongmen", "力士", "Lìshì", Infantry, Uncommon, cost: 5, attack: 5, health: 5)
            .When(Played, PushBack(1, collisionDamage: 1).To(EnemyUnitsIn(AheadWide)))
            .Flavour("They lift temple bells to pass the time."),

        Unit(160024, "Braggart", "吹牛漢", "Chuīniú Hàn", Spears, Common, cost: 2, attack: 4, health: 3)
            .When(Played, OpponentDraws(1))
            .Flavour("Everybody in three villages knows where he is going to strike."),

        Unit(160025, "Reckless Champion", "莽漢", "Mǎng Hàn", Infantry, Common, cost: 3, attack: 5, health: 3)
            .When(Played, LockYourPoints(2))
            .Flavour("He charges before the horn, and has to be paid for the horn as well."),

        Unit(160022, "Drunken Swordsman", "醉劍客", "Zuì Jiànkè", Infantry, Common, cost: 2, attack: 3, health: 2)
            .When(TurnStarts.Chance(50), Sidestep(1))
            .Flavour("He meant to go that way."),

        Unit(160023, "Wolf Riders", "狼騎", "Lángqí", Cavalry, Uncommon, cost: 4, attack: 4, health: 4)
            .When(Played, Give(Drain))
            .Flavour("They bring their own supper, and eat yours first."),

        // Sages and one-man armies
        Hero(160110, "Sun Wu", "孫武", "Sūn Wǔ", Infantry, Epic, cost: 5, attack: 2, health: 5)
            .When(Played, Give(FirstStrike, turns: 4).To(YourUnits)).WithAbilityName("Know the Enemy")
            .When(TurnStarts.If(TheyHave(3, Units)), Damage(1).To(EnemyUnits)).WithAbilityName("The Second Lesson")
            .Flavour("He drilled the king's concubines. They stopped giggling after the second lesson."),

        Hero(160111, "Sun Bin", "孫臏", "Sūn Bìn", Infantry, Rare, cost: 4, attack: 2, health: 5)
            .When(Played, DestroyRival(Wei.PangJuan), Pull(1, collisionDamage: 2).To(EnemyUnits)).WithAbilityName("Fewer Fires Each Night")
            .Flavour("He could not walk, so he let the enemy do it."),

        Hero(160112, "Lu Bu", "呂布", "Lǚ Bù", Cavalry, Epic, cost: 6, attack: 6, health: 5)
            .When(Played, Give(TwinStrike)).WithAbilityName("None Like Him among Men")
            .When(TurnEnds.Chance(10), Give(Captured, turns: 1)).WithAbilityText("10% of the time: This unit fights for the opponent in their next turn.")
            .Flavour("Among men, Lu Bu. Among horses, Red Hare. Among promises, neither."),

        Hero(160113, "Diao Chan", "貂蟬", "Diāo Chán", Infantry, Epic, cost: 4, attack: 1, health: 6).Woman()
            .When(Played, TurnOnEachOther().To(RandomEnemyUnits(2))).WithAbilityName("The Chain of Beauty")
            .When(EnemyTurnStarts.Chance(50), Give(Confusion, turns: 2).To(AllEnemies))
            .Flavour("The moon hid behind a cloud when it saw her. Two warlords should have done the same."),

        Hero(160114, "Jing Ke", "荊軻", "Jīng Kē", Infantry, Rare, cost: 4, attack: 2, health: 1)
            .When(Played, Destroy().To(AnEnemyUnit), Destroy()).WithAbilityName("The Dagger in the Map")
            .Flavour("The wind sighs, the Yi is cold. The hero leaves and will not return."),

        Hero(160115, "Hua Tuo", "華佗", "Huà Tuó", Infantry, Rare, cost: 3, attack: 0, health: 4).Adjutant()
            .When(Played, SpendAllToHeal().To(OneOfYours)).WithAbilityName("Five Animals' Play")
            .When(TurnEnds, Heal(1).To(YourUnitsIn(Adjacent)))
            .Flavour("He offered to open Cao Cao's skull. The offer was misunderstood."),

        Hero(160116, "Xi Shi", "西施", "Xī Shī", Infantry, Rare, cost: 4, attack: 1, health: 4).Woman()
            .When(Played, Give(Paralysis, turns: 2).To(EnemyUnits)).WithAbilityName("The Fish Forget to Swim")
            .Flavour("A king built her a palace, and forgot that he had neighbours."),

        Hero(160117, "Mu Guiying", "穆桂英", "Mù Guìyīng", Spears, Rare, cost: 5, attack: 4, health: 6).Woman()
            .When(Played, CureConfusion().And(Strengthen(1, turns: 1)).To(AllAllies)).WithAbilityName("Break the Heavenly Gate")
            .WithFormations(Formations.WildGeese)
            .Flavour("She captured her husband before she married him."),

        Hero(160118, "Hua Mulan", "花木蘭", "Huā Mùlán", Cavalry, Rare, cost: 4, attack: 4, health: 4).Woman()
            .When(Hurt, Give(Veteran).And(ChangeAttack(1)))
            .When(Attacks.If(ThisHas(Seasoned)), Give(FirstStrike, turns: 1))
            .Flavour("Two hares running side by side: who can tell him from her?"),

        Hero(160119, "Chen Sheng", "陳勝", "Chén Shèng", Spears, Uncommon, cost: 4, attack: 3, health: 4)
            .When(Played, Summon(Volunteer, 2)).WithAbilityName("Are Kings Born to It?")
            .Flavour("The rain made him late. Late meant death, so he tried something bigger."),

        Hero(160125, "Peng Yue", "彭越", "Péng Yuè", MountedArchers, Uncommon, cost: 4, attack: 3, health: 4)
            .When(Played, SummonOneOf(WildHorse, Volunteer, StrawMan)).WithAbilityName("Marsh of Juye")
            .Flavour("A fisherman by day. Everyone's fish by night."),

        Hero(160120, "Zhang Jiao", "張角", "Zhāng Jiǎo", Infantry, Rare, cost: 5, attack: 3, health: 5)
            .When(Played, SummonForEach(YellowTurbans, Volunteer), Blast(2, Adjacent, 1).To(RandomEnemyUnit)).WithAbilityName("The Way of Great Peace")
            .Flavour("He cured the sick with water and ashes, and the empire with less."),

        Hero(160121, "Mozi", "墨子", "Mòzǐ", Infantry, Uncommon, cost: 4, attack: 2, health: 6)
            .When(Played, Give(Shield).To(UpTo(3, OneOfYours))).WithAbilityName("Universal Love")
            .Flavour("He won a siege with a belt and some sticks, on a table."),

        Hero(160122, "Ximen Bao", "西門豹", "Xīmén Bào", Infantry, Common, cost: 3, attack: 2, health: 4).Adjutant()
            .When(EnemyPlayed.If(TriggeredBy(Riders)), Give(Held, turns: 3).To(RandomEnemyUnit.Of(Riders))).WithAbilityName("The River's Bride")
            .WithAbilityText("If it is a rider: Give a random enemy rider Hold for its next turn.")
            .Flavour("The priests said the river wanted a bride. He sent the priests to ask again."),

        Hero(160123, "Nezha", "哪吒", "Nézhā", Spears, Epic, cost: 6, attack: 5, health: 5)
            .When(Played, Give(Vigour, 2).And(GiveOneOf(Shield, FirstStrike, Fury, Charge))).WithAbilityName("Three Heads, Six Arms")
            .When(Dies, ShuffleIntoYourDeck(LotusNezha, 1))
            .Flavour("He gave back his flesh and bones to his father, and owed nobody anything."),

        Hero(160124, "Lord Mengchang", "孟嘗君", "Mèngcháng Jūn", Infantry, Uncommon, cost: 4, attack: 3, health: 5)
            .When(Played, AddOneToHand(RattanMen, Volunteer, WildHorse)).WithAbilityName("Three Thousand Guests")
            .Flavour("One guest could steal like a dog, one could crow like a cock. Both saved his life."),
    ];
}
