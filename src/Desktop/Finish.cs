namespace Morvesk.Desktop;

/// <summary>
/// How a picture meets what lies below it. The ground behind a screen is a third of all that is drawn, and without a graphics card
/// every step that it can do without is felt.
/// </summary>
enum Finish
{
    Mixed,
    /// <summary>Nothing shines through.</summary>
    Covering,
    /// <summary>Nor is anything smoothed, since each of its pixels falls on one of the screen.</summary>
    Copied,
}
