namespace Morvesk.Content.Texts.Words;

/// <summary>Texts before a battle: opponents, rooms, friends, and the stories of solo play.</summary>
static class MatchTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // Against the computer
        ("TITLE_FREEBATTLE_SELECTENEMY", "Choose your opponent"),
        ("BOARD_SIZE_S", "Small field"),
        ("BOARD_SIZE_M", "Medium field"),
        ("BOARD_SIZE_L", "Large field"),

        // Story
        ("TITLE_STORY", "Story"),
        ("SINGLE_LEADER_SELECT_TITLE", "Whose story?"),
        ("SINGLE_STORY_OPEN_SCENARIO_MESSAGE", "The story of {0} is open."),
        ("SINGLE_STORY_OPEN_SCENARIO_TELOP", "The road goes on"),
        ("STORY_MENU_COUNT", "Stage {0}"),

        // Against people
        ("MATCHING_TITLE_SERIES", "Promotion series"),
        ("MATCHING_SEARCH", "Looking for an opponent"),
        ("MATCHING_LIMIT", "If nobody comes in time, the computer plays."),
        ("MATCHING_NO_LIMIT", "In a series you wait for a person."),
        ("MATCHING_ALONE", "Nobody else is here, so the computer plays."),
        ("MATCHING_COMPUTER", "The computer steps in"),
        ("MATCHING_END", "An opponent is here!"),
        ("MATCHING_BEGINS", "The battle begins."),
        ("BUTTON_ROOMMATCH", "Room battle"),
        ("MULTI_ROOM_ID", "Room {0}"),
        ("MULTI_ROOM_URL_CONTENT",
            // No apostrophe: somebody may paste all of this into a terminal, which would wait for the second one.
            "Meet me on the field of Morvesk! Open a terminal in the game folder, and paste this line:\n{0}\n"
            + "On Windows, change ./play to .\\play.cmd. If permission is denied, change it to bash play.\n"
            + "No game yet? Ask me for the folder, and install the .NET SDK, 10 or later: dotnet.microsoft.com/download\n"
            + "Already playing on this server? Tap Versus, Room battle, Enter a room, and type the number at the end of the line."),
        ("ROOM_SERVER_INSIDE",
            "Friends on other machines can't join yet. Close the game, type ./serve, and ./play in a second terminal. Or start the game with the line that they send you."),
        ("ROOM_OTHER_LEFT", "Your opponent has left."),
        ("ROOM_LINE_LOST", "Your connection was lost."),
        ("ROOM_SPEAK_IN_BATTLE", "In battle, tap your own face to say more."),
        ("ROOM_TELL_NUMBER", "Tell a friend the number {0}"),
        ("ROOM_NOBODY_COMES", "Friends on other machines can't join yet"),
        ("ROOM_WAITING_PLAYER", "Waiting"),
        ("ROOM_IN_PREPARATION", "Getting ready"),
        ("ROOM_READY", "Ready"),
        ("ROOM_WIN_COUNT", "{0} won here"),

        // How a battle that was cut off has ended
        ("LAST_BATTLE_WON", "You won it."),
        ("LAST_BATTLE_LOST", "It counts as lost."),
        ("LAST_BATTLE_VOID", "It does not count."),

        // Friends and past opponents
        ("TITLE_FRIEND_LIST", "Friends"),
        ("TITLE_MATCH_LIST", "Past opponents"),
        ("FRIEND_MEET", "To play together, open a room under Versus and tap Invite."),
        ("FRIEND_LOGINTIME_M", "{0:0 min ago;;just now}"),
        ("FRIEND_LOGINTIME_H", "{0} h ago"),
        ("FRIEND_LOGINTIME_D", "{0} d ago"),
        ("MATCH_TYPE_FREE", "Player battle"),
        ("MATCH_TYPE_RANK", "Ranked battle"),
        ("MATCH_TYPE_ROOM", "Room battle"),
    ];
}
