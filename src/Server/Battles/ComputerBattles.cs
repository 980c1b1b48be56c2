using Microsoft.Extensions.Logging;
using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>
/// The battles against the computer that players are fighting. Their start data and operations lie in the database. What is kept here
/// besides only saves time: it is made anew when a call was undone that had moved it, and after a restart.
/// </summary>
sealed class ComputerBattles(ILogger log)
{
    const int MostKept = 200;

    readonly Dictionary<string, ComputerBattle> kept = [];

    public void Open(Call call, battle_init_data start) =>
        call.Db.Execute($"INSERT INTO battle (id, data, start) VALUES ({start.battleId}, {call.DataVersion}, {Json.Write(start)})");

    /// <returns>None when the master data have changed since it began.</returns>
    public ComputerBattle? Find(Call call, string id)
    {
        if (call.Db.Value<string>($"SELECT start FROM battle WHERE id = {id} AND data = {call.DataVersion}") is not { } start)
            return null;

        var count = call.Db.Value<long>($"SELECT count(*) FROM operation WHERE battle = {id}");
        if (kept.TryGetValue(id, out var battle) && battle.Count == count)
            return battle;

        battle = new(new MasterData(call.Data), Json.Read<battle_init_data>(start), log);
        foreach (var operation in call.Db.Query(row => new ReportOperation { op = row.GetInt32(0), v = row.GetString(1) },
            $"SELECT kind, fields FROM operation WHERE battle = {id} ORDER BY place"))
            battle.Take(operation);
        if (kept.Count >= MostKept)
            kept.Clear();
        return kept[id] = battle;
    }

    /// <summary>Takes what is new in a report, and looks whether the battle has gone the same way with the player.</summary>
    /// <returns>Whether it is over.</returns>
    public bool Report(Call call, string id, ComputerBattle battle, ReportLog report)
    {
        var count = battle.Count;
        foreach (var operation in report.operations)
            if (battle.Take(operation))
                call.Db.Execute($"INSERT INTO operation (battle, place, kind, fields) VALUES ({id}, {battle.Count}, {operation.op}, {operation.v})");
        if (battle.Count > count)
            battle.Compare(report.hash);
        return battle.IsOver;
    }

    public void Close(Call call, string id)
    {
        call.Db.Execute($"DELETE FROM operation WHERE battle = {id}");
        call.Db.Execute($"DELETE FROM battle WHERE id = {id}");
        kept.Remove(id);
    }

    sealed record MasterData(DATAPOOL SD) : IStaticDataPool;
}
