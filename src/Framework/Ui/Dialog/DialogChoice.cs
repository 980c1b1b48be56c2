namespace Morvesk;

/// <summary>How a dialog ended.</summary>
public enum DialogChoice
{
    /// <summary>Closed without one of its buttons.</summary>
    None,
    Left,
    Center,
    Right,
}
