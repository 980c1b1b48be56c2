using Morvesk.Content.Data.Computer;
using static Morvesk.Content.Data.Lessons.Phrases;

namespace Morvesk.Content.Data.Lessons;

/// <summary>The third lesson: a formation, and then a real fight with the cards of "Village Feast", which are the player's own.</summary>
static class Sishui
{
    const int LiuBang = 100171, Governor = 198030;

    public static readonly Lesson Lesson = new(3)
    {
        HandSize = 3, FormationsPerTurn = 1, PlayStyleId = PlayStyle.Merciful,
        Player = new(LiuBang, [(2, 4), (1, 3), (2, 3)],
            "Han Spearmen, Han Swordsmen, Han Scouts, Shield Brothers, Han Archers, Han Swordsmen, Grain Porters, Guan Ping, Border Riders",
            "Village Volunteers, Caravan Guard, Han Spearmen, Han Archers, Han Scouts, Shield Brothers, Guan Ping, Grain Porters", 2, 3, 4, 5, 6),
        Opponent = new(Governor, [(2, 0), (2, 1), (3, 1)], "Hired Spears, Militia", "Qin Conscripts, Militia", 1, 2),
        Script =
        [
            LeaderSays("Those two stand as the book says: one before me, one at his side.", BoardHighlight.OwnHalf, "lesson_formation"),
            OpenFormations("That makes a formation."),
            UseFormation("Fish Scale: one more attack and health for your two men."),
            LeaderSays("The governor himself. Send men, not me: if I fall, we lose.", BoardHighlight.TheirHome),
            PlayFreely(),
            AnnouncePresent(),
        ],
    };
}
