namespace Morvesk.Content.Texts.Dialogs;

/// <summary>The dialogs for the error codes of the game server.</summary>
static class ErrorCodes
{
    /// <summary>Opens the general error with the number of the code's row, which tells our support what happened.</summary>
    const string General = "ERR_UNDEFINED";

    /// <summary>A row's number is its place here, so new codes come at the end.</summary>
    public static readonly (string Code, string Dialog)[] All =
    [
        ("ERR_SESSION", "ERR_SESSION"),
        ("ERR_MAINTENANCE_MODE", "ERR_MAINTENANCE_MODE"),
        ("ERR_APP_VERSION", "APPLICATION_UPDATE"),
        ("ERR_DATA_VERSION", "NEW_ASSETBUNDLE_WITH_CANCEL"),

        ("ERR_PLAYER_NAME", "ERROR_NG_PLAYERNAME"),
        ("ERR_DECK_NAME", "DECK_NAME_ERROR"),
        ("ERR_DECK_CODE", "DECK_CODE_ERROR"),
        ("ERR_FOLLOW_LIMIT", "ADD_FOLLOW_ERROR"),
        ("ERR_ROOM", "MULTI_ROOM_ERROR_8"),
        ("ERR_SHOP_TIMELIMIT", "WARNING_SHOP_TIMELIMIT"),
        ("ERR_PLON_VANTLE_AGE_LIMIT", "SHOP_NG_PURCHASE"),
        ("ERR_PLON_VANTLE_PURCHASE_CREATE_ERROR", "SHOP_NG_PURCHASE"),
        ("ERR_VANTLE_EXECPURCHASE_ERROR", "SHOP_NG_PURCHASE"),

        ("ERR_REQUEST", General),
        ("ERR_METHOD", General),
        ("ERR_PLAYER", General),
        ("ERR_CARD", General),
        ("ERR_DECK", General),
        ("ERR_PRODUCT", "SHOP_NG_PURCHASE"),
        ("ERR_TOO_EXPENSIVE", General),
        ("ERR_ITEM", General),
        ("ERR_STORY", General),
        ("ERR_BATTLE", General),

        ("ERR_OPPONENT", "MULTI_ROOM_ERROR_9"),
        ("ERR_NO_RESULT", General), // the game goes on without a message
        ("ERR_TUTORIAL", General),
    ];
}
