using staticdata;

namespace Morvesk.Content.Texts.Guidance;

/// <summary>Words that the stories explain when the player taps them. In a story file they stand in square brackets.</summary>
static class Glossary
{
    static readonly (string Word, string Text)[] Words =
    [
        ("Chu", "The great kingdom of the south, on the river Yangtze. Its lancers were feared from the mountains to the sea."),
        ("Han", "First a poor land behind the mountains, given to Liu Bang so that he would be forgotten. Then the name of an empire."),
        ("Qin", "The kingdom of the west that swallowed all others and made the first empire. It lasted fifteen years."),
        ("Wei", "The kingdom of the north in the time of the Three Kingdoms, founded on the armies of Cao Cao."),
        ("Shu", "The kingdom of the west in the time of the Three Kingdoms, high behind its mountains. Liu Bei ruled it."),
        ("Wu", "The kingdom of the south-east in the time of the Three Kingdoms, at home on the water. The Sun family ruled it."),
        ("Hegemon", "The first among kings. He is not the emperor, but nobody marches without asking him."),
        ("Mandate of heaven", "The right to rule. Heaven gives it to the just, and takes it away with floods, hunger and lost battles."),
        ("Red Cliffs", "The place on the Yangtze where a small fleet with fire ships burnt a great one, when the wind turned."),
        ("Gaixia", "The last camp of Xiang Yu. At night he heard songs of his homeland from all sides, and thought that it had fallen."),
        ("Hong Gate", "Where Xiang Yu gave a feast for Liu Bang. The sword dance at the table was meant to kill him."),
        ("Peach garden", "Where Liu Bei, Guan Yu and Zhang Fei swore to be brothers, and to die on the same day."),
        ("Li", "A distance: as far as one walks while a pot of tea cools, about half a kilometre."),
        ("Yellow Turbans", "Farmers who had nothing left to lose, and rose against the Han with yellow cloth around their heads."),
        ("Strategist", "Somebody who wins battles in a tent. Most of them carry a fan, and few of them a sword."),
        ("Tiger tally", "A bronze tiger in two halves. One lies with the king, one with the general: only together do they move an army."),
        ("Art of War", "Thirteen short chapters by Sun Tzu. The best victory, it says, is the one without a battle."),
        ("Thirty-six stratagems", "Old tricks with fine names. The last one is the most honest: run."),
        ("Fire ship", "An old boat full of straw and oil. It is set on fire and sent among the enemy's ships."),
        ("Beacon", "A fire on a tower. It tells the next tower that riders are coming, faster than any rider."),
        ("Ring", "A ring of jade with a gap is called jue. So is making up your mind."),
        ("Julu", "A walled town in the north. Zhang Han lay before it with the army of Qin, and the other kings came only to look."),
        ("Xianyang", "The capital of Qin. Whoever got there first was to be king of the country around it."),
    ];

    public static StoryTips[] All =>
    [
        .. Words.Select((word, index) => new StoryTips
        {
            ID = index + 1, tips_id = index + 1, kanji = word.Word, description = word.Text, description_eng = word.Text, setsumei = word.Text,
        }),
    ];
}
