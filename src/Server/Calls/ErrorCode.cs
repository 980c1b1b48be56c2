namespace Morvesk.Server;

/// <summary>Why the server refuses a call. The error table in the master data maps each code to a dialog.</summary>
static class ErrorCode
{
    // The game handles these itself.
    public const string
        Maintenance = "ERR_MAINTENANCE_MODE",
        AppVersion = "ERR_APP_VERSION",
        DataVersion = "ERR_DATA_VERSION",
        AgeLimit = "ERR_PLON_VANTLE_AGE_LIMIT",
        Product = "ERR_PRODUCT",
        Purchase = "ERR_VANTLE_EXECPURCHASE_ERROR";

    // Without a row in the error table, the player sees the general error.
    public const string
        Session = "ERR_SESSION", // back to the title and log in again
        PlayerName = "ERR_PLAYER_NAME",
        DeckName = "ERR_DECK_NAME",
        FollowLimit = "ERR_FOLLOW_LIMIT",
        DeckCode = "ERR_DECK_CODE",
        Room = "ERR_ROOM", // no room has this number
        OpponentNotReady = "ERR_OPPONENT", // the other player did not begin the battle
        NoResult = "ERR_NO_RESULT", // the battle does not count, or is not decided yet
        SaleIsOver = "ERR_SHOP_TIMELIMIT";

    // An unmodified game never gets these.
    public const string
        Request = "ERR_REQUEST", // invalid
        Method = "ERR_METHOD", // no such method
        Player = "ERR_PLAYER",
        Card = "ERR_CARD",
        Deck = "ERR_DECK",
        TooExpensive = "ERR_TOO_EXPENSIVE",
        Item = "ERR_ITEM", // the player does not own it
        Story = "ERR_STORY",
        Battle = "ERR_BATTLE",
        Tutorial = "ERR_TUTORIAL"; // not the player's current step
}
