namespace QaGameLib.BattleCore;

/// <summary>Checks the tables of cards and points for each turn.</summary>
static class TurnRules
{
    const int Rows = 11;

    public static void Check(ValidationContext data)
    {
        foreach (var rule in data.SD.sd_GameRule)
        {
            data.Expect(rule.ID is >= 0 and <= byte.MaxValue, rule, "needs an ID up to 255: the start data has one byte for it");
            data.Expect(rule.turn >= 1, rule, "has no turns");
            data.Expect(rule.first.Length == Rows && rule.second.Length == Rows, rule,
                $"needs {Rows} rows for each side (the opening hand and 10 turns), but has {rule.first.Length} and {rule.second.Length}");
            data.Expect(rule.first.FirstOrDefault()?.draw == rule.second.FirstOrDefault()?.draw, rule, "deals opening hands of different sizes");
        }
    }
}
