using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Cards.Tokens;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Han stands together: spears and infantry that heal, guard and call one another, and advisers who draw cards.</summary>
static class Han
{
    static readonly CardDraft ZhangFei = Hero(120112, "Zhang Fei", "張飛", "Zhāng Fēi", Spears, Rare, cost: 5, attack: 5, health: 6)
        .When(Played, PushBack(2, collisionDamage: 1).To(EnemyUnitsIn(AheadFar))).WithAbilityName("Roar at Long Slope")
        .Flavour("He shouted once across the bridge. Three ranks remembered something at home.");

    static readonly CardDraft GuanYu = Hero(120111, "Guan Yu", "關羽", "Guān Yǔ", Cavalry, Epic, cost: 6, attack: 6, health: 6)
        .When(Played, Fetch(ZhangFei)).WithAbilityName("Oath of the Peach Garden")
        .When(Attacks.If(OnYourBoard(ZhangFei)), Strengthen(2, turns: 1))
        .Flavour("The wine was still warm when he came back.");

    static readonly CardDraft LiuBei = Hero(120110, "Liu Bei", "劉備", "Liú Bèi", Infantry, Epic, cost: 4, attack: 3, health: 5)
        .When(Played, Give(Oath).And(Buff(1, 1)).To(YourOtherUnits)).WithAbilityName("Brothers in All but Name")
        .Flavour("He sold straw shoes and dreamed of a carriage with a feathered roof.");

    public static readonly CardDraft[] Cards =
    [
        Leader(100171, "Liu Bang", "劉邦", "Liú Bāng", attack: 2, health: 17)
            .When(YourUnitArrives.If(YourLeaderHasAtMost(16)), Heal(1)).WithAbilityName("Great Wind")
            .WithFormations(Formations.FishScale)
            .Says(new("I plan worse than Zhang Liang, feed worse than Xiao He, fight worse than Han Xin. I use all three.",
                "So much for the banquet.", "Everyone in place? Then so am I.", "Let us be quick. The wine is open.", "Must it be me?")
            {
                RankUp = "Me, a village constable! Pour for everyone.", RankDown = "I have run from better places than this.",
            })
            .Flavour("He arrived at the feast with no money and took the seat of honour."),

        Leader(100321, "Zhuge Liang", "諸葛亮", "Zhūgě Liàng", attack: 1, health: 16)
            .When(BattleBegins, Summon(WoodenOx)).WithAbilityName("Wooden Ox")
            .When(TurnEnds.If(PointsLeft(1)), Damage(1).To(RandomEnemyUnits(2))).WithAbilityName("Lamp in the Straw Hut")
            .WithFormations(Formations.EightGates)
            .Says(new("The east wind came. I merely invited it.", "I have done what a man can do.", "Open the eight gates.",
                "I brought a chair and a fan. That will do.", "Shall we talk first?")
            {
                RankUp = "It went as I wrote it down last spring.", RankDown = "One lamp is out. I have oil for many more.",
            })
            .Flavour("He knew the world would be split in three before he left his garden."),

        // Soldiers
        Unit(120010, "Village Volunteers", "鄉勇", "Xiāngyǒng", Spears, Common, cost: 1, attack: 1, health: 2)
            .When(Dies, Heal(1).To(YourLeader))
            .Flavour("They came with rakes and left with a song about themselves."),

        Unit(120011, "Han Spearmen", "漢槍兵", "Hàn Qiāngbīng", Spears, Common, cost: 2, attack: 2, health: 4)
            .Flavour("Shoulder to shoulder, and rice at sunset."),

        Unit(120012, "Shield Brothers", "盾兄弟", "Dùn Xiōngdì", Infantry, Common, cost: 2, attack: 1, health: 4)
            .When(Played, Give(Guard))
            .Flavour("Whatever flies at the old man hits one of them first."),

        Unit(120013, "Han Swordsmen", "漢劍士", "Hàn Jiànshì", Infantry, Common, cost: 3, attack: 3, health: 4)
            .Flavour("Farmers in spring, soldiers in autumn, hungry in winter."),

        Unit(120014, "Field Physicians", "軍醫", "Jūnyī", Infantry, Common, cost: 2, attack: 0, health: 3)
            .When(Played, HealAndCure(3).To(AnAlly))
            .Flavour("The medicine is bitter. The patients are worse."),

        Unit(120015, "White Feather Guard", "白毦兵", "Bái'ěr Bīng", Spears, Uncommon, cost: 4, attack: 3, health: 5)
            .When(AllyArrives, Toughen(1))
            .Flavour("They have never lost a standard, nor a bet about it."),

        Unit(120016, "Grain Porters", "運糧隊", "Yùnliáng Duì", Infantry, Common, cost: 2, attack: 2, health: 2)
            .When(Played, GainPointsNextTurn(1)).WithAbilityName("Rice on the Road")
            .Flavour("Armies march on rice, and rice marches on these."),

        Unit(120017, "Sworn Band", "結義隊", "Jiéyì Duì", Infantry, Uncommon, cost: 3, attack: 2, health: 3)
            .When(Played.If(YouHave(3, SpearmenAndInfantry)), Buff(1, 1).And(Give(Oath)).To(YourUnits.Except(Sworn)))
            .Flavour("Born on different days, but ready to die on the same one."),

        Unit(120018, "Plank Road Builders", "棧道工", "Zhàndào Gōng", Infantry, Uncommon, cost: 3, attack: 2, health: 4)
            .When(Played, Lay(Palisade, turns: 6, strength: 2).On(AheadWide)).WithAbilityName("Repair the Plank Road")
            .Flavour("Everyone watched them hammer. Nobody watched the other road."),

        Unit(120019, "Herb Women", "採藥女", "Cǎiyào Nǚ", Infantry, Common, cost: 3, attack: 1, health: 4).Woman()
            .When(Played, HealForEach(Spearmen).To(YourOtherUnits))
            .Flavour("They know which root heals, which one kills, and who asked for which."),

        Unit(120020, "Han Scouts", "漢斥候", "Hàn Chìhòu", Cavalry, Common, cost: 2, attack: 1, health: 3)
            .When(BeingPlayed, Reveal())
            .When(BreaksThrough, Draw(1))
            .Flavour("They count fires at night and divide by two."),

        Unit(120021, "Border Riders", "邊騎", "Biānqí", MountedArchers, Common, cost: 3, attack: 2, health: 3)
            .Flavour("The steppe taught them, and charged a high price."),

        Unit(120030, "Repeating Crossbows", "連弩手", "Liánnǔ Shǒu", Archers, Uncommon, cost: 4, attack: 2, health: 3)
            .When(Played, Give(Volley, 1))
            .Flavour("Ten bolts in the time it takes to regret one."),

        Unit(120031, "Han Archers", "漢弓手", "Hàn Gōngshǒu", Archers, Common, cost: 2, attack: 2, health: 1)
            .Flavour("Aim for the hat."),

        Unit(120040, "Ox Caravan", "木牛流馬", "Mùniú Liúmǎ", Engine, Uncommon, cost: 4, attack: 1, health: 4)
            .When(Played, Summon(WoodenOx))
            .When(TurnEnds, Heal(1).To(RandomUnitOfYours))
            .Flavour("Wooden oxen do not drink, do not argue, and only turn left."),

        // Heroes
        LiuBei,
        GuanYu,
        ZhangFei,

        Hero(120113, "Zhao Yun", "趙雲", "Zhào Yún", Cavalry, Epic, cost: 5, attack: 4, health: 5)
            .When(Played, Give(Charge).And(Give(Shield))).WithAbilityName("Seven Times In and Out")
            .When(Hurt.Once, Heal(3))
            .Flavour("He fought through an army with a child asleep under his armour."),

        Hero(120114, "Huang Zhong", "黃忠", "Huáng Zhōng", Archers, Rare, cost: 4, attack: 4, health: 2)
            .When(Hurt, Give(Veteran))
            .When(TurnStarts.If(ThisHas(Seasoned)), Damage(1).To(RandomEnemyUnit)).WithAbilityName("Arrows Left")
            .Flavour("Call him old once more. He has arrows left."),

        Hero(120115, "Ma Chao", "馬超", "Mǎ Chāo", Cavalry, Rare, cost: 5, attack: 5, health: 5)
            .When(Attacks, Damage(1).To(EnemyUnitsIn(Beside)))
            .Flavour("Cao Cao cut off his own beard to get away from him."),

        Hero(120116, "Han Xin", "韓信", "Hán Xìn", Infantry, Epic, cost: 6, attack: 5, health: 6)
            .When(Played, ActAgain().To(YourOtherUnits)).WithAbilityName("The More, the Better")
            .WithFormations(Formations.BackToTheRiver)
            .Flavour("With the river behind them, ten thousand men forgot how to run."),

        Hero(120117, "Zhang Liang", "張良", "Zhāng Liáng", Infantry, Rare, cost: 4, attack: 2, health: 5)
            .When(Played, Draw(2)).Combo(Draw(3)).WithAbilityName("Plans from a Curtained Tent")
            .Flavour("He picked up an old man's shoe and got a book that won an empire."),

        Hero(120118, "Xiao He", "蕭何", "Xiāo Hé", Infantry, Rare, cost: 3, attack: 1, health: 4).Adjutant()
            .When(Played, Give(Supply, 1)).WithAbilityName("The Full Granary")
            .When(Dies, TakeToHand().To(RandomFromYourDeck(1)))
            .Flavour("He ran after Han Xin by moonlight and brought back an army in one man."),

        Hero(120119, "Fan Kuai", "樊噲", "Fán Kuài", Infantry, Uncommon, cost: 4, attack: 4, health: 5)
            .When(Played, Give(Taunt))
            .Flavour("He walked into the feast, ate a raw shoulder of pork from his shield, and asked for more."),

        Hero(120120, "Chen Ping", "陳平", "Chén Píng", Infantry, Uncommon, cost: 4, attack: 2, health: 4)
            .When(Played, ReturnToDeck().To(AnEnemyUnit)).WithAbilityName("Rumour of Gold")
            .Flavour("Forty thousand pounds of gold, and no receipt."),

        Hero(120121, "Pang Tong", "龐統", "Páng Tǒng", Infantry, Rare, cost: 4, attack: 2, health: 4)
            .When(Played, Give(Held, turns: 4).To(RandomEnemyUnits(2))).WithAbilityName("Linked Ships")
            .Flavour("The Young Phoenix looked like a sparrow after rain."),

        Hero(120122, "Jiang Wei", "姜維", "Jiāng Wéi", Spears, Uncommon, cost: 4, attack: 3, health: 5)
            .When(Played.If(CardsPlayedThisTurn(1)), Draw(1))
            .Flavour("He carried his teacher's lamp up the mountain nine times."),

        Hero(120123, "Lu Zhi", "呂雉", "Lǚ Zhì", Infantry, Uncommon, cost: 3, attack: 2, health: 3).Woman()
            .When(Played.If(YouHave(2, Units)), Destroy().To(AnotherOfYours), Draw(2)).WithAbilityName("A Cold Heart")
            .Flavour("Her husband won the empire. She kept it."),

        Hero(120128, "Guan Ping", "關平", "Guān Píng", Spears, Common, cost: 3, attack: 3, health: 4)
            .When(Played.If(InYourTrash(GuanYu)), Buff(2, 2))
            .Flavour("He carried his father's blade until it was his."),

        Hero(120129, "Guan Ying", "灌嬰", "Guàn Yīng", Cavalry, Uncommon, cost: 4, attack: 4, health: 4)
            .When(Played.If(OnTheirBoard(Chu.XiangYu)), Buff(2, 1)).WithAbilityName("The Hunt to Wujiang")
            .Flavour("A silk merchant who learned to ride, and then to hunt a king."),

        Hero(120130, "Li Guang", "李廣", "Lǐ Guǎng", MountedArchers, Rare, cost: 5, attack: 4, health: 5)
            .When(DealsDamage, Give(Paralysis, turns: 2).To(ItsOpponentUnit)).WithAbilityName("The Arrow in the Stone")
            .Flavour("He took a rock for a tiger and shot it through. By daylight he could not do it again."),

        Hero(120125, "Ji Xin", "紀信", "Jì Xìn", Infantry, Common, cost: 2, attack: 1, health: 4).Adjutant()
            .When(Played, SwapPlaces().To(YourLeader), Give(Taunt)).WithAbilityName("In the King's Carriage")
            .Flavour("He put on the king's robe and drove out to surrender. The king left by the other gate."),

        Hero(120126, "Wei Yan", "魏延", "Wèi Yán", Spears, Uncommon, cost: 5, attack: 4, health: 5)
            .When(Played, StrengthenForEach(Spearmen).To(This))
            .Flavour("He had a bone in the back of his skull that meant trouble, and a plan that was never tried."),

        Hero(120127, "Lu Jia", "陸賈", "Lù Jiǎ", Infantry, Uncommon, cost: 3, attack: 1, health: 4).Adjutant()
            .When(Played, ChangeCost(-1).To(YourHand)).WithAbilityName("Out of the Saddle")
            .Flavour("Can you rule the empire from the saddle as well, my lord?"),

        Hero(120124, "Huo Qubing", "霍去病", "Huò Qùbìng", MountedArchers, Rare, cost: 5, attack: 4, health: 5)
            .When(BreaksThrough, GainPoints(2))
            .When(AllyArrives.If(TriggeredBy(Riders)), ActAgain().To(This))
            .Flavour("He had no use for a house while the border had no peace."),
    ];
}
