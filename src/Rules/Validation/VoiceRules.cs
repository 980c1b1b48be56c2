namespace QaGameLib.BattleCore;

/// <summary>Whoever leads an army has words for everything that others have words for: the game shows an empty balloon otherwise.</summary>
static class VoiceRules
{
    public static void Check(Examination data)
    {
        var lines = data.SD.sd_Emotion.Where(line => line.leader_id != 0).ToLookup(line => line.text_id, line => line.leader_id);
        foreach (var leader in data.SD.sd_Card.Where(card => card.attribute == Soldier.Leader))
            foreach (var line in lines)
                data.Expect(line.Contains(leader.ID), leader, $"has no line {line.Key}, as other leaders do (see LeaderLines)");
    }
}
