using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The queue of commands to play, in the order of their records.</summary>
public sealed class BattleCommandManager(Node node) : BattleComponent(node)
{
    readonly Queue<BattleCommandBase> commandList = [];
    int endCount;

    /// <summary>Reports how many seconds each record took to show.</summary>
    public event Action<TL_Type, double>? Shown;

    public bool IsEmpty => commandList.Count == 0;

    /// <summary>Queues all records of an operation.</summary>
    public void Add(QaBattleData result)
    {
        var outcome = new Outcome(result.data);
        BattleCommandBase? last = null;
        foreach (var record in result.timeline)
        {
            if (BattleCommandFactory.Create(record.type, Node) is not { } command)
                continue;
            command.SetData(record, outcome);
            commandList.Enqueue(last = command);
        }
        // The opponent's selection changes nothing on the board.
        last?.IsLast = last.type != TL_Type.USER_SELECTING;
    }

    public BattleCommandBase Next() => commandList.Dequeue();

    /// <summary>Plays a command to its end.</summary>
    public async Task LogCommandStart(BattleCommandBase command)
    {
        endCount++;
        var start = Stage.Clock.Now;
        try
        {
            await Play(command);
            if (command.IsLast)
                Aftermath.PutRight(command.Outcome);
        }
        finally
        {
            endCount--;
            Shown?.Invoke(command.type, Stage.Clock.Now - start);
        }
    }

    /// <summary>Whether no command is playing.</summary>
    public bool EndCommand() => endCount == 0;

    /// <summary>A command that fails must not stop the battle.</summary>
    async Task Play(BattleCommandBase command)
    {
        try
        {
            command.SetUnit();
            await command.LogCoroutineCommand();
        }
        catch (Exception error) when (error is not RoutineEnded)
        {
            Stage.Log.Error($"playing {command.Record}", error);
            command.Recover();
        }
    }
}
