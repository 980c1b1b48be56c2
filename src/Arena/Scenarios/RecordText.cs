using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>
/// Records as scenarios write them: <c>KIND side number: unit attack/health change, …</c>. Ids that differ from data set
/// to data set are left out.
/// </summary>
static class RecordText
{
    public static string Of(QaTimeline record)
    {
        var header = $"{record.type} {FormatSide(record.user)}{FormatDetail(record)}";
        return record.values.Length == 0 ? header : $"{header}: {string.Join(", ", record.values.Select(Of))}";
    }

    static string FormatDetail(QaTimeline record) => record.type switch
    {
        TL_Type.GAME_END or TL_Type.TURN_START or TL_Type.TURN_END or TL_Type.FRONTLINE or TL_Type.DAMAGE or TL_Type.MASS_UPDATE => $" {record.what}",
        TL_Type.STATE_ADD or TL_Type.STATE_MOVE or TL_Type.STATE_DEL => $" {Vocabulary.GetStateName(record.what)}",
        TL_Type.PP_UP or TL_Type.PP_DOWN => $" {string.Concat(record.pp).TrimEnd('0')}",
        _ => "",
    };

    static string Of(QaValue value)
    {
        var parts = new List<string>();
        if (value.units is { } unit)
            parts.Add(unit.IsSpell() ? unit.sdata.name : $"{unit.sdata.name} {unit.ATK()}/{unit.HP()}");
        if (value.hpDown is { } healthLoss)
            parts.Add(healthLoss < 0 ? "not struck" : $"health -{healthLoss}");
        if (value.hpUp is { } healthGain)
            parts.Add($"health +{healthGain}");
        if (value.atkDown is { } attackLoss)
            parts.Add($"attack -{attackLoss}");
        if (value.atkUp is { } attackGain)
            parts.Add($"attack +{attackGain}");
        if (value.move is { } cell)
            parts.Add($"to {CellName.Of(cell)}");
        if (value.mass is { } ground)
            parts.Add($"{CellName.Of(ground.pos)} {ground.sdata.ID}");
        return parts.Count == 0 ? "nobody" : string.Join(' ', parts);
    }

    static string FormatSide(Actor side) => side.ToString().ToLowerInvariant();
}
