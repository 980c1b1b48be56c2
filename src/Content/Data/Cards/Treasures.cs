using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Cards.Tokens;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Treasures and stratagems: they work at once and are gone. Each has three levels, forged from one another.</summary>
static class Treasures
{
    public static readonly CardDraft[] Seal = Treasure(190010, "Seal of the Realm", "傳國玉璽", "Chuánguó Yùxǐ", Uncommon, cost: 2,
        level => [Draw(1).And(AllowForeignCards(level * 2))],
        "Received from heaven. Long life and lasting glory. One corner is mended with gold.");

    public static readonly CardDraft[] Cards =
    [
        .. Seal,

        .. Treasure(190020, "War Drum", "戰鼓", "Zhàngǔ", Common, cost: 2,
            level => [Strengthen(level, turns: 1).To(YourUnits)],
            "One roll of the drum stirs courage. A second one finds less of it."),

        .. Treasure(190030, "Red Hare", "赤兔馬", "Chìtù Mǎ", Uncommon, cost: 3,
            level => [ActAgain().And(Strengthen(level, turns: 1)).To(OneOfYours)],
            "A thousand li in a day, and it grieved like a friend."),

        .. Treasure(190040, "Medicine Gourd", "藥葫蘆", "Yào Húlu", Common, cost: 1,
            level => [HealAndCure(1 + level).To(AnAlly)],
            "What is inside? The doctor says you would rather not know."),

        .. Treasure(190050, "Hundred Thousand Arrows", "十萬箭", "Shíwàn Jiàn", Common, cost: 3,
            level => [Damage(1).To(RandomEnemyUnits(2 + level))],
            "Borrowed in the fog from a generous enemy."),

        .. Treasure(190060, "Burning Oxen", "火牛陣", "Huǒniú Zhèn", Uncommon, cost: 3,
            level => [Blast(2 + level, Adjacent, 1).To(AnEnemyUnit)],
            "A thousand oxen, painted like dragons, with knives on their horns and fire at their tails."),

        .. Treasure(190070, "Fan of the East Wind", "東風扇", "Dōngfēng Shàn", Uncommon, cost: 3,
            level => [PushBack(level, collisionDamage: 1).To(EnemyUnits)],
            "Everything is ready. All that is missing is the wind."),

        .. Treasure(190080, "Gold for Officers", "賄金", "Huìjīn", Rare, cost: 5,
            level => [Give(Charm, turns: 2 + 2 * level).To(AnEnemyUnit)],
            "It weighs a hundred pounds, and less every time it changes hands."),

        .. Treasure(190090, "Empty Fort", "空城計", "Kōngchéng Jì", Rare, cost: 2,
            level => [Give(Held, turns: 2).To(RandomEnemyUnits(level + 1))],
            "Open gates, two sweepers, one zither. Fifteen thousand men turned round."),

        .. Treasure(190100, "Songs of Chu", "四面楚歌", "Sìmiàn Chǔgē", Uncommon, cost: 2,
            level => [ShuffleIntoTheirDeck(HomesickSoldier, 1 + level), Strengthen(-1, turns: 2).To(EnemyUnits)],
            "From all four sides came the songs of home. Has Han taken all of Chu already?"),

        .. Treasure(190110, "Cauldron of Rice", "軍糧", "Jūnliáng", Common, cost: 0,
            level => [GainPoints(level)],
            "Bran, beans, and the memory of meat."),

        .. Treasure(190120, "The Art of War", "孫子兵法", "Sūnzǐ Bīngfǎ", Rare, cost: 2,
            level => [ChooseFromTop(1 + level)],
            "The best victory is the one that needs no battle. The second best is described on page two."),

        .. Treasure(190170, "Retreat Banner", "退兵旗", "Tuìbīng Qí", Common, cost: 2,
            level => level == 1 ? [ReturnToHand().To(AnyUnit)] : [ReturnToHand().To(AnyUnit), GainPoints(level - 1)],
            "It means: come back. Some say it only means: dinner."),

        .. Treasure(190180, "Thunder-Fire", "震天雷", "Zhèntiānléi", Rare, cost: 4,
            level => [Damage(1 + level).To(EveryoneOnChosen(ChosenAndAdjacent))],
            "The alchemist was looking for eternal life."),

        .. Treasure(190130, "Fire Jars", "火油罐", "Huǒyóu Guàn", Uncommon, cost: 3,
            level => [LayAnywhere(OilFire, turns: 2 + level).OnChosen(ChosenAndBeside)],
            "Do not smoke."),

        .. Treasure(190140, "Poisoned Wine", "鴆酒", "Zhènjiǔ", Rare, cost: 3,
            level => [SetHealth(4 - level).To(AnEnemyUnit)],
            "The feather of one bird, stirred once. The cup was a gift from a friend."),

        .. Treasure(190150, "Borrowed Blade", "借刀殺人", "Jièdāo Shārén", Uncommon, cost: 2,
            level => level == 1 ? [MakeFight(Units, Units)] : [Strengthen(level - 1, turns: 1).To(YourUnits), MakeFight(Units, Units)],
            "Third of the thirty-six stratagems: let a friend do it."),

        .. Treasure(190160, "Map of Eight Arrays", "八陣圖", "Bāzhèn Tú", Rare, cost: 2,
            level => [Give(Stone, turns: 1 + level).To(AnEnemyUnit)],
            "Heaps of stones on a river bank. An army walked in and found no way out."),
    ];
}
