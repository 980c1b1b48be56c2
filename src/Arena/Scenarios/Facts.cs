using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>Checks statements about a card: where it is, whose it is, how strong it is and which states it has.</summary>
static class Facts
{
    /// <summary>Returns the expected words if all of them are true, otherwise the actual facts.</summary>
    public static string GetExpectedOrActual(QaUnitParam unit, string[] expected)
    {
        string[] facts =
        [
            unit.status == UNIT_STATUS.FIELD ? CellName.Of(unit.pos) : GetZoneName(unit.status),
            unit.owner.ToString().ToLowerInvariant(),
            $"{unit.ATK()}/{unit.HP()}",
            unit.IsActiveAction() ? "ready" : "tired",
            .. unit.states.Select(state => Vocabulary.GetStateName(state.ID)),
        ];
        var isTrue = Array.TrueForAll(expected, word => word.StartsWith('-') ? !facts.Contains(word[1..]) : facts.Contains(word));
        return string.Join(' ', isTrue ? expected : facts);
    }

    static string GetZoneName(UNIT_STATUS status) => status == UNIT_STATUS.DESTROY ? "trash" : status.ToString().ToLowerInvariant();
}
