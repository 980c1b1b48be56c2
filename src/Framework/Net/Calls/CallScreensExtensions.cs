namespace Morvesk;

public static class CallScreensExtensions
{
    /// <summary>Locks all screens while something runs that the player must not disturb or start twice.</summary>
    public static async Task<T> RunLocked<T>(this ICallScreens screens, Func<Task<T>> work)
    {
        screens.SetLocked(true);
        try
        {
            return await work();
        }
        finally
        {
            screens.SetLocked(false);
        }
    }
}
