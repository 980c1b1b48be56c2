using static Morvesk.Content.Data.Lessons.Phrases;

namespace Morvesk.Content.Data.Lessons;

/// <summary>The first lesson: strike, call a unit, end the turn, go on.</summary>
static class NightRoad
{
    const int LiuBang = 100171, Inspector = 198010;

    const int Swordsmen = 102, Spearmen = 103, EnemyMilitia = 203;

    public static readonly Lesson Lesson = new(1)
    {
        Player = new(LiuBang, [(1, 4), (2, 3)], "Han Swordsmen, Han Spearmen, Han Swordsmen, Han Spearmen, Han Swordsmen", "Han Spearmen", 2, 3, 4, 5, 6),
        Opponent = new(Inspector, [(2, 0), (2, 2)], "", "Militia", 1),
        Script =
        [
            LeaderSays("That man is counting our heads. When he falls, we win.", BoardHighlight.TheirHome),
            Attack(Swordsmen, 2, 2, "Drag your swordsmen onto the guard."),
            PlayCard(Spearmen, 3, 3, "They take his place. Drag a card to the board: it costs points, shown as lanterns."),
            EndTurn("Men who arrived or acted must rest. End your turn for a card and more points."),
            .. OpponentTurn(PlayCard(EnemyMilitia, 3, 0)),
            LeaderSays("Cards can go as far as your foremost man stood when your turn began.", BoardHighlight.OwnHalf),
            Move(Swordsmen, 2, 1, "Go up to the inspector. While you drag, jade shows where you can go."),
            LeaderSays("The rest is yours. Drag, or tap the target twice. Bring him down!", BoardHighlight.TheirHome, "lesson_fight"),
            PlayFreely(),
        ],
    };
}
