using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>
/// The battles against the computer. Their start data and operations are in the database. The battles in memory are only a cache, rebuilt after a
/// restart or when a call that changed one was rolled back.
/// </summary>
sealed class ComputerBattles(ILogger log) : IBattleTracker
{
    const int MaxCached = 2_000; // of some 62 KB each

    readonly OrderedDictionary<string, ComputerBattle> cached = []; // ordered by last use, the latest at the end

    public void Report(Call call, ReportLog report)
    {
        // An invalid report is refused before any of it changes the cached battle.
        var operations = Array.ConvertAll(report.operations, reported => (Reported: reported, Read: reported.Deserialize()));
        var id = call.Player.Battle.Id;
        if (Find(call, id) is not { } battle)
        {
            Close(call, null);
            return;
        }

        var count = battle.Count;
        foreach (var (reported, operation) in operations)
            if (battle.ReceiveIfNew(reported, operation))
                call.Db.Execute($"INSERT INTO operation (battle, place, kind, fields) VALUES ({id}, {battle.Count}, {reported.op}, {reported.v})");
        if (battle.Count > count)
            battle.CheckHash(report.hash);
        if (battle.IsOver)
            Close(call, battle.End);
    }

    /// <summary>
    /// Giving up only counts in free and ranked matches, and only if master data and rules are unchanged: otherwise nobody could have finished the
    /// battle.
    /// </summary>
    public void GiveUp(Call call)
    {
        var isCounted = call.Player.Battle.Kind is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI && Find(call, call.Player.Battle.Id) is not null;
        Close(call, isCounted ? BattleEnd.GivenUp : null);
    }

    /// <returns>null if the master data or the rules have changed since the battle began.</returns>
    ComputerBattle? Find(Call call, string id)
    {
        if (call.Db.Value<string>($"SELECT start FROM battle WHERE id = {id} AND data = {call.BattleVersion}") is not { } start)
            return null;

        var count = call.Db.Value<long>($"SELECT count(*) FROM operation WHERE battle = {id}");
        if (cached.Remove(id, out var battle) && battle.Count == count)
            return cached[id] = battle;

        battle = new(new MasterData(call.Data), Json.Read<battle_init_data>(start), log);
        foreach (var operation in call.Db.Query(row => new ReportOperation { op = row.GetInt32(0), v = row.GetString(1) },
            $"SELECT kind, fields FROM operation WHERE battle = {id} ORDER BY place"))
            battle.ReceiveIfNew(operation);
        if (cached.Count >= MaxCached)
            cached.RemoveAt(0);
        return cached[id] = battle;
    }

    void Close(Call call, BattleEnd? end)
    {
        new OutcomeRecorder(call, call.Player.Battle).Record(end);
        RunningBattles.Remove(call, call.Player.Battle.Id);
        cached.Remove(call.Player.Battle.Id);
    }
}
