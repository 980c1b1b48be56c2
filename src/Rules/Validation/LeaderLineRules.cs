namespace QaGameLib.BattleCore;

/// <summary>Checks that no leader lacks a line that other leaders have: the game would show an empty speech bubble.</summary>
static class LeaderLineRules
{
    public static void Check(ValidationContext data)
    {
        var leaders = data.SD.sd_Card.Where(card => card.attribute == SoldierKind.Leader).ToArray();
        foreach (var line in data.SD.sd_Emotion.Where(line => line.leader_id != 0 && line.message is not "").GroupBy(line => line.text_id, line => line.leader_id))
        {
            var silent = leaders.ExceptBy(line, leader => leader.ID).Select(leader => leader.name).Distinct().ToArray();
            if (silent.Length > 0)
                data.AddError($"Emotion has no line {line.Key} for {string.Join(", ", silent)}, though other leaders have one (see LeaderLines).");
        }
    }
}
