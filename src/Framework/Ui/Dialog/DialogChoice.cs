namespace Morvesk;

/// <summary>How a dialog ended.</summary>
public enum DialogChoice
{
    /// <summary>Without one of its buttons.</summary>
    None,
    Left,
    Center,
    Right,
}
