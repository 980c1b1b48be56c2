using staticdata;
using static Morvesk.Content.Texts.Dialogs.Button;
using static Morvesk.Content.Texts.Dialogs.DialogForms;

namespace Morvesk.Content.Texts.Dialogs;

/// <summary>Dialogs that can open anywhere, or between the launch and the home page.</summary>
static class StartDialogs
{
    public static readonly DialogCommon[] All =
    [
        // Anywhere. The error's number follows the first title.
        Failure("EXCEPTION_ERROR", "Error ", "Something went wrong. Please start again from the title.", ToTitle()),
        Failure("NETWORK_ERROR", "No connection", "The server is not answering.", ToTitle(), Act("Try again")),
        Failure("SERVER_ERROR", "Server trouble", "The server has made a mistake, not you. Please try again later.", ToTitle(), Act("Try again")),
        Failure("DISK_FULL", "Not enough space", "The disk on which the server keeps its players is full. Please free some space and try again.", ToTitle(), Act("Try again")),
        Failure("PLAYERS_DAMAGED", "Damaged file", "The players' file is damaged. Replace it with a backup, or remove it to begin anew:\n<size=20>{0}</size>", Act("Try again")),
        Failure("ERR_SESSION", "Signed out", "You were away for a long time, or are now playing on another device.", ToTitle()),
        Failure("ERR_MAINTENANCE_MODE", "Under repair", "The server is closed for now. Please come back later.", ToTitle()),
        Notice("ERROR_UNDER_CONSTRUCTION", "Not open yet", "This part of the game is not ready yet.", Close()),
        Question("RETURN_TO_TITLE", "Back to the title?", "Your progress is safe.", Close("Stay"), ToTitle()),

        // New versions
        // No button leads to the server's page: browsers warn of attackers where a server has made its certificate itself.
        Notice("APPLICATION_UPDATE", "A new version",
            "Your game and the server don't match. Close the game, get the latest version from where you got this one, and start that. You keep your cards. "
                + "If yours is the latest, the server needs the update.",
            ToTitle()),
        Question("NEW_ASSETBUNDLE_WITH_CANCEL", "New pictures", "Part of the game still has to be downloaded.", Close("Later"), Act("Download")),
        Failure("SERVERLIST_DOWNLOAD_ERROR", "No connection", "The game cannot find its server.", Act("Try again")),
        Failure("OTHER_SERVER", "Another server", "This is not the server that you were invited to. Ask your friend for the whole line, and start the game with it.", Act("Try again")),
        Failure("SD_DOWNLOAD_ERROR", "Download failed", "The game's data did not arrive whole.", Act("To title"), Act("Try again")),
        Failure("AB_DOWNLOAD_ERROR", "Download failed", "Some pictures did not arrive.", Act("To title"), Act("Try again")),
        Failure("NOT_ENOUGH_STORAGE", "Not enough space", "This device may be full. Please free some space and try again.", Act("To title")),

        // Title
        Question("APP_FINISH", "Leave the game?", "Your progress is safe.", Close("Stay"), Act("Leave")),
        Question("CACHE_CLEAR", "Refresh the game?", "Everything will be downloaded again. This helps when pictures are missing or wrong.", Close("No"), Act("Refresh")),
        Notice("CACHE_CLEAR_DONE", "Done", "The game will now download everything again.", Close()),
        Question("FOR_MINORS", "Before you play", "If you are under age, please ask your parents first.", Act("Not now"), Act("Go on")),
        Question("PLAYER_LOST", "Begin anew?",
            "This device has no player any more. If you have moved yours to another device, all is well. "
                + "To bring one here with a transfer code, choose Transfer on the title screen: once you begin anew, it is too late.",
            Act("To title"), Destructive("Begin anew")),
        Failure("URL_MATCHING_ERROR", "You are busy", "Finish your battle or leave your room, then open the invitation again.", Close()),

        // The account
        Notice("NEED_LOGIN_ANDROID", "No games service", "Achievements need a games service, and this machine has none.", Close()),
        Notice("DATA_TRANSFER_FINISH", "Already done", "This account can already be used on other devices.", Close()),
        Notice("DATA_TRANSFER_COMPLETE", "Done", "You can now bring your account to another device.", ToTitle()),
    ];
}
