namespace Morvesk.Content.Texts.Words;

/// <summary>Texts about the end of a battle and its rewards.</summary>
static class ResultTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // The last banner: why it is over
        ("DEAD_WIN", "{1} fell to {0}!"),
        ("DEAD_LOSE", "{0} fell to {1}."),
        ("OTHER_WIN", "{0} has won!"),
        ("OTHER_LOSE", "{0} has won."),
        ("RETIRE_WIN", "Your opponent has left the field."),
        ("RETIRE_LOSE", "{0} has left the field."),
        ("DECKOUT_WIN", "Your opponent has no card left to draw."),
        ("DECKOUT_LOSE", "You have no card left to draw."),
        ("MAX_TURN_WIN", "The last turn is over, and the day is yours."),
        ("MAX_TURN_LOSE", "The last turn is over, and the day is lost."),
        ("PUZZLE_LOSE", "Your turn is over, and {0} is still standing."),

        // Points and rank
        ("RESULT_NOWPOINT", "{0} pt"),
        ("RESULT_POINT_ADD", "+{0}"),
        ("RESULT_NEXTPOINT", "{0} to the next rank"),
        ("RESULT_WIN_COUNT", "{0} wins in a row"),
        ("RESULT_WINBONUS", "Winning streak"),
        ("RESULT_DIFFERENCE_BONUS", "Strong opponent"),
        ("RESULT_MASTER_POINT", "Master points in all"),
        ("RESULT_STAGE", "Battle {0}"),
        ("RESULT_UPRANK", "Win {1} of {0} battles"),
        ("RESULT_PROMOTIONS_RANKTEXT", "{0}"),
        ("RESULT_PUZZLE_LOST", "You have one turn to bring down the leader."),
        ("RESULT_NEW_CPUBATTLE", "New opponent: {0}"),

        // Where to go from here
        ("RESULT_ONEMORE_BATTLE", "Again"),
        ("RESULT_HOME", "Back"),
        ("RESULT_BACK_ROOM", "To the room"),
        ("RESULT_NEXT", "Go on"),
        ("RESULT_SCENARIO", "To the story"),
    ];
}
