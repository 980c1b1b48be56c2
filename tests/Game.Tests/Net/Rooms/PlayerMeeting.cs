using Microsoft.Extensions.Time.Testing;
using Morvesk.Server;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>Players and the rooms of a server, on one clock that the test steps.</summary>
sealed class PlayerMeeting : IDisposable
{
    readonly FakeTimeProvider clock = new();
    readonly List<(Guest Guest, TestStage Test)> guests = [];

    public PlayerMeeting() => Rooms = new(clock);

    public Rooms Rooms { get; }

    /// <summary>Frames a second.</summary>
    public int FrameRate { get; init; } = 60;

    TimeSpan FrameTime => TimeSpan.FromSeconds(1.0 / FrameRate);

    /// <param name="test">The player's game, if it is more than a way into rooms.</param>
    public Guest AddGuest(string uid, TestStage? test = null)
    {
        if (test is null)
        {
            test = new();
            _ = new RoomServiceManager(test.Root);
        }
        test.Stage.DATA.common = new() { uid = uid };
        guests.Add((new(uid, test.Stage, Rooms, clock), test));
        return guests[^1].Guest;
    }

    /// <summary>Lets two players meet in a room.</summary>
    public void Pair(Guest host, Guest other, BattleKind kind = BattleKind.FREE_MATCHI)
    {
        host.PrepareMatch(kind);
        Run(host, () => host.Manager.CreateRoomAsync([]));
        other.PrepareMatch(kind, host.Manager.room!.Name);
        Run(other, other.Manager.JoinRoomAsync);
        RunUntil(() => host.Manager.GetPPlayerInfos().Count == 2);
    }

    /// <summary>Runs a routine of a player to its end. What it throws, this throws.</summary>
    public void Run(Guest guest, Func<Task> routine)
    {
        var task = guest.Stage.Begin(routine);
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public void RunUntil(Func<bool> condition, double seconds = 60)
    {
        for (var end = clock.GetUtcNow() + TimeSpan.FromSeconds(seconds); !condition(); Step())
            if (clock.GetUtcNow() >= end)
                throw new TimeoutException($"It did not happen within {seconds} s.");
    }

    public void RunSeconds(double seconds)
    {
        for (var end = clock.GetUtcNow() + TimeSpan.FromSeconds(seconds); clock.GetUtcNow() < end;)
            Step();
    }

    public void Dispose() => guests.ForEach(entry => entry.Test.Dispose());

    void Step()
    {
        clock.Advance(FrameTime);
        foreach (var (guest, test) in guests)
        {
            guest.Outgoing.DeliverDue();
            guest.Incoming.DeliverDue();
            test.RunFrame(FrameTime);
        }
    }
}
