using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The queue of commands to play, in the order of their records.</summary>
public sealed class BattleCommandManager(Node node) : BattleComponent(node)
{
    readonly Queue<BattleCommandBase> commandList = [];
    int runningCount;

    /// <summary>Reports how many seconds each record took to show.</summary>
    public event Action<TL_Type, double>? Played;

    public bool IsEmpty => commandList.Count == 0;

    /// <summary>Queues all records of an operation.</summary>
    public void Add(QaBattleData result)
    {
        var snapshot = new BattleSnapshot(result.data);
        BattleCommandBase? last = null;
        foreach (var record in result.timeline)
        {
            if (BattleCommandFactory.Create(record.type, Node) is not { } command)
                continue;
            command.SetData(record, snapshot);
            commandList.Enqueue(last = command);
        }
        // The opponent's selection changes nothing on the board.
        last?.NeedsScreenSync = last.type != TL_Type.USER_SELECTING;
    }

    public BattleCommandBase Next() => commandList.Dequeue();

    /// <summary>Plays a command to its end.</summary>
    public async Task LogCommandStart(BattleCommandBase command)
    {
        runningCount++;
        var start = Stage.Clock.Now;
        try
        {
            await Play(command);
            if (command.NeedsScreenSync)
                ScreenSync.Apply(command.SnapshotAfterOperation);
        }
        finally
        {
            runningCount--;
            Played?.Invoke(command.type, Stage.Clock.Now - start);
        }
    }

    /// <summary>Whether no command is playing.</summary>
    public bool EndCommand() => runningCount == 0;

    /// <summary>A command that fails must not stop the battle.</summary>
    async Task Play(BattleCommandBase command)
    {
        try
        {
            command.SetUnit();
            await command.LogCoroutineCommand();
        }
        catch (Exception error) when (error is not RoutineEndedException)
        {
            Stage.Log.Error($"playing {command.Record}", error);
            command.CleanUpAfterError();
        }
    }
}
