namespace Morvesk.Tests;

/// <summary>
/// Leads to a server that is killed again and again: before it hears a call, or when it has acted and nobody has heard its answer.
/// Then it is down for some tries.
/// </summary>
sealed class DeadlyLine(PlayedServer server, Random random) : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
{
    const int LongestAbsence = 5;

    readonly SemaphoreSlim turn = new(1);
    int away;

    /// <summary>How likely a call is the server's last, from 0 to 1.</summary>
    public double Danger { get; set; }

    public int Deaths { get; private set; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        // The caller may be gone before the answer comes, and the next one must not wait for it.
        await turn.WaitAsync(end).ConfigureAwait(false);
        try
        {
            if (away > 0)
            {
                away--;
                throw new HttpRequestException("Nobody is there.");
            }
            if (random.NextDouble() >= Danger)
                return await base.SendAsync(request, end).ConfigureAwait(false);
            if (random.Next(2) == 0)
                (await base.SendAsync(request, end).ConfigureAwait(false)).Dispose();
            Deaths++;
            server.Stop();
            server.Start();
            away = random.Next(LongestAbsence);
            throw new HttpRequestException("The line is dead.");
        }
        finally
        {
            turn.Release();
        }
    }
}
