using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Cards.Tokens;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Chu rides first and thinks later: cavalry, charges and breakthroughs, with fire from the river behind them.</summary>
static class Chu
{
    public static readonly CardDraft XiangYu = Leader(100001, "Xiang Yu", "項羽", "Xiàng Yǔ", attack: 3, health: 14)
        .When(ThisLeaderHurt, Strengthen(2, turns: 2).To(YourUnits)).WithAbilityName("Rage of the Hegemon")
        .WithFormations(Formations.Arrowhead)
        .Says(new("The world has one sky and one king.", "Heaven destroyed me. I fought without fault.", "Sink the boats! Forward!",
            "Come closer. I want to see you fall.", "You dare? Good.")
        {
            RankUp = "Higher! This sky has room for one.", RankDown = "Sink the boats. From here I can only go up.",
        })
        .Flavour("He could lift a bronze cauldron, and he could never let go.");

    static readonly CardDraft LongJu = Hero(110110, "Long Ju", "龍且", "Lóng Jū", Cavalry, Uncommon, cost: 4, attack: 4, health: 4)
        .When(Played, PushBack(1, collisionDamage: 1).To(EnemiesIn(AheadFar)))
        .Flavour("He never asked why the river was so low that day.");

    public static readonly CardDraft[] Cards =
    [
        XiangYu,

        Leader(100661, "Yu Ji", "虞姬", "Yú Jī", attack: 1, health: 20).Woman()
            .When(TurnStarts, Strengthen(-1, turns: 2).To(RandomEnemyUnit)).WithAbilityName("Song of the Last Night")
            .WithFormations(Formations.WildGeese)
            .Says(new("Let the drums rest now. I will sing.", "My lord's spirit is spent. Why should I live?", "Follow my sleeves!", "Dance with me.",
                "My sword is not only for dancing.")
            {
                RankUp = "Hear the drums. They play for us.", RankDown = "Then I will sing it again, from the first verse.",
            })
            .Flavour("She danced once more while the songs of home rose around the camp."),

        // Soldiers
        Unit(110010, "Wu River Boatmen", "烏江船夫", "Wūjiāng Chuánfū", Infantry, Common, cost: 1, attack: 1, health: 2)
            .When(Played, Give(SureFoot))
            .Flavour("They always keep one boat ready, just in case."),

        Unit(110011, "Chu Spearmen", "楚矛兵", "Chǔ Máobīng", Spears, Common, cost: 2, attack: 2, health: 3)
            .Flavour("Their spears are long, their patience is not."),

        Unit(110012, "Cauldron Breakers", "破釜士", "Pòfǔ Shì", Infantry, Common, cost: 3, attack: 4, health: 4)
            .When(Played, LockYourPoints(1)).WithAbilityName("Break the Cauldrons")
            .Flavour("Three days of rice, and no way back."),

        Unit(110013, "Sword Dancers", "劍舞者", "Jiànwǔ Zhě", Infantry, Common, cost: 3, attack: 2, health: 4).Woman()
            .When(Attacks, Strengthen(2, turns: 1)).Combo(Strengthen(4, turns: 1))
            .Flavour("Watch the sleeves, and you will miss the blade."),

        Unit(110014, "Sons of the River", "江東子弟兵", "Jiāngdōng Zǐdìbīng", Infantry, Uncommon, cost: 4, attack: 3, health: 3)
            .When(Played, Summon(SonOfTheRiver, 2))
            .Flavour("Eight thousand followed him over the river. He remembered all their names."),

        Unit(110020, "Chu Lancers", "楚輕騎", "Chǔ Qīngqí", Cavalry, Common, cost: 2, attack: 3, health: 2)
            .Flavour("First into the dust, first out of it."),

        Unit(110021, "Black Steed Riders", "烏騅騎", "Wūzhuī Qí", Cavalry, Common, cost: 3, attack: 3, health: 3)
            .When(Played, Give(Charge))
            .Flavour("A horse that size sees no reason to stop."),

        Unit(110022, "Raiders of Pengcheng", "彭城突騎", "Péngchéng Tūqí", Cavalry, Uncommon, cost: 3, attack: 3, health: 3)
            .When(BreaksThrough, Discard().To(RandomFromTheirHand(1))).WithAbilityName("An End to the Feast")
            .Flavour("Three hundred thousand men sat down to dinner. The raiders came early."),

        Unit(110023, "Storm Vanguard", "先登騎", "Xiāndēng Qí", Cavalry, Uncommon, cost: 4, attack: 4, health: 4)
            .When(DealsDamage, ChangeAttack(1))
            .Flavour("The front rank writes the song. The others only sing it."),

        Unit(110024, "Horse Tamers", "馴馬人", "Xùnmǎ Rén", Spears, Common, cost: 2, attack: 1, health: 2)
            .When(Played, Summon(WildHorse))
            .Flavour("The trick is to fall off on the soft side."),

        Unit(110030, "Yunmeng Hunters", "雲夢獵手", "Yúnmèng Lièshǒu", Archers, Common, cost: 2, attack: 2, health: 1)
            .Flavour("They shoot wild geese by moonlight, for practice."),

        Unit(110031, "Fire Archers", "火箭手", "Huǒjiàn Shǒu", Archers, Uncommon, cost: 4, attack: 2, health: 3)
            .When(Played, Lay(Fire, turns: 4).On(AheadFar))
            .Flavour("Dry reeds, a fair wind, one spark."),

        Unit(110040, "Fire Boat", "火船", "Huǒchuán", Engine, Uncommon, cost: 2, attack: 2, health: 2)
            .When(Dies, Damage(2).To(EveryoneIn(Around))).WithAbilityName("Reeds and Pitch")
            .Flavour("It is meant to arrive. It is not meant to last."),

        Unit(110041, "Tower Ship", "樓船", "Lóuchuán", Engine, Common, cost: 5, attack: 4, health: 5)
            .Flavour("Three decks of archers and one very worried helmsman."),

        Unit(110025, "Heralds of Victory", "報捷騎", "Bàojié Qí", Cavalry, Common, cost: 3, attack: 3, health: 3)
            .When(Played.If(BrokenThroughThisTurn(1)), Draw(2))
            .Flavour("They leave before the battle is over, to be sure of good news."),

        // Heroes
        LongJu,

        Hero(110111, "Fan Zeng", "范增", "Fàn Zēng", Infantry, Rare, cost: 3, attack: 1, health: 4).Adjutant()
            .When(Played, Draw(1))
            .When(EnemyPlayed.Chance(50), ChangeAttack(-1).To(RandomEnemyUnit)).WithAbilityName("Three Raised Rings")
            .Flavour("He raised the jade ring three times. Nobody looked."),

        Hero(110112, "Zhongli Mo", "鍾離眜", "Zhōnglí Mò", Archers, Uncommon, cost: 4, attack: 3, health: 3)
            .When(Played, Damage(2).To(AnEnemy))
            .Flavour("One arrow across the gorge, and the King of Han held his foot so that nobody would see."),

        Hero(110113, "Ji Bu", "季布", "Jì Bù", Spears, Common, cost: 3, attack: 3, health: 4).Adjutant()
            .When(Played.If(YourLeaderHasAtMost(12)), Give(Guard))
            .Flavour("A hundred pounds of gold is worth less than one promise from Ji Bu."),

        Hero(110114, "Ying Bu", "英布", "Yīng Bù", Cavalry, Rare, cost: 5, attack: 5, health: 5)
            .When(DealsDamage.Chance(50), ActAgain()).WithAbilityName("King of Nine Rivers")
            .Flavour("A fortune teller said: first the branding iron, then a crown. He laughed, and took both."),

        Hero(110115, "Xiang Zhuang", "項莊", "Xiàng Zhuāng", Infantry, Uncommon, cost: 3, attack: 2, health: 4)
            .When(Played, StrikeFromAfar().To(AnEnemy)).WithAbilityName("Sword Dance at Hong Gate")
            .Flavour("Everyone praised the dance. Only one guest was sweating."),

        Hero(110116, "Xiang Liang", "項梁", "Xiàng Liáng", Infantry, Uncommon, cost: 5, attack: 4, health: 5)
            .When(Played, ShuffleIntoYourDeck(SonOfTheRiver, 2).And(Draw(1))).WithAbilityName("The Uncle's Call")
            .Flavour("He taught his nephew letters, then the sword, then war. The boy liked none of it for long."),

        Hero(110117, "Sun Ce", "孫策", "Sūn Cè", Cavalry, Epic, cost: 6, attack: 5, health: 5)
            .When(Played, Give(Fury)).WithAbilityName("Little Hegemon")
            .When(BreaksThrough, Damage(2).To(TheirLeader)).WithAbilityName("Straight at the Banner")
            .Flavour("At twenty he owned the south. At twenty-six he left it to his brother."),

        Hero(110118, "Zhou Yu", "周瑜", "Zhōu Yú", Archers, Epic, cost: 6, attack: 3, health: 5)
            .When(Played, Lay(OilFire, turns: 4).On(AheadFar)).WithAbilityName("Fire on the River")
            .When(TurnStarts, Damage(1).To(RandomEnemyUnits(2))).WithAbilityName("A Wrong Note")
            .Flavour("When the lute player missed a note, he turned his head. When Cao Cao missed the wind, he lit a match."),

        Hero(110119, "Huang Gai", "黃蓋", "Huáng Gài", Infantry, Rare, cost: 3, attack: 3, health: 5)
            .When(Played, Draw(1))
            .When(Played, FeignSurrender()).WithAbilityName("The Bitter Ruse")
            .Flavour("Fifty strokes of the rod, and not one of them was acting."),

        Hero(110120, "Gan Ning", "甘寧", "Gān Níng", Infantry, Uncommon, cost: 4, attack: 4, health: 4)
            .When(Played, Give(Ambush))
            .When(DealsDamage, GainPoints(1)).WithAbilityText("Gain 1 point for this turn.")
            .Flavour("Once the bells were heard, it was too late to hide the silver."),

        Hero(110121, "Taishi Ci", "太史慈", "Tàishǐ Cí", MountedArchers, Rare, cost: 5, attack: 4, health: 5)
            .When(Attacks, Dispel().To(ItsOpponentUnit))
            .Flavour("He pinned an enemy's hand to the beam it was holding, and called it a warning."),

        Hero(110122, "Sun Shangxiang", "孫尚香", "Sūn Shàngxiāng", Archers, Uncommon, cost: 3, attack: 2, health: 3).Woman().Adjutant()
            .When(Played, Give(FirstStrike))
            .When(AllyArrives.If(TriggeredBy(Riders)), Strengthen(1, turns: 1))
            .Flavour("Her bridal chamber had more swords than flowers."),

        Hero(110124, "Sun Jian", "孫堅", "Sūn Jiān", Infantry, Rare, cost: 4, attack: 4, health: 4)
            .When(Played.If(InYourHand(Treasures.Seal[0])), Buff(2, 2)).WithAbilityName("The Seal in the Well")
            .Flavour("Something shone at the bottom of the well. He told nobody, so everybody knew."),

        Hero(110125, "Huan Chu", "桓楚", "Huán Chǔ", Cavalry, Uncommon, cost: 4, attack: 3, health: 4)
            .When(Played, StrengthenForEach(CavalryUnits).To(This))
            .Flavour("Only his friends knew which marsh he was hiding in. It was full of friends."),

        Hero(110126, "Qu Yuan", "屈原", "Qū Yuán", Infantry, Rare, cost: 3, attack: 0, health: 4).Adjutant()
            .When(Dies, ReviveToHand(2).To(YourTrash)).WithAbilityName("Calling Back the Souls")
            .Flavour("They threw rice into the river so that the fish would leave him alone."),

        Hero(110123, "Lu Meng", "呂蒙", "Lǚ Méng", Infantry, Rare, cost: 5, attack: 4, health: 5)
            .When(Played, Give(Ambush).To(YourUnitsIn(Beside))).WithAbilityName("Soldiers in White")
            .When(TurnStarts, Advance(1))
            .Flavour("Three days apart, and you must look at a scholar with new eyes."),
    ];
}
