namespace Morvesk;

/// <summary>
/// Decides what lies on top. Every level of the screen stack has ten orders: 0 to 4 for the screen, 9 for the mask that covers it until
/// it is open. Bars stand between the two on the lowest level, so overlays cover them.
/// </summary>
public static class DrawingOrder
{
    public const int Background = -100;
    public const int Screen = 0;
    public const int Bar = 5;
    public const int ScreenMask = 9;
    public const int StepPerLevel = 10;

    public const int Tutorial = 800;
    public const int LockMask = 900;
    public const int TransitionMask = 910;
    public const int NetworkMask = 920;

    /// <summary>Must take input even when everything else is locked.</summary>
    public const int Maintenance = 1000;
    public const int Dialog = 2000;

    /// <summary>For developers, who need it most when all else hangs.</summary>
    public const int Console = 3000;
}
