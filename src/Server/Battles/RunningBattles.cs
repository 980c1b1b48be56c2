namespace Morvesk.Server;

/// <summary>All players' battles whose outcome is not recorded yet. Only the caller who removes one may record it.</summary>
static class RunningBattles
{
    public static void Add(Call call, battle_init_data start) =>
        call.Db.Execute($"INSERT INTO battle (id, data, start) VALUES ({start.battleId}, {call.BattleVersion}, {Json.Write(start)})");

    public static bool Contains(Call call, string id) => call.Db.Value<long>($"SELECT count(*) FROM battle WHERE id = {id}") > 0;

    /// <returns>Whether the battle was there.</returns>
    public static bool Remove(Call call, string id)
    {
        call.Db.Execute($"DELETE FROM operation WHERE battle = {id}");
        return call.Db.Execute($"DELETE FROM battle WHERE id = {id}") > 0;
    }
}
