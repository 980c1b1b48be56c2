using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Cards.Tokens;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Qin advances by the law: engines and crossbows behind armour and walls, formations, and orders that bind both sides.</summary>
static class Qin
{
    public static readonly CardDraft[] Cards =
    [
        Leader(100981, "Ying Zheng", "嬴政", "Yíng Zhèng", attack: 2, health: 18)
            .When(TurnStarts.If(YouHave(2, Units)), GainPoints(1)).WithAbilityName("One Law under Heaven")
            .WithFormations(Formations.Square)
            .Says(new("One script, one coin, one road, one voice.", "Ten thousand generations... I miscounted.", "In rank. In step.",
                "Kneel, or be counted.", "I have survived better knives.")
            {
                RankUp = "All under heaven is a matter of steps.", RankDown = "Write down who smiled.",
            })
            .Flavour("He took an army to the grave, in case the next world was also divided."),

        Leader(100821, "Wang Jian", "王翦", "Wáng Jiǎn", attack: 2, health: 17)
            .When(TurnEnds, Heal(1).To(RandomUnitOfYours.Of(SpearmenAndInfantry))).WithAbilityName("Six Hundred Thousand Men")
            .WithFormations(Formations.Crescent)
            .Says(new("No hurry. No losses. No more Chu.", "An old man should have asked for more fields.", "Slowly. We have the numbers.",
                "Let the young one tire himself.", "At my age? Very well.")
            {
                RankUp = "Good. That is worth another farm.", RankDown = "An old man falls slowly. More soldiers!",
            })
            .Flavour("He asked for so many farms before the war that the king stopped fearing him."),

        // Soldiers
        Unit(130010, "Qin Conscripts", "秦卒", "Qín Zú", Spears, Common, cost: 1, attack: 1, health: 2)
            .When(Dies, GainPointsNextTurn(1)).WithAbilityName("One Ration Saved")
            .Flavour("Rain delayed them once. The penalty for delay was death, so they started a revolution."),

        Unit(130011, "Qin Halberdiers", "秦戟士", "Qín Jǐshì", Spears, Common, cost: 3, attack: 2, health: 4)
            .When(Played, Give(Armour, 1, turns: 4))
            .Flavour("One head, one rank. They keep count."),

        Unit(130012, "Black Armour Guard", "玄甲衛", "Xuánjiǎ Wèi", Infantry, Uncommon, cost: 5, attack: 4, health: 5)
            .When(Played, Give(Armour, 1))
            .Flavour("Black is the colour of water, and of silence."),

        Unit(130013, "Wall Builders", "築城役", "Zhùchéng Yì", Infantry, Common, cost: 2, attack: 1, health: 3)
            .When(Played, Lay(Palisade, turns: 8, strength: 2).On(Ahead))
            .Flavour("Ten thousand li, one basket at a time."),

        Unit(130014, "Terracotta Wardens", "俑陣守", "Yǒngzhèn Shǒu", Spears, Uncommon, cost: 4, attack: 3, health: 3)
            .When(Played, SummonOnEach(TerracottaGuard).On(Beside))
            .Flavour("At night they dust the horses."),

        Unit(130015, "Court Inspectors", "御史", "Yùshǐ", Infantry, Common, cost: 2, attack: 2, health: 3)
            .When(Played, Strengthen(-1, turns: 2).To(AnEnemy))
            .Flavour("They have a form for everything, and a hole in the ground for the rest."),

        Unit(130016, "Overseers", "督戰隊", "Dūzhàn Duì", Infantry, Uncommon, cost: 3, attack: 3, health: 3)
            .When(TurnStarts, ChangeAttack(1).To(YourUnitsIn(Ahead)))
            .Flavour("They walk behind the front rank. The front rank walks faster."),

        Unit(130017, "Tax Collectors", "稅吏", "Shuìlì", Infantry, Common, cost: 3, attack: 2, health: 3)
            .When(Played, ChangeCost(1).To(TheirHand))
            .Flavour("They weigh the grain, then the chicken, then the look on your face."),

        Unit(130018, "Drill Masters", "教頭", "Jiàotóu", Spears, Uncommon, cost: 3, attack: 2, health: 4)
            .When(Played.If(FormationsUsedThisTurn(1)), Buff(1, 1).To(YourOtherUnits))
            .Flavour("Left is where the whip comes from."),

        Unit(130019, "Spiked Shields", "刺盾兵", "Cìdùn Bīng", Spears, Common, cost: 3, attack: 1, health: 5)
            .When(AttackedUpClose, Damage(2).To(ItsOpponent))
            .Flavour("Lean on them, if you like."),

        Unit(130021, "Pressgang", "抓丁隊", "Zhuādīng Duì", Spears, Uncommon, cost: 5, attack: 3, health: 4)
            .When(Played, Damage(1).To(EnemyUnits), SummonForEachKill(TerracottaGuard))
            .Flavour("The wall always has room for one more."),

        Unit(130020, "Gate Chariots", "戰車", "Zhànchē", Cavalry, Common, cost: 4, attack: 4, health: 4)
            .When(DealsDamage, PushBack(1).To(ItsOpponentUnit))
            .Flavour("Four horses, three men, one direction."),

        Unit(130022, "Northern Outriders", "北地騎射", "Běidì Qíshè", MountedArchers, Common, cost: 3, attack: 2, health: 3)
            .Flavour("They guard the wall from the wrong side."),

        Unit(130030, "Qin Crossbows", "秦弩兵", "Qín Nǔbīng", Archers, Common, cost: 2, attack: 2, health: 1)
            .Flavour("Any trigger fits any bow. That is the whole secret."),

        Unit(130031, "Massed Crossbows", "蹶張士", "Juézhāng Shì", Archers, Common, cost: 4, attack: 3, health: 3)
            .When(Played, DamageForEach(FootArchers).To(RandomEnemyUnit))
            .Flavour("First rank shoots, second rank aims, third rank loads. The sky stays dark."),

        Unit(130032, "Watchtower Guard", "望樓守", "Wànglóu Shǒu", Archers, Uncommon, cost: 3, attack: 2, health: 3)
            .When(EnemyPlayed.Chance(50), Damage(1).To(RandomEnemyUnit)).WithAbilityName("Dust and Banners")
            .Flavour("They see the dust first and the banners second."),

        Unit(130040, "Siege Bow", "床弩", "Chuángnǔ", Engine, Common, cost: 3, attack: 3, health: 2)
            .Flavour("It takes six men to draw and one to apologise."),

        Unit(130041, "Stone Thrower", "投石車", "Tóushíchē", Engine, Common, cost: 5, attack: 4, health: 4)
            .When(Attacks, Damage(1).To(EnemyUnitsIn(AheadWide)))
            .Flavour("It does not knock."),

        Unit(130042, "Siege Tower", "雲梯", "Yúntī", Engine, Uncommon, cost: 6, attack: 4, health: 7)
            .When(Played, Summon(TerracottaGuard, 2))
            .Flavour("A staircase with opinions about walls."),

        Unit(130043, "Battering Ram", "衝車", "Chōngchē", Engine, Common, cost: 4, attack: 3, health: 5)
            .When(Played, PushBack(1, collisionDamage: 3).To(EnemyUnitsIn(Ahead)))
            .Flavour("Knock once."),

        // Heroes
        Hero(130110, "Bai Qi", "白起", "Bái Qǐ", Infantry, Epic, cost: 6, attack: 5, health: 5)
            .When(Played, Damage(2).To(EnemyUnits), DrawForEachKill()).WithAbilityName("The Valley of Changping")
            .Flavour("Cities opened their gates when they heard his name. It did not always help."),

        Hero(130111, "Meng Tian", "蒙恬", "Méng Tián", Spears, Rare, cost: 5, attack: 4, health: 5)
            .When(Played, Lay(Palisade, turns: 10, strength: 3).On(AheadWide)).WithAbilityName("The Long Wall")
            .When(TurnEnds, Heal(1).To(This))
            .Flavour("He built a wall against the north and a brush to write home about it."),

        Hero(130112, "Li Si", "李斯", "Lǐ Sī", Infantry, Rare, cost: 4, attack: 2, health: 5)
            .When(Played, LockTheirPoints(2), SealFormations()).WithAbilityName("Burn the Books")
            .WithAbilityText("The opponent has 2 points less in their next turn, and cannot use formations.")
            .Flavour("He watched rats in a granary, and understood careers."),

        Hero(130113, "Zhang Han", "章邯", "Zhāng Hán", Spears, Uncommon, cost: 5, attack: 5, health: 5)
            .When(Played.If(YouHaveLost(3, Units)), Summon(TerracottaGuard, 2)).WithAbilityName("Convicts in Armour")
            .Flavour("He emptied the prisons and filled the front."),

        Hero(130114, "Shang Yang", "商鞅", "Shāng Yāng", Infantry, Rare, cost: 3, attack: 1, health: 4).Adjutant()
            .When(TurnStarts.If(YouHaveAtMost(3, Units)), GainPoints(1)).WithAbilityName("The Pole at the South Gate")
            .Flavour("He paid fifty pieces of gold to whoever moved a pole. After that, everyone believed his laws."),

        Hero(130115, "Zhang Yi", "張儀", "Zhāng Yí", Infantry, Uncommon, cost: 3, attack: 2, health: 4)
            .When(Played, Debate(2)).WithAbilityName("Is My Tongue Still There?")
            .Says(new("I hardly raised my voice.", "For once... no answer.", "Alliances are cheap. Stand closer!", "Six hundred li of land, if you can out-talk me.",
                "Six hundred? I said six.") { DuelVictory = "My tongue is still there. Yours?" })
            .Flavour("They beat him almost to death. He asked his wife whether he still had his tongue."),

        Hero(130116, "Sima Cuo", "司馬錯", "Sīmǎ Cuò", Infantry, Uncommon, cost: 4, attack: 3, health: 4)
            .When(Played, GainPoints(1).And(GainPointsNextTurn(1))).WithAbilityName("The Stone Oxen Road")
            .Flavour("The king of Shu built a road for oxen that drop gold. Qin's army used it."),

        Hero(130117, "Wang Ben", "王賁", "Wáng Bēn", Engine, Rare, cost: 6, attack: 5, health: 6)
            .When(Played, Lay(Mire, turns: 4).On(AheadFar)).WithAbilityName("Drown the City")
            .Flavour("He turned a river, sat on a hill, and waited three months for the walls to melt."),

        Hero(130118, "Meng Ao", "蒙驁", "Méng Ào", Infantry, Common, cost: 4, attack: 4, health: 5)
            .Flavour("Seventy cities, and he walked to each of them."),

        Hero(130119, "Li Xin", "李信", "Lǐ Xìn", Cavalry, Uncommon, cost: 4, attack: 6, health: 4)
            .When(Played, Give(Rampage)).WithAbilityName("Two Hundred Thousand Will Do")
            .Flavour("They were not enough."),

        Hero(130120, "Xu Fu", "徐福", "Xú Fú", Infantry, Uncommon, cost: 3, attack: 1, health: 4).Adjutant()
            .When(Played, ShuffleIntoYourDeck(Volunteer, 3)).WithAbilityName("Three Thousand Children")
            .When(Dies, Heal(3).To(YourLeader))
            .Flavour("He sailed east for the herb of life and sent no letter."),

        Hero(130121, "Zhao Gao", "趙高", "Zhào Gāo", Infantry, Rare, cost: 4, attack: 3, health: 4)
            .When(Played, MoveLike(Engines, turns: 4).To(EnemyUnits), Give(Confusion, turns: 4).To(AllEnemies)).WithAbilityName("Calling a Deer a Horse")
            .Flavour("He led a deer into court and asked what it was. Wrong answers were noted."),

        Hero(130122, "Lady Xuan", "宣太后", "Xuān Tàihòu", Infantry, Rare, cost: 5, attack: 3, health: 5).Woman()
            .When(Played, Give(Captured, turns: 4).To(RandomEnemyUnit)).WithAbilityName("A Guest from the Steppe")
            .Flavour("She invited a king for a visit. It lasted thirty years and ended his kingdom."),
    ];
}
