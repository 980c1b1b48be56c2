using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>
/// Leaders who appear only in the stories, as opponents with one skill each, or in the lessons, without skills. In no pack and no deck.
/// </summary>
static class NpcLeaders
{
    public static readonly CardDraft[] Cards =
    [
        // Lessons
        Leader(198010, "Road Inspector", "巡路吏", "Xúnlù Lì", attack: 1, health: 5)
            .Says(new("Eleven, twelve. All here.", "I shall have to write this down.", "In pairs, please!", "You are three convicts short.", "Papers?"))
            .Flavour("He counts convicts by day and sheep by night, and never gets the same number twice."),

        Leader(198020, "Gate Captain", "守門尉", "Shǒumén Wèi", attack: 2, health: 7)
            .Says(new("Shut is shut.", "Somebody should oil that hinge.", "Drop the bar!", "Visiting hours are over.", "Who goes there?"))
            .Flavour("He has had the key since Tuesday."),

        Leader(198030, "Governor of Sishui", "泗水守", "Sìshuǐ Shǒu", attack: 2, health: 5)
            .Says(new("Order is restored.", "I shall report a small delay.", "Two thousand men, one step!", "A village constable, I hear?", "Must I do this myself?"))
            .Flavour("He has excellent manners, and two thousand men who have none."),

        // Night 1
        Leader(190010, "Zhang Han", "章邯", "Zhāng Hán", attack: 2, health: 16)
            .When(TurnStarts.Chance(50), Give(Armour, 1, turns: 2).To(RandomUnitOfYours)).WithAbilityName("Iron from the Tomb")
            .Says(new("The tomb can wait. They make good soldiers.", "I had asked for more time.", "Convicts to the front!", "You are not the first rebel this year.",
                "If I must."))
            .Flavour("He was building the emperor's tomb when the rebels came, so he gave the convicts spears."),

        Leader(190020, "Han Xin", "韓信", "Hán Xìn", attack: 2, health: 22)
            .When(TurnStarts, Strengthen(-1, turns: 2).To(RandomEnemyUnit)).WithAbilityName("Songs from Four Sides")
            .Says(new("Sing until it is light.", "One verse too few.", "Each side takes a verse.", "I once held a halberd for you.", "There is time."))
            .Flavour("He had stood guard before Xiang Yu's tent, and nobody had asked him in."),

        Leader(190030, "Guan Ying", "灌嬰", "Guàn Yīng", attack: 2, health: 22)
            .When(TurnStarts, Strengthen(1, turns: 1).To(RandomUnitOfYours)).WithAbilityName("Five Thousand Riders")
            .Says(new("Fish him out.", "He was twenty-eight. I was five thousand.", "Line the bank!", "You look tired.", "So that is what it feels like."))
            .Flavour("He used to sell silk. He still measures everything with his arm."),

        // Night 2
        Leader(190210, "Inspector Ping", "監平", "Jiān Píng", attack: 2, health: 16)
            .When(TurnStarts.Chance(35), Give(Held, turns: 2).To(RandomEnemyUnit)).WithAbilityName("A Rope for Each")
            .Says(new("Twenty-six. The others will follow.", "I have no form for this.", "Count them again!", "Your name is on my list.", "Hands out, please."))
            .Flavour("He had a list of everybody in the district. It got shorter every week."),

        // Night 3
        Leader(190310, "Peng Yue", "彭越", "Péng Yuè", attack: 2, health: 16)
            .When(TurnStarts.Chance(35), LockTheirPoints(1)).WithAbilityName("Whatever Isn't Nailed Down")
            .Says(new("Load the carts. The geese too.", "Ladles! Who counts on ladles?", "Half of you take the back!", "I only came for the grain.", "Put the kettle down, lady."))
            .Flavour("He fished in the marsh of Juye until people asked him to lead them. He made them come at sunrise."),

        Leader(190320, "Fan Kuai", "樊噲", "Fán Kuài", attack: 2, health: 18)
            .When(TurnStarts.Chance(35), Heal(1)).WithAbilityName("A Shoulder, Raw")
            .Says(new("One more tent.", "I'll go round it, then.", "Shields up, heads down!", "I've cut up bigger doors than this.", "I was told that it was empty."))
            .Flavour("He used to be a butcher. At Hong Gate they gave him a raw shoulder, and he thanked them."),

        // Night 4
        Leader(190410, "Jing Ke", "荊軻", "Jīng Kē", attack: 2, health: 9)
            .When(TurnStarts.Chance(50), Damage(1).To(TheirLeader)).WithAbilityName("The Last Corner of the Map")
            .Says(new("Tell Prince Dan that the table was in the way.", "I wanted you alive. That was the mistake.", "Round the pillar!", "Don't get up.",
                "I have come a long way for this."))
            .Flavour("He sang on the way to the river, and the whole escort wept. He had told them to wear white."),

        Leader(190420, "King Jia", "魏王假", "Wèi Wáng Jiǎ", attack: 1, health: 18)
            .When(TurnStarts, Heal(1).To(RandomUnitOfYours)).WithAbilityName("Twelve Gates")
            .Says(new("Now somebody sweep out the water.", "Has anybody seen my other shoe?", "Everybody up to the roofs!", "My walls are older than your name.",
                "We had expected you by road."))
            .Flavour("His town had the best walls under heaven. They were made of earth."),

        Leader(190430, "Hammer Man", "滄海力士", "Cānghǎi Lìshì", attack: 3, health: 14)
            .When(TurnStarts.Chance(50), Damage(1).To(RandomEnemyUnit)).WithAbilityName("A Hundred and Twenty Pounds")
            .Says(new("Which one was he?", "It was the second. He said the second.", "Mind your heads.", "I only throw once.", "Big carriage."))
            .Flavour("He was paid in advance, and bought his mother a cow."),

        // Night 5
        Leader(190510, "Xiang Yan", "項燕", "Xiàng Yān", attack: 2, health: 17)
            .When(TurnStarts.Chance(50), Strengthen(1, turns: 1).To(RandomUnitOfYours)).WithAbilityName("Shouts across the Ditch")
            .Says(new("Old woman!", "I should have looked round at noon.", "Louder! He's deaf.", "Are you coming out, or are you knitting?", "At last."))
            .Flavour("His son drank, his grandson broke pots, and all of them were generals."),

        // Night 6
        Leader(190610, "Zhang Jiao", "張角", "Zhāng Jiǎo", attack: 1, health: 12)
            .When(TurnStarts.Chance(50), Heal(1).To(AllAllies)).WithAbilityName("Ash and Water")
            .Says(new("The sky is yellow! Look up!", "Feed them. I could not.", "Tie your scarves!", "Have you come to be healed?", "You look hungry, too."))
            .Flavour("He healed people with ash in a cup of water. Many got well, for they had been thirsty."),

        Leader(190620, "Zhang Xiu", "張繡", "Zhāng Xiù", attack: 2, health: 15)
            .When(TurnStarts.Chance(50), Damage(1).To(RandomEnemyUnit)).WithAbilityName("Swords under the Hay")
            .Says(new("She is my aunt.", "Keep the town, then.", "Both gates!", "Did you sleep well?", "I was going to ask you the same."))
            .Flavour("He surrendered to Cao Cao twice. In between they had a talk about his aunt."),

        Leader(190630, "Yuan Shao", "袁紹", "Yuán Shào", attack: 2, health: 21)
            .When(TurnStarts.If(YouHave(3, Units)), Strengthen(1, turns: 1).To(RandomUnitOfYours)).WithAbilityName("Four Provinces")
            .Says(new("I was advised against this. You see!", "Whose advice was it? Whose?", "Let us discuss it once more.", "My family has served for four generations.", "I have ten men for each of yours."))
            .Flavour("He had the best advisers in the land, and locked up those who were right."),

        Leader(190640, "Zhou Yu", "周瑜", "Zhōu Yú", attack: 2, health: 16)
            .When(TurnEnds.Chance(50), Damage(1).To(RandomEnemyUnit)).WithAbilityName("Sparks")
            .Says(new("It is a warm night for December.", "You played one fewer wrong note than I.", "Now the torches.", "Somebody over there is out of tune.", "Under full sail."))
            .Flavour("He turned his head at every wrong note. Girls began to play them on purpose."),

        // Night 7
        Leader(190710, "Meng Huo", "孟獲", "Mèng Huò", attack: 2, health: 16)
            .When(TurnStarts.Chance(50), Give(Rattan, turns: 2).To(RandomUnitOfYours)).WithAbilityName("Half a Year in Oil")
            .Says(new("There! Now I'll let you go.", "That doesn't count.", "Mind the sparks!", "Six times is luck.", "This time I've slept well."))
            .Flavour("He was caught seven times. He can explain six of them."),

        // Night 8
        Leader(190810, "Meng Da", "孟達", "Mèng Dá", attack: 2, health: 14)
            .When(TurnEnds.Chance(50), Give(Shield).To(RandomUnitOfYours)).WithAbilityName("Three Rows of Palisades")
            .Says(new("You see? Thirty days.", "But the letter was so kind!", "Bring more planks!", "You are early.", "I had written you an answer."))
            .Flavour("He had changed sides three times, and each time somebody had written to him first."),

        Leader(190820, "Cao Shuang", "曹爽", "Cáo Shuǎng", attack: 1, health: 12)
            .When(TurnStarts.Chance(50), Strengthen(1, turns: 1).To(RandomUnitOfYours)).WithAbilityName("Brothers and Dogs")
            .Says(new("Now open the gate. I'm hungry.", "I only wanted to hunt.", "Brothers! To me!", "Somebody has locked us out.", "We thought you were ill."))
            .Flavour("His adviser told him to fight on. He thought about it all night, and then about breakfast."),
    ];
}
