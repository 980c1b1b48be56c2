namespace Morvesk.Tests;

/// <summary>
/// Leads to a server that is killed again and again: before it hears a call, or when it has acted and nobody has heard its answer.
/// Then it is down for some tries.
/// </summary>
sealed class CrashingServerConnection(RealServer server, Random random) : DelegatingHandler(new SocketsHttpHandler())
{
    const int MaxFailures = 5;

    readonly SemaphoreSlim callLock = new(1);
    int failuresLeft;

    /// <summary>How likely a call is the server's last, from 0 to 1.</summary>
    public double CrashChance { get; set; }

    public int CrashCount { get; private set; }

    /// <summary>Waits until no call is under way.</summary>
    public void WaitForAnswer()
    {
        callLock.Wait();
        callLock.Release();
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // The caller may be gone before the answer comes, and the next one must not wait for it.
        await callLock.WaitAsync(cancellationToken).ConfigureAwait(false);
        try
        {
            if (failuresLeft > 0)
            {
                failuresLeft--;
                throw new HttpRequestException("Nobody is there.");
            }
            if (random.NextDouble() >= CrashChance)
                return await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
            if (random.Next(2) == 0)
                (await base.SendAsync(request, cancellationToken).ConfigureAwait(false)).Dispose();
            CrashCount++;
            server.Stop();
            server.Start();
            failuresLeft = random.Next(MaxFailures);
            throw new HttpRequestException("The connection is dead.");
        }
        finally
        {
            callLock.Release();
        }
    }
}
