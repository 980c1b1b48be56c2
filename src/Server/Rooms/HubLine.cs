using System.Threading.Channels;
using Microsoft.AspNetCore.SignalR;
using RoomRx;

namespace Morvesk.Server;

/// <summary>Sends news to one player, one bundle after the other. Nobody waits for a slow line.</summary>
sealed class HubLine : ILine, IDisposable
{
    /// <summary>Letters. Who is so far behind does not listen: a whole battle has a tenth of it.</summary>
    const int MostWaiting = 1_000_000;

    readonly Channel<RoomNews> waiting = Channel.CreateUnbounded<RoomNews>(new() { SingleReader = true });
    readonly Action abort;
    int length; // of all that waits

    public HubLine(IClientProxy player, Action abort)
    {
        this.abort = abort;
        _ = Send(player);
    }

    public void Tell(RoomNews news)
    {
        if (Interlocked.Add(ref length, news.Length) > MostWaiting || !waiting.Writer.TryWrite(news))
            abort();
    }

    public void Close() => waiting.Writer.TryComplete();

    public void Dispose() => Close();

    async Task Send(IClientProxy player)
    {
        try
        {
            while (await waiting.Reader.WaitToReadAsync())
            {
                var bundle = new List<RoomNews>();
                while (waiting.Reader.TryRead(out var news))
                    bundle.Add(news);
                await player.SendAsync(RoomWire.News, bundle.ToArray());
                Interlocked.Add(ref length, -bundle.Sum(news => news.Length));
            }
            abort();
        }
        catch (Exception error) when (error is IOException or InvalidOperationException or OperationCanceledException)
        {
            abort();
        }
    }
}
