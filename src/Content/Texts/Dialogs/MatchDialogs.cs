using staticdata;
using static Morvesk.Content.Texts.Dialogs.Button;
using static Morvesk.Content.Texts.Dialogs.DialogForms;

namespace Morvesk.Content.Texts.Dialogs;

/// <summary>Battles between people: finding an opponent, rooms, and interruptions.</summary>
static class MatchDialogs
{
    public static readonly DialogCommon[] All =
    [
        // Finding an opponent
        Notice("FIRST_PROMOTION", "The way up is open", "Win enough battles in this series to reach the next rank.", Close("To battle")),
        Notice("MULTI_CANCELED", "The search is over", "You have called it off.", Close("Go back")),

        // Rooms
        Notice("MULTI_ROOM_GUIDE", "Your room", "Tell your opponent the room number, or send an invitation.", Close()),
        Notice("ROOM_MULTI_COPY", "Copied", "Send the invitation to your opponent.", Close()),
        Question("ROOM_KICK_CONFIRM", "Send away?", "Your guest will have to leave the room.", Close("No"), Act("Send away")),
        Notice("ROOM_KICKED", "You had to leave", "The host has sent you away.", Close("Go back")),
        Question("ROOM_LEAVE_CONFIRM", "Leave the room?", "Your host will wait for somebody else.", Close("Stay"), Act("Leave")),
        Notice("ROOM_LEAVE_NOTICE", "You have left", "The room is still open for others.", Close("Go back")),
        Question("MULTI_ROOM_ERROR_4", "Close the room?", "Any guest will have to leave too.", Close("Stay"), Act("Close it")),
        Notice("MULTI_ROOM_ERROR_5", "The room is closed", "This room is no longer there.", Close("Go back")),
        Notice("MULTI_ROOM_ERROR_6", "The room is closed", "Nothing has happened here for a long time.", Close("Go back")),
        Failure("MULTI_ROOM_ERROR_1", "Not opened", "The room could not be opened. Please try again.", Close("Go back")),
        Failure("MULTI_ROOM_ERROR_3", "The room is full", "Somebody else was faster.", Close("Go back")),
        Failure("MULTI_ROOM_ERROR_8", "No such room", "Please check the number, or ask for a new invitation.", Close("Go back")),
        Failure("MULTI_ROOM_ERROR_9", "No battle", "No room or opponent was found. Please try again.", Close()),

        // Battles that ended otherwise
        Notice("MULTI_DISCONNECT_RESULT", "The battle is over", "Your last battle was cut short.", Close()),
        Failure("BATTLE_NOGAME", "Battle stopped", "An error ended this battle.", Close("Go back")),
    ];
}
