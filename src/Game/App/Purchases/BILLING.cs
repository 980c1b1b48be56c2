namespace Morvesk;

/// <summary>What the store is doing.</summary>
public enum BILLING
{
    NONE = 0,
    REQUEST_PURCHASE = 1,
    LISTENER_PURCHASE = 2,
    REQUEST_CONSUME = 3,
    LISTENER_CONSUME_SUCCESS = 4,
    LISTENER_CONSUME_FAILED = 5,
}
