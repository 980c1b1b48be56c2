namespace Morvesk;

/// <summary>How a purchase in the store has ended.</summary>
public enum BILLING_RESPONSE
{
    /// <summary>Not ended yet.</summary>
    APP_INVALID = -1,
    RESULT_OK = 0,
    RESULT_USER_CANCELED = 1,
    RESULT_BILLING_UNAVAILABLE = 3,
    RESULT_ITEM_UNAVAILABLE = 4,
    RESULT_DEVELOPER_ERROR = 5,
    RESULT_ERROR = 6,
    /// <summary>Already paid for, but not consumed.</summary>
    RESULT_ITEM_ALREADY_OWNED = 7,
    RESULT_ITEM_NOT_OWNED = 8,
}
