using staticdata;
using static Morvesk.Content.Texts.Dialogs.Button;
using static Morvesk.Content.Texts.Dialogs.DialogForms;

namespace Morvesk.Content.Texts.Dialogs;

/// <summary>Profile, friends, presents, missions, story.</summary>
static class HomeDialogs
{
    public static readonly DialogCommon[] All =
    [
        // Profile
        Notice("PROFILE_COPY_PLAYERID", "Copied", "Whoever runs your server may ask for your player code.", Close()),
        Notice("PROFILE_COMPLETE_PLAYERNAME", "New name", "Your troops will remember it.", Close()),
        Failure("ERROR_NG_PLAYERNAME", "Choose another", "This name cannot be used.", Close()),

        // Friends
        Question("ADD_FOLLOW_CONFIRM", "Add a friend?", "{0} will be on your list.", Close("No"), Act("Add")),
        Notice("ADD_FOLLOW_COMPLETE", "A new friend", "Your friends are under Other.", Close()),
        Failure("ADD_FOLLOW_ERROR", "Your list is full", "Remove a friend from your list first.", Close()),
        Question("DELETE_FOLLOW_CONFIRM", "Remove this friend?", "{0} will no longer be on your list.", Close("Keep"), Act("Remove")),
        Notice("DELETE_FOLLOW_COMPLETE", "Removed", "Only your own list has changed.", Close()),

        // Presents and missions
        Failure("PRESENT_RECEIPT_LIMIT", "Too late", "This present was for a limited time only.", Close()),
        Failure("PRESENT_RECEIPT_ONE", "You have enough", "You hold as many of these as you can. The present stays here.", Close()),
        Failure("MISSION_RECEIPT_LIMIT", "Too late", "The time for this reward is over.", Close()),
        Failure("MISSION_RECEIPT_FAILURE", "You have enough", "You hold as many of these as you can. The reward stays here.", Close()),

        // Story
        Question("SKIP_COMMON", "Skip this scene?", "You can see it again later.", Act("Watch"), Act("Skip")),
        Question("STORY_MAP_RETURN", "Leave the story?", "The stage will wait for you in the list.", Close("Stay"), Act("Leave")),
    ];
}
