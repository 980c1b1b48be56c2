using System.Threading.Channels;
using Microsoft.AspNetCore.SignalR;
using RoomRx;

namespace Morvesk.Server;

/// <summary>Sends news to one player, one bundle after the other. Nobody waits for a slow line.</summary>
sealed class HubLine : ILine, IDisposable
{
    /// <summary>Who is so far behind will not catch up.</summary>
    const int MostWaiting = 5000;

    readonly Channel<RoomNews> waiting = Channel.CreateBounded<RoomNews>(new BoundedChannelOptions(MostWaiting) { SingleReader = true });
    readonly Action abort;

    public HubLine(IClientProxy player, Action abort)
    {
        this.abort = abort;
        _ = Send(player);
    }

    public void Tell(RoomNews news)
    {
        if (!waiting.Writer.TryWrite(news))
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
            }
            abort();
        }
        catch (Exception error) when (error is IOException or InvalidOperationException or OperationCanceledException)
        {
            abort();
        }
    }
}
