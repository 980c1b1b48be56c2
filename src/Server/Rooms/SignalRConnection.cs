using System.Threading.Channels;
using Microsoft.AspNetCore.SignalR;
using RoomRx;

namespace Morvesk.Server;

/// <summary>Sends messages to one player, in batches. A slow connection doesn't hold up anybody else.</summary>
sealed class SignalRConnection : IPlayerConnection, IDisposable
{
    /// <summary>Characters. A player with more in the queue is disconnected; a whole battle needs a tenth of it.</summary>
    const int MaxQueuedLength = 1_000_000;

    readonly Channel<RoomNews> queue = Channel.CreateUnbounded<RoomNews>(new() { SingleReader = true });
    readonly Action abort;
    int length; // of all queued messages

    public SignalRConnection(IClientProxy player, Action abort)
    {
        this.abort = abort;
        _ = Send(player);
    }

    public void Send(RoomNews news)
    {
        if (Interlocked.Add(ref length, news.EstimatedLength) > MaxQueuedLength || !queue.Writer.TryWrite(news))
            abort();
    }

    public void Close() => queue.Writer.TryComplete();

    public void Dispose() => Close();

    async Task Send(IClientProxy player)
    {
        try
        {
            while (await queue.Reader.WaitToReadAsync())
            {
                var batch = new List<RoomNews>();
                while (queue.Reader.TryRead(out var news))
                    batch.Add(news);
                await player.SendAsync(RoomWire.News, batch.ToArray());
                Interlocked.Add(ref length, -batch.Sum(news => news.EstimatedLength));
            }
            abort();
        }
        catch (Exception error) when (error is IOException or InvalidOperationException or OperationCanceledException)
        {
            abort();
        }
    }
}
