using static Morvesk.Content.Data.Lessons.Phrases;

namespace Morvesk.Content.Data.Lessons;

/// <summary>The second lesson: archers, riders, the far edge, and skills.</summary>
static class ShutGate
{
    const int LiuBang = 100171, Captain = 198020;

    const int Archers = 102, Riders = 103, ZhongliMo = 104, EnemyCaptain = 201, EnemySpears = 202;

    public static readonly Lesson Lesson = new(2)
    {
        Player = new(LiuBang, [(1, 4), (2, 3)], "Han Archers, Chu Lancers, Zhongli Mo, Han Swordsmen, Han Spearmen, Han Swordsmen", "Han Spearmen", 2, 4, 5, 6),
        Opponent = new(Captain, [(2, 0), (2, 1)], "Hired Spears", "Militia", 1, 1, 2),
        Script =
        [
            LeaderSays("Our own town, and its gate is shut. The captain is new.", BoardHighlight.TheirHome),
            Shoot(Archers, 2, 1, "Archers hit from afar, and few strike back."),
            PlayCard(Riders, 3, 3, "Riders don't wait for their next turn..."),
            Move(Riders, 3, 1, "...off they go."),
            EndTurn("End your turn."),
            .. OpponentTurn(Move(EnemySpears, 2, 2)),
            Move(Riders, 3, 0, "Break through, as only riders can: they return to your deck, and the captain loses 2 health."),
            PlayCardNeedingTarget(ZhongliMo, 3, 3, "Some bring a skill. Zhongli Mo shoots as soon as he arrives..."),
            ChooseTarget(EnemyCaptain, 2, 0, "...at your target. Tap the captain."),
            LeaderSays("Hold a card, or a man on the board, to read what they can do.", picture: "lesson_card"),
            LeaderSays("This is an archer's reach. Each kind has its own, enemies too. Now, open that gate!", picture: "lesson_reach"),
            PlayFreely(),
        ],
    };
}
