using System.Diagnostics;

namespace Morvesk.Desktop;

/// <summary>Ends the game before a server elsewhere can fill the machine's memory, by whatever it sends.</summary>
static class MemoryGuard
{
    /// <summary>Bytes. The game itself needs a third of it, and two thirds in the largest windows.</summary>
    const long MaxBytes = 2L << 30;

    static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.2);

    /// <summary>On a thread of its own: the window's thread may be the one that fills the memory.</summary>
    public static void Start() => new Thread(Watch) { IsBackground = true, Priority = ThreadPriority.AboveNormal }.Start();

    static void Watch()
    {
        while (Environment.WorkingSet < MaxBytes)
            Thread.Sleep(Pause);
        // A terminal that is frozen, or gone, must not delay the end.
        Task.WaitAny([Task.Run(static () => Console.Error.WriteLine("The game was closed: what the server sends would fill the memory of this machine."))], Pause);
        Process.GetCurrentProcess().Kill(); // an orderly exit would need more memory
    }
}
