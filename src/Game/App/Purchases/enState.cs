namespace Morvesk;

/// <summary>How far a purchase in the store has come, or how it ended.</summary>
public enum enState
{
    Idle = 0,
    Connecting = 1,
    Success = 2,
    Error = 3,
    Cancel = 4,
    NotAllowed = 5,
    /// <summary>Somebody else has yet to pay.</summary>
    Deferred = 6,
}
