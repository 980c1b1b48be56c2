namespace QaGameLib.BattleCore;

static class MissionRules
{
    public static void Check(ValidationContext data)
    {
        var leaders = data.SD.sd_Card.Where(card => card.attribute == SoldierKind.Leader).Select(card => $"{card.ID}").ToHashSet();
        foreach (var row in data.SD.sd_Mission)
        {
            // The game adds a newly opened mission to the list of the one just claimed.
            if (row.trigger_mission_id != 0)
                data.Expect(Array.Exists(data.SD.sd_Mission, other => other.ID == row.trigger_mission_id && other.mission_type == row.mission_type), row,
                    $"waits for mission {row.trigger_mission_id}, which is not of its kind");
            data.Expect(row.countup_param is "" || QaAchievement.Counters.Contains(row.countup_param), row,
                $"counts \"{row.countup_param}\", which no battle reports; there are {string.Join(", ", QaAchievement.Counters)} (see {nameof(QaAchievement)})");
            data.Expect(row.general_id is "" || row.general_id.Split(',').All(leaders.Contains), row,
                $"is for the leaders \"{row.general_id}\"; it needs the numbers of leaders' cards, with commas and no spaces");
        }
    }
}
