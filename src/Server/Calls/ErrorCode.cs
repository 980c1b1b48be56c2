namespace Morvesk.Server;

/// <summary>Why the server refuses. The list of errors in the master data leads from the code to a dialog.</summary>
static class ErrorCode
{
    // The game knows these itself.
    public const string
        Maintenance = "ERR_MAINTENANCE_MODE",
        AppVersion = "ERR_APP_VERSION",
        DataVersion = "ERR_DATA_VERSION",
        AgeLimit = "ERR_PLON_VANTLE_AGE_LIMIT",
        Product = "ERR_PRODUCT",
        Purchase = "ERR_VANTLE_EXECPURCHASE_ERROR";

    // These need a row each, or the player sees the general error.
    public const string
        Session = "ERR_SESSION", // back to the title and log in again
        PlayerName = "ERR_PLAYER_NAME",
        DeckName = "ERR_DECK_NAME",
        FollowLimit = "ERR_FOLLOW_LIMIT",
        DeckCode = "ERR_DECK_CODE",
        Room = "ERR_ROOM", // there is none of this number
        Opponent = "ERR_OPPONENT", // the other player does not begin the battle
        NoResult = "ERR_NO_RESULT", // of a battle that does not count, or is not decided yet
        SaleIsOver = "ERR_SHOP_TIMELIMIT";

    // An honest game never hears these.
    public const string
        Request = "ERR_REQUEST", // not understood
        Method = "ERR_METHOD", // there is none of that name
        Player = "ERR_PLAYER",
        Card = "ERR_CARD",
        Deck = "ERR_DECK",
        TooExpensive = "ERR_TOO_EXPENSIVE",
        Item = "ERR_ITEM", // the player does not own it
        Story = "ERR_STORY",
        Battle = "ERR_BATTLE",
        Tutorial = "ERR_TUTORIAL"; // that is not the player's step
}
