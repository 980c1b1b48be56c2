using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Cards.Tokens;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>Wei takes what it needs: mounted archers, ambushes, turncoats, and plans that use the enemy's own strength.</summary>
static class Wei
{
    public static readonly CardDraft PangJuan = Hero(180125, "Pang Juan", "龐涓", "Páng Juān", Infantry, Common, cost: 4, attack: 4, health: 5)
        .Flavour("By torchlight he read what was carved in the tree: here dies Pang Juan.");

    public static readonly CardDraft[] Cards =
    [
        Leader(100491, "Cao Cao", "曹操", "Cáo Cāo", attack: 2, health: 21)
            .When(TurnEnds.If(FallenThisTurn(1)), ShuffleIntoYourDeck(Volunteer, 1).And(Draw(1))).WithAbilityName("Talent Above All")
            .WithFormations(Formations.LongSnake)
            .Says(new("Wine in hand, a song: how long is a life?", "The wind has changed. We go home laughing.", "Think of plums, and march!",
                "A hero! Bring him a cup before he falls.", "Ha! I was hoping you would ask.")
            {
                RankUp = "An old horse, a new hill. Pour the wine!", RankDown = "I laughed at Red Cliffs too.",
            })
            .Flavour("His soldiers were dying of thirst, so he told them about a plum orchard."),

        Leader(101141, "Sima Yi", "司馬懿", "Sīmǎ Yì", attack: 1, health: 15)
            .When(TurnEnds, Give(Shield).To(RandomUnitOfYours)).WithAbilityName("Patience")
            .WithFormations(Formations.Yoke)
            .Says(new("I only waited.", "He was dead, and he still made me run.", "Not yet. Not yet. Now.", "You first.",
                "I am old and deaf. What did you say?")
            {
                RankUp = "I was in no hurry, and here we are.", RankDown = "Good. Let them think so.",
            })
            .Flavour("They sent him a dress to shame him into battle. He tried it on and stayed inside."),

        // Soldiers
        Unit(180010, "Camp Farmers", "屯田兵", "Túntián Bīng", Spears, Common, cost: 1, attack: 1, health: 2)
            .When(TurnStarts.If(YouHave(4, Units)), Toughen(1))
            .Flavour("War in front, cabbage behind."),

        Unit(180011, "Wei Spearmen", "魏武卒", "Wèi Wǔzú", Spears, Common, cost: 3, attack: 3, health: 4)
            .Flavour("Three layers of armour, fifty arrows, a hundred li before noon."),

        Unit(180012, "Tunnel Diggers", "地道兵", "Dìdào Bīng", Infantry, Common, cost: 2, attack: 2, health: 2)
            .When(Played, Give(Ambush))
            .Flavour("Mind the carpet."),

        Unit(180013, "Tiger Guard", "虎衛軍", "Hǔwèi Jūn", Infantry, Uncommon, cost: 4, attack: 3, health: 5)
            .When(Hurt, ChangeAttack(1))
            .Flavour("They sleep standing up, facing the door."),

        Unit(180014, "Spies", "細作", "Xìzuò", Infantry, Common, cost: 2, attack: 0, health: 1)
            .When(Played, JoinTheirHand(), LockYourPoints(2)).WithAbilityName("A Gift with a Hook")
            .WithAbilityText("This card goes to the opponent's hand, unless it has been played before. Whoever then has it gets 2 points less in their next turn.")
            .Flavour("The new cook makes excellent dumplings and asks many questions."),

        Unit(180015, "Turncoats", "降卒", "Xiángzú", Archers, Common, cost: 3, attack: 2, health: 3)
            .When(Played.If(TheyHave(3, Units)), Buff(1, 1))
            .Flavour("They keep both flags folded in the same pocket."),

        Unit(180016, "Bandit Hunters", "捕盜", "Bǔdào", Infantry, Common, cost: 3, attack: 2, health: 4)
            .When(Attacks, Give(Silenced).To(ItsOpponentUnit))
            .Flavour("It takes one, they say, and they should know."),

        Unit(180017, "Letter Forgers", "偽書匠", "Wěishū Jiàng", Infantry, Common, cost: 2, attack: 1, health: 2)
            .When(Played, Discard().To(RandomFromTheirDeck(2)))
            .Flavour("The general's own hand. Almost."),

        Unit(180018, "Battlefield Looters", "拾遺隊", "Shíyí Duì", Infantry, Common, cost: 2, attack: 2, health: 3)
            .When(TurnEnds.If(FallenThisTurn(2)), GainPointsNextTurn(1)).WithAbilityName("Boots First")
            .Flavour("Boots first. Boots are always first."),

        Unit(180020, "Tiger and Leopard Riders", "虎豹騎", "Hǔbào Qí", Cavalry, Uncommon, cost: 5, attack: 5, health: 4)
            .When(Attacks.If(YouHave(2, Riders)), Strengthen(2, turns: 1))
            .Flavour("To join as a private, you must first have led a hundred."),

        Unit(180021, "Wei Light Horse", "魏輕騎", "Wèi Qīngqí", Cavalry, Common, cost: 3, attack: 3, health: 3)
            .Flavour("They have a map of every hen house north of the river."),

        Unit(180030, "Wuhuan Riders", "烏桓突騎", "Wūhuán Tūqí", MountedArchers, Common, cost: 3, attack: 2, health: 2)
            .When(Played, ShootLike(FootArchers))
            .Flavour("Their saddles are warmer than our beds."),

        Unit(180031, "Steppe Archers", "胡騎射", "Hú Qíshè", MountedArchers, Common, cost: 2, attack: 2, health: 2)
            .Flavour("They win while riding away."),

        Unit(180032, "Parthian Shots", "回馬弓", "Huímǎ Gōng", MountedArchers, Uncommon, cost: 4, attack: 3, health: 4)
            .When(Attacks, Strengthen(-1, turns: 2).To(ItsOpponentUnit))
            .Flavour("Never chase a man who looks over his shoulder and smiles."),

        Unit(180033, "Wei Archers", "魏弓手", "Wèi Gōngshǒu", Archers, Common, cost: 3, attack: 2, health: 3)
            .Flavour("Paid by the hit."),

        Unit(180040, "Thunder Carts", "霹靂車", "Pīlì Chē", Engine, Uncommon, cost: 5, attack: 4, health: 4)
            .When(Played, Blast(2, Around, 1).To(RandomEnemyUnit))
            .Flavour("At Guandu the towers were tall. Then they were not."),

        // Heroes
        PangJuan,

        Hero(180110, "Xiahou Dun", "夏侯惇", "Xiàhóu Dūn", Cavalry, Rare, cost: 4, attack: 4, health: 4)
            .When(Hurt.Once, ConvertHealthToAttack(1)).WithAbilityName("A Gift from My Parents")
            .Flavour("The arrow took his eye. He took it back, and swallowed it."),

        Hero(180111, "Xiahou Yuan", "夏侯淵", "Xiàhóu Yuān", MountedArchers, Uncommon, cost: 4, attack: 3, health: 4)
            .When(Played, ActAgain()).WithAbilityName("Three Days, Five Hundred Li")
            .WithAbilityText("This unit may act at once.")
            .Flavour("By the time you hear of him, he is behind you."),

        Hero(180112, "Zhang Liao", "張遼", "Zhāng Liáo", Cavalry, Epic, cost: 6, attack: 5, health: 5)
            .When(Attacks, Strengthen(-2, turns: 2).To(EnemyUnits)).WithAbilityName("Eight Hundred at the Ford")
            .Flavour("In the south they say his name to make children stop crying."),

        Hero(180113, "Xu Chu", "許褚", "Xǔ Chǔ", Infantry, Uncommon, cost: 5, attack: 5, health: 5)
            .When(Played, Duel(2)).WithAbilityName("The Naked Tiger")
            .Says(new("Hot work. Where is my shirt?", "Only... a hundred rounds...", "Behind me, all of you!", "Take off that armour. It only slows you down.",
                "Good. I was getting cold.") { DuelVictory = "Anybody else? I am barely warm." })
            .Flavour("He fought a hundred rounds, took off his armour, and fought a hundred more."),

        Hero(180114, "Dian Wei", "典韋", "Diǎn Wéi", Infantry, Rare, cost: 5, attack: 4, health: 5)
            .When(Played, Give(Guard))
            .When(Dies, Damage(2).To(EnemyUnitsIn(Around))).WithAbilityName("The Gate at Wancheng")
            .Flavour("He held the gate with two halberds, then with two enemies."),

        Hero(180115, "Guo Jia", "郭嘉", "Guō Jiā", Infantry, Rare, cost: 3, attack: 1, health: 3).Adjutant()
            .When(Played, Draw(1).And(LockTheirPoints(1)), Give(Silenced, turns: 2).To(EnemyUnits)).WithAbilityName("Ten Reasons for Victory")
            .Flavour("He planned the last campaign from his deathbed. It went as he had written."),

        Hero(180116, "Xun Yu", "荀彧", "Xún Yù", Infantry, Uncommon, cost: 3, attack: 1, health: 5).Adjutant()
            .When(TurnStarts, Cure().To(AllAllies))
            .Flavour("Wherever he sat, the room smelled of incense for three days."),

        Hero(180117, "Jia Xu", "賈詡", "Jiǎ Xǔ", Infantry, Rare, cost: 4, attack: 2, health: 4)
            .When(Played, TurnOnEachOther().To(RandomEnemyUnits(2))).WithAbilityName("A Letter with Blots")
            .Flavour("He changed masters four times and was never once on the losing side."),

        Hero(180118, "Cai Wenji", "蔡文姬", "Cài Wénjī", Infantry, Uncommon, cost: 3, attack: 0, health: 4).Woman().Adjutant()
            .When(TurnEnds, Heal(1).To(YourOtherUnits)).WithAbilityName("Eighteen Songs of a Flute")
            .Flavour("She wrote down four hundred burnt books from memory."),

        Hero(180119, "Zhen Ji", "甄姬", "Zhēn Jī", Infantry, Rare, cost: 4, attack: 2, health: 4).Woman()
            .When(Played, Give(Charm, turns: 2).To(AnEnemyUnit)).WithAbilityName("Goddess of the Luo")
            .Flavour("A poem says she moved like a startled swan. The poet was her brother-in-law."),

        Hero(180120, "Xu Huang", "徐晃", "Xú Huǎng", Infantry, Common, cost: 4, attack: 4, health: 4)
            .When(Played.If(TheirLeaderHasAtMost(12)), Buff(1, 1))
            .Flavour("He greeted his old friend across the field, then put a price on his head."),

        Hero(180121, "Wu Qi", "吳起", "Wú Qǐ", Spears, Rare, cost: 5, attack: 4, health: 6)
            .When(TurnEnds, Toughen(1).To(YourUnitsIn(Adjacent))).WithAbilityName("The Shared Rice Bowl")
            .Flavour("He never lost a battle, and never won a friend at court."),

        Hero(180123, "Yang Xiu", "楊修", "Yáng Xiū", Infantry, Uncommon, cost: 3, attack: 1, health: 4)
            .When(Played, DrawForEach(Riders)).WithAbilityName("Chicken Ribs")
            .Flavour("He guessed the password's meaning and packed early. That was the mistake."),

        Hero(180122, "Lord Xinling", "信陵君", "Xìnlíng Jūn", Cavalry, Uncommon, cost: 4, attack: 3, health: 3)
            .When(Played, StealToHand().To(RandomFromTheirHand(1))).WithAbilityName("The Stolen Tally")
            .Flavour("Half a tiger of bronze, and a hundred thousand men were his."),
    ];
}
